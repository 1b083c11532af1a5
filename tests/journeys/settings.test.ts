import type { App } from './App';
import { bankJourney, journey } from './journey';

const seesSwitch = (app: App, name: string, checked: boolean) =>
  app.page.getByRole('switch', { name, exact: true, checked }).waitFor();

const rememberedName = (app: App) => app.page.evaluate(() => localStorage.getItem('username'));

const signIn = 'Fingerprint Sign In';

journey(
  'the next login obeys what is switched on and off',
  async ({ app }) => {
    await app.press('Remember');
    await app.logIn();
    await app.press('Dismiss', 'Menu', 'Settings', signIn, 'Dismiss');
    await seesSwitch(app, signIn, false);
    await app.noLongerSees('Auto-login', 'Password Prompt', 'Resync Token');
    expect(await rememberedName(app)).toContain('jane.brown');

    await app.press(signIn);
    await app.type('Password', 'Sunshine1');
    await app.press('Enable', 'Auto-login', 'Password Prompt', 'Every 2 Weeks');
    await seesSwitch(app, `Auto-login With ${signIn}`, true);
    expect(await rememberedName(app)).toBeNull();
    await app.isAccessible();

    await app.press('Back', 'Log Out', 'Yes');
    await app.sees('Forgot Password?');
    await app.sleep(15 * 24 * 60);
    await app.press('Fingerprint Login');
    await app.sees("It's been 2 weeks");
    await app.press('OKAY');
    await app.pressLogin();
    await app.press('Menu', 'Settings');
    await app.page.getByRole('radio', { name: 'Every 2 Weeks', checked: true }).waitFor();
    await app.press('Password Prompt');
    await app.noLongerSees('Every 2 Weeks');

    await app.press('Back', 'Log Out', 'Yes');
    await app.sees('Forgot Password?');
    await app.sleep(15 * 24 * 60);
    await app.press('Fingerprint Login', 'Menu', 'Settings', signIn);
    await app.noLongerSees('Auto-login', 'Password Prompt');
    await app.press('Back', 'Log Out', 'Yes');
    await app.hasTyped('USERNAME', 'jane.brown');
    await app.noLongerSees('Fingerprint Login');
  },
  { plays: { sensor: 'ACCEPTED' } },
);

bankJourney('a resync that was put off is done from the settings', async ({ app, bank }) => {
  const token = (resyncRequired: boolean) => ({
    body: { hasToken: true, isPinSet: true, isLinkedToRSAApp: true, locked: false, resyncRequired },
  });
  bank.answer('GET /api/rsa/user/token/info', token(true));
  bank.answer('POST /api/rsa/user/token/resync', { body: { authenticationToken: 'step 1' } });
  bank.answer('POST /api/rsa/user/token/resync/next', { body: {} });
  await app.logIn();
  await app.press('Later', 'Menu', 'Settings');
  await app.noLongerSees(signIn);
  await app.press('Resync Token', 'Sync Now');
  await app.type('RSA INPUT FIELD', '111111');
  await app.press('Next');
  await app.sees('Enter New Token');
  await app.type('RSA INPUT FIELD', '222222');
  bank.answer('GET /api/rsa/user/token/info', token(false));
  await app.press('Resync');
  await app.sees('Your token was successfully resynced!');
  await app.noLongerSees('Resync Token');
  await app.sees('Manage the notifications you receive.');
});

bankJourney('a locked token leads to Customer Care, not to the resync', async ({ app, bank }) => {
  bank.answer('GET /api/rsa/user/token/info', {
    body: { hasToken: true, isPinSet: true, locked: true, resyncRequired: true },
  });
  await app.logIn();
  await app.press('Dismiss', 'Menu', 'Settings', 'Resync Token');
  await app.sees('Your RSA Profile is Locked');
});
