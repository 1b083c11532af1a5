import { journey } from './journey';

journey('nothing brings a customer back who has left', async ({ app }) => {
  await app.logIn();
  await app.press('Bank Accounts', 'CHEQUING');
  await app.goBack();
  await app.sees('RETIREMENT FUND');
  await app.goBack();
  await app.sees('Are you sure you want to log out?');
  await app.press('Yes');
  await app.sees('You have been logged out.');
  await app.goBack();
  await app.sees('Remember Me');
  await app.noLongerSees('Marlon', 'RETIREMENT FUND');
  await app.page.goForward();
  await app.sees('Remember Me');
});
