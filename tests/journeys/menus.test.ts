import { journey } from './journey';

journey('before the login the menu finds what it offers, and leads there', async ({ app }) => {
  await app.press('More ...');
  await app.sees('ABM Locator', 'New');
  await app.isAccessible();
  await app.type('Search the menu', 'foreign exchange');
  await app.sees('Currency Calculator');
  await app.noLongerSees('ABM Locator', 'Pension Calculator');
  await app.type('Search the menu', 'unicorns');
  await app.sees('No Results Found');
  await app.isAccessible();
  await app.press('Clear search', 'Support', 'FAQ');
  await app.noLongerSees('ABM Locator');
  await app.press('Back');
  await app.sees('Remember Me');
});

journey('what is new in the menu is marked until it was opened three times', async ({ app }) => {
  const badge = app.page.getByText('New', { exact: true }).filter({ visible: true }).first();
  await app.logIn();
  for (const _ of ['once', 'twice', 'three times']) {
    await app.press('Menu');
    await badge.waitFor();
    // The second press must not reach what lies below.
    await app.pressTwice('Close');
  }
  await app.press('Menu');
  await app.sees('Manage Accounts');
  await app.isAccessible();
  await badge.waitFor({ state: 'hidden' });
  await app.type('Search the menu', 'statement');
  await app.noLongerSees('Support');
  await app.press('View Statements', 'Back');
  await app.sees(', Marlon');
});

journey(
  'what an entry opens is in view at once, and nothing moves from under the finger',
  async ({ app }) => {
    const { clock } = app.page;
    const item = app.page.getByRole('button', { name: 'Delete Online Profile' });
    await app.logIn();
    await app.press('Menu', 'Pay Bill');
    await clock.pauseAt((await app.page.evaluate(() => Date.now())) + 1000);
    await app.press('Profile');
    await clock.runFor(50);
    const place = await item.boundingBox();
    expect(place && place.y + place.height).toBeLessThan(640);
    await clock.runFor(1000);
    expect(await item.boundingBox()).toEqual(place);
  },
  { size: { width: 360, height: 640 } },
);
