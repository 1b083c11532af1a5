import { bankJourney } from './journey';

bankJourney(
  'in a window that changes its size nothing is cut, and everything can be read',
  async ({ app }) => {
    const resize = (width: number, height: number) => app.page.setViewportSize({ width, height });
    await resize(340, 600);
    await app.sees('Forgot Password?');
    await app.showsEverythingWhole();
    await resize(490, 800);

    await app.logIn();
    await app.press('Bank Accounts');
    await app.sees('USD 17.64');
    await resize(340, 600);
    await app.showsEverythingWhole();
    await resize(900, 700);
    await app.isAccessible();
  },
  { size: { width: 490, height: 800 } },
);
