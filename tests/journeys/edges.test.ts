import type { App } from './App';
import { journey } from './journey';

/** Lets a phone's camera and its own keys lie over the app. */
async function coverEdges({ page }: App, insets: { top: number; bottom: number }) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets });
}

/** The height between two controls once they are at rest; below nothing, the lower one covers the other. */
async function roomBetween(app: App, upper: string, lower: string) {
  await app.sleep(0.1);
  const [above, below] = await Promise.all(
    [upper, lower].map(name => app.page.getByLabel(name).first().boundingBox()),
  );
  return above && below && below.y - above.y - above.height;
}

journey('the quick actions rise no further than the logo under a low camera', async ({ app }) => {
  await coverEdges(app, { top: 59, bottom: 34 });
  await app.logIn();
  await app.press('Bank Accounts');
  expect(await roomBetween(app, 'ZAV', 'Transfer Quick Menu Action')).toBeGreaterThan(0);
});

journey(
  "the welcome's dots stand above its button on a small phone with keys of its own",
  async ({ app }) => {
    await coverEdges(app, { top: 28, bottom: 48 });
    await app.press('SIGN UP', 'Sign Up for Mobile Banking');
    expect(await roomBetween(app, 'Slide 4 of 4', 'Next')).toBeGreaterThan(0);
  },
  { size: { width: 360, height: 640 } },
);
