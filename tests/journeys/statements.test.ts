import { journey } from './journey';

journey('a statement is found from the menu, read, saved and sent on', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Manage Accounts', 'View Statements');
  await app.swipe('Available Balance');
  await app.page.getByRole('tab', { name: 'CREDIT CARDS', selected: true }).waitFor();
  await app.sees('476521******8814');
  await app.cannotPress('Next');
  await app.isAccessible();
  await app.press('BANK ACCOUNTS', 'CHEQUING', 'Next', 'Statement Date: ');
  await app.isAccessible();
  const saved = await app.download('DOWNLOAD');
  expect(saved.name).toMatch(/^bankAccount_Statement_[A-Z][a-z]+_\d\d_\d{4}\.pdf$/);
  expect(saved.content).toMatch(/^%PDF-[\s\S]+%%EOF\s*$/);

  await app.press('VIEW');
  await app.sees('Statement: ');
  await app.isAccessible();
  const sent = await app.share('E-mail statement');
  expect(sent).toEqual({
    title: expect.stringMatching(/ Bank Account Statement$/),
    name: saved.name,
  });
});
