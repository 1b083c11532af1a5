import { journey } from './journey';

journey(
  'the back key leads home and asks before it logs out; then nothing leads back',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING');
    await app.goBack();
    await app.sees('RETIREMENT FUND');
    await app.goBack();
    await app.sees('Are you sure you want to log out?');
    await app.goBack();
    await app.noLongerSees('Are you sure you want to log out?');
    await app.goBack();
    await app.press('Yes');

    await app.sees('You have been logged out.');
    await app.goBack();
    await app.page.goForward();
    await app.sees('Remember Me');
    await app.noLongerSees('Marlon', 'RETIREMENT FUND');
  },
);

journey('the end of a session takes with it whatever the customer had open', async ({ app }) => {
  await app.logIn();
  for (const presses of [
    ['Pay Bill', 'One-Time Payment', 'Close'],
    ['Profile', 'Token Switch'],
    ['Money Services', 'Pension Calculator'],
    [],
  ]) {
    await app.press('Menu', ...presses);
    await app.sleep(60);
    await app.sees('You have been logged out.');
    await app.goBack();
    await app.noLongerSees('BILL PAYMENT', 'Cancel Transaction', 'Token Switch', 'MENU');
    await app.noLongerSees('Pension Calculator', ', Marlon');
    await app.pressLogin();
    await app.sees(', Marlon');
  }
});

journey(
  'a phone remembers its customer, and lets a fingerprint stand for the password',
  async ({ app }) => {
    await app.press('Remember Me');
    await app.logIn('jane.brown');
    await app.sees('Enable Fingerprint Login');
    await app.press('Enable');
    await app.sees('You can now login with your fingerprint!');
    await app.press('Log Out', 'Yes');

    await app.hasTyped('USERNAME', 'jane.brown');
    await app.press('Fingerprint Login');
    await app.sees(', Marlon');

    await app.page.reload();
    await app.hasTyped('USERNAME', 'jane.brown');
    await app.cannotPress('Login');
  },
  { plays: { sensor: 'ACCEPTED' } },
);
