import { journey } from './journey';

journey(
  'the menu before the login finds what it offers, and counts what is new',
  async ({ app }) => {
    await app.press('More ...');
    await app.sees('MENU', 'New');
    await app.type('Search the menu', 'foreign exchange');
    await app.sees('Money Services');
    await app.noLongerSees('ABM Locator', 'Pension Calculator');
    await app.type('Search the menu', 'unicorns');
    await app.sees('No Results Found');
    await app.press('Clear search', 'Support', 'FAQ');
    await app.sees('FAQ');
  },
);
