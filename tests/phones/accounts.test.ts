/*
 * Takes one customer from the login through an account, its card and a statement to the logout, in
 * a single test whose steps build on each other. Besides what is seen, it checks by Node's module
 * cache which screens were loaded before the login, and that no copies of files outlast the
 * session.
 */
import { walk } from './walk';

/** The folders of `src/screens` from which code has run. */
const screensThatRan = () => [
  ...new Set(
    Object.keys(require.cache).flatMap(
      file => file.replaceAll('\\', '/').match(/(?<=\/src\/screens\/).+(?=\/)/) ?? [],
    ),
  ),
];

walk('from the login to an account, its card, a statement and out again', async ({ app }) => {
  await app.sees('Forgot Password?');
  // The session's watch and the token's question are overlays, which are there from the start.
  expect(screensThatRan().sort()).toEqual(['auth/login', 'auth/session', 'auth/tokenCode']);

  await app.logIn();
  await app.press('Bank Accounts');
  await app.choose('•••8265');
  await app.sees('404118265', '+ $875.00', 'TAP TO BLOCK CARD');
  // The greeting tells the home from the account: gone here, and seen again after `goBack`.
  await app.noLongerSees(', Marlon');
  await app.press('Block card', 'Yes');
  await app.sees('TAP TO UNBLOCK');
  await app.press('edit button');
  await app.type('Account Nickname', 'Household');
  await app.press('SAVE');
  await app.sees('Nickname created successfully.');
  await app.goBack();
  await app.sees(', Marlon');

  await app.press('Menu', 'Manage Accounts', 'View Statements');
  await app.cannotPress('Next');
  await app.press('HOUSEHOLD', 'Next', 'Statement Date: ');
  const saved = await app.download('DOWNLOAD');
  expect(saved.name).toMatch(/^bankAccount_Statement_Feb.*28.*2026/);
  expect(saved.content).toMatch(/^%PDF-/);
  // `download` waits for a file beyond those already handed over, so this shows that a statement
  // can be saved twice.
  await app.download('DOWNLOAD');
  await app.press('VIEW');
  await app.sees('Statement: ');
  const sent = await app.share('E-mail statement');
  expect(sent.name).toMatch(/^bankAccount_Statement_February_28_2026/);

  // Without this, the empty list after the logout would prove nothing.
  expect([...app.handedOver.copies]).not.toEqual([]);
  await app.press('Back', 'Back', 'Back', 'Log Out', 'Yes');
  await app.sees('Forgot Password?');
  expect([...app.handedOver.copies]).toEqual([]);
  await app.noLongerSees(', Marlon');
});
