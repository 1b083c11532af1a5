/*
 * Compares what surrounds the phone before and after dialogs, menus and messages appear, so that
 * anything spilling over its edge shows as a changed pixel.
 */
import { journey } from './journey';

journey(
  'in a wide window everything stays inside the phone',
  async ({ app }) => {
    const phone = app.page.locator('body');
    // The mask covers the phone itself, whose content may change freely.
    const surroundings = () => app.page.screenshot({ mask: [phone] });
    const before = await surroundings();
    const staysInside = async () => expect((await surroundings()).equals(before)).toBe(true);
    // Centred: (1280 - 390) / 2 = 445 and (900 - 844) / 2 = 28.
    expect(await phone.boundingBox()).toEqual({ x: 445, y: 28, width: 390, height: 844 });

    await app.press('Quick Send');
    await app.sees('Setup Quick Send');
    await staysInside();
    await app.press('Cancel');
    await app.logIn();
    await staysInside();
    await app.press('Menu');
    await app.sees('Manage Accounts');
    await staysInside();
    await app.press('Close', 'Log Out', 'Yes');
    await app.sees('You have been logged out.');
    await staysInside();

    // With the developer tools open at the foot of the window.
    await app.page.setViewportSize({ width: 1280, height: 500 });
    // Centring 844 in 500 would give -172 and cut off the top.
    expect((await phone.boundingBox())?.y).toBe(0);
  },
  { size: { width: 1280, height: 900 } },
);
