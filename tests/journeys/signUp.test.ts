import { setImmediate } from 'node:timers/promises';
import { newSession } from '../bank/ordinaryDay';
import type { Answer, Bank } from '../bank/startBank';
import type { App } from './App';
import { bankJourney, journey } from './journey';
import { chosenPassword, fillIdentity, fillPassword } from './signUpFields';

const card = 'Last 4 Digits of Lumio/Debit Card Number';
const authenticator = 'com.rsa.securidapp';

const chosenThen = 'log in with the username and password that you chose then';

const refusal = (status: number, body = {}) => ({ status, body: { status, ...body } });
const sentTo = (bank: Bank, path: string) => bank.callsTo(path).map(({ body }) => body);

async function choosePassword(app: App) {
  await fillPassword(app);
  await app.press('Next');
}

journey('from a card in the hand to a soft token and the first login', async ({ app }) => {
  await app.press('SIGN UP');
  await app.sees('Existing Customer');
  await app.isAccessible();
  await app.press('Sign Up for Mobile Banking');
  await app.page.getByRole('group', { name: 'Slide 2 of 4' }).waitFor();
  await app.press('Slide 2 of 4');
  await app.swipe('Mobile Top Up');
  await app.page.getByRole('group', { name: 'Slide 3 of 4' }).waitFor();
  await app.isAccessible();
  await app.press('NEXT', "LET'S BEGIN");

  await app.cannotPress('NEXT');
  await app.press('I have read');
  await app.isAccessible();
  await app.press('NEXT');

  await app.type(card, '2220');
  await app.press('TRN');
  await app.type('Enter your TRN', '104582396');
  await app.press('Next');
  await app.sees('Pinning Required');
  await app.press('Dismiss');
  await app.type(card, '5518');
  await app.isAccessible();
  await app.press('Next');

  await app.sees('Confirm your account', '10%');
  await app.isAccessible();
  await app.type('Enter your lumio/debit card PIN', '7391');
  await app.press('Next');

  await app.type('Create your Username', 'marlon');
  await app.page.keyboard.press('Enter');
  await app.sees('Username not available.');
  await app.cannotPress('Next');
  await app.type('Create your Username', 'marlon86');
  await app.isAccessible();
  await app.press('Next');
  await choosePassword(app);

  await app.press('Soft Token');
  await app.sees('download for free');
  await app.isAccessible();
  await app.press('Next');
  await app.sees('Download The RSA SECURID APP');
  await app.noLongerSees('Link Token');
  await app.page.evaluate(name => {
    window.zavDevelopment = { installedApps: [name] };
  }, authenticator);
  await app.leaveAndComeBack();
  await app.cannotPress('FINISH SETUP');
  await Promise.all([app.page.waitForEvent('popup'), app.press('Link Token')]);
  await app.leaveAndComeBack();
  await app.cannotPress('Link Token');
  await app.isAccessible();
  await app.press('FINISH SETUP');

  await app.sees("You're All Set!", 'Do NOT uninstall');
  await app.isAccessible();
  await app.press('NEXT');
  // Quick Send lies under the last button, and must not take the second press.
  await app.pressTwice('LOGIN');
  await app.sees('Forgot Password?');
  expect(await app.page.getByText('You have been logged out.').count()).toBe(0);
  // No covered scene is left that holds the PIN or the password.
  expect(await app.page.locator('input[type=password]').count()).toBe(1);
  await app.logIn('marlon86');
});

bankJourney(
  'a sign-up goes on where it stopped, and a hard token is registered after a later login',
  async ({ app, bank }) => {
    bank.answer('POST /api/user/verify-card', { body: { pinSet: true, isVirtual: false } });
    bank.answer('POST /api/user/check', { delay: 300 });
    bank.answer('POST /api/user/create', {});
    bank.answer('GET /api/rsa/user/setup', refusal(500));
    bank.answer('GET /api/rsa/user/token/info', { body: { hasToken: false } });

    await app.press('SIGN UP', 'Sign Up for Mobile Banking', 'Skip', 'I have read', 'NEXT');
    await app.type(card, '5518');
    await app.press('TRN');
    await app.type('Enter your TRN', '104582396');
    await app.press('TIN/SSN');
    await app.cannotPress('Next');
    await app.type('Enter your Identification Number', 'AB 7044');
    await app.press('Next');
    await app.type('Enter your lumio/debit card PIN', '7391');
    await app.press('Next');
    await app.type('Create your Username', 'janebrown');
    await app.pressTwice('Next');
    await choosePassword(app);
    await app.sees('We have encountered an error.');
    await app.isAccessible();
    await app.goBack();
    await app.press('Dismiss', 'Next');
    await app.sees('We have encountered an error.');
    bank.answer('GET /api/rsa/user/setup', {});
    await app.noLongerSees('We have encountered an error.');
    await app.press('Next', 'Hard Token', 'Next');

    expect(sentTo(bank, '/api/user/check')).toEqual([{ username: 'janebrown' }]);
    // The steps that hold the PIN and the password are over, and no back key leads there.
    expect(await app.page.getByText('Create your Password').count()).toBe(0);
    expect(sentTo(bank, '/api/user/verify-card')).toEqual([
      { debitSubString: '5518', trn: 'AB 7044' },
    ]);
    expect(sentTo(bank, '/api/user/create')).toEqual([
      expect.objectContaining({
        customerId: 'janebrown',
        password: chosenPassword,
        debitCardNumber: '5518',
        trn: 'AB 7044',
        verificationCode: expect.stringMatching(/^[\w+/]{342}==$/),
      }),
    ]);
    const kept = await app.page.evaluate(() => JSON.stringify([localStorage, location.href]));
    expect(kept).not.toMatch(/AB 7044|Sunshine/);

    await app.cannotPress('TOKEN NOT YET COLLECTED');
    await app.press('Request Token');
    await app.sees('Your token has been requested.');
    await app.isAccessible();
    await app.press('TOKEN NOT YET COLLECTED');
    await app.sees("Login when you've collected your token", 'Forgot Password?');

    bank.answer('GET /api/rsa/user/token/has-requested', { body: { requested: true } });
    bank.answer('POST /api/rsa/user/assign/hard', refusal(409));
    await app.pressLogin();
    await app.type('Enter Token Serial Number', '209339324');
    await app.noLongerSees("Login when you've collected your token");
    await app.isAccessible();
    await app.press('FINISH SETUP');
    await app.sees('Security Token Already Assigned');
    bank.answer('POST /api/rsa/user/assign/hard', {});
    await app.press('OKAY', 'FINISH SETUP');
    await app.sees("You're All Set!");
    expect(sentTo(bank, '/api/rsa/user/assign/hard').at(-1)).toEqual({ serialNumber: '209339324' });
  },
);

bankJourney('a late answer about a username says nothing about the next', async ({ app, bank }) => {
  bank.answer('POST /api/user/verify-card', { body: { pinSet: true, isVirtual: false } });
  bank.answer('POST /api/user/create', {});

  /** Presses Next, and returns what lets the bank's answer come. */
  async function tryName(name: string, answer: Answer) {
    const release = bank.holdBack('POST /api/user/check', answer);
    const asked = sentTo(bank, '/api/user/check').length;
    await app.type('Create your Username', name);
    await Promise.all([app.page.waitForRequest('**/user/check'), app.press('Next')]);
    while (sentTo(bank, '/api/user/check').length === asked) await setImmediate();
    return () => app.untilAnswered('/user/check', release);
  }

  await app.press('SIGN UP', 'Sign Up for Mobile Banking', 'Skip', 'I have read', 'NEXT');
  await fillIdentity(app);
  await app.press('Next');
  await app.type('Enter your lumio/debit card PIN', '7391');
  await app.press('Next');
  const sayFirstIsFree = await tryName('givenup', {});
  await app.goBack();
  await app.sees('Confirm your account');
  await app.press('Next');
  await sayFirstIsFree();

  const saySecondIsTaken = await tryName('takenname', refusal(409));
  const sayThirdIsFree = await tryName('janebrown', {});
  await saySecondIsTaken();
  await app.noLongerSees('Username not available.');
  await sayThirdIsFree();
  await choosePassword(app);
  await app.sees('Select Security Token');
  expect(sentTo(bank, '/api/user/create')).toMatchObject([{ customerId: 'janebrown' }]);
});

bankJourney(
  'whoever goes back after a lost answer hears of their profile, not of a taken name',
  async ({ app, bank }) => {
    bank.answer('POST /api/user/verify-card', { body: { pinSet: true, isVirtual: false } });
    bank.answer('POST /api/user/check', {});
    bank.answer('POST /api/user/create', () => {
      for (const call of ['check', 'create']) bank.answer(`POST /api/user/${call}`, refusal(409));
      return { text: '{' };
    });

    await app.press('SIGN UP', 'Sign Up for Mobile Banking', 'Skip', 'I have read', 'NEXT');
    await fillIdentity(app);
    await app.press('Next');
    await app.type('Enter your lumio/debit card PIN', '7391');
    await app.press('Next');
    await app.type('Create your Username', 'janebrown');
    await app.press('Next');
    await choosePassword(app);
    await app.sees('We have encountered an error.');
    await app.goBack();
    await app.press('Next');
    await choosePassword(app);
    await app.sees('A profile already exists for you.', chosenThen);

    bank.answer('POST /api/user/verify-card', refusal(409));
    await app.page.reload();
    await app.press('SIGN UP', 'Sign Up for Mobile Banking', 'Skip', 'I have read', 'NEXT');
    await fillIdentity(app);
    await app.press('Next');
    await app.sees('Profile Already Exist', chosenThen);
    await app.press('Dismiss');
    await app.sees('Forgot Password?');
  },
);

bankJourney('a PIN that the bank refused is asked for again', async ({ app, bank }) => {
  bank.answer('POST /api/user/verify-card', { body: { pinSet: true, isVirtual: false } });
  bank.answer('POST /api/user/create', refusal(403, { error: 'INVALID_PIN' }));

  await app.press('SIGN UP', 'Sign Up for Mobile Banking', 'Skip', 'I have read', 'NEXT');
  await fillIdentity(app);
  await app.press('Next');
  await app.type('Enter your lumio/debit card PIN', '1111');
  await app.press('Next');
  await app.type('Create your Username', 'janebrown');
  await app.press('Next');
  await choosePassword(app);
  await app.sees('Confirm your account', 'The PIN of your card was not accepted.');
  await app.hasTyped('Enter your lumio/debit card PIN', '');
  await app.cannotPress('Next');
});

bankJourney('a sign-up that broke off is taken up after a login', async ({ app, bank }) => {
  bank.answer('POST /api/login', newSession({ role: 'USER_ROLE' }));
  bank.answer('GET /api/rsa/user/token/info', { body: { hasToken: false } });
  bank.answer('GET /api/rsa/user/token/has-requested', { body: { requested: true } });
  await app.pressLogin();
  for (const outage of [{ text: '{' }, refusal(500)]) {
    bank.answer('GET /api/rsa/user/setup', outage);
    await app.untilAnswered('/rsa/user/setup', () => app.press('Setup Token'));
  }
  bank.answer('GET /api/rsa/user/setup', refusal(409));
  await app.press('Setup Token', 'Hard Token', 'Next', 'TOKEN ALREADY COLLECTED');
  await app.sees('Register your Hard Token');
});

const unlinkedToken = { hasToken: true, tokenType: 'soft', isLinkedToRSAApp: false };

bankJourney(
  'a soft token that was never linked is offered again, before any fingerprint login',
  async ({ app, bank }) => {
    bank.answer('GET /api/rsa/user/token/info', { body: unlinkedToken });
    bank.answer('GET /api/rsa/user/setup', refusal(409));
    await app.pressLogin();
    await app.press('Dismiss');
    await app.press('Accept');
    await app.sees(', Marlon');
    await app.press('Log Out', 'Yes');
    await app.pressLogin();
    await app.press('Setup Token', 'Soft Token', 'Next');
    await app.sees('Link Token');
    await app.press('Close', 'Yes, Cancel');
    await app.sees(', Marlon');
  },
  { plays: { sensor: 'ACCEPTED', installedApps: [authenticator] } },
);

bankJourney(
  'a link that the authenticator did not take is copied by hand',
  async ({ app, bank }) => {
    const activationUrl = `${bank.origin}/api/activation`;
    bank.answer('GET /api/rsa/user/token/info', { body: { hasToken: false } });
    bank.answer('POST /api/rsa/user/assign/soft', () => {
      bank.answer('GET /api/rsa/user/token/info', { body: unlinkedToken });
      return { body: { distributionDetails: { activationUrl } }, delay: 500 };
    });
    await app.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);

    await app.pressLogin();
    await app.press('Setup Token', 'Soft Token', 'Next');
    await app.sees('Link Token');
    await app.untilAnswered('/token/info', () => app.leaveAndComeBack());
    const opened = app.page.waitForEvent('popup');
    await app.pressTwice('Link Token');
    await (await opened).close();
    await app.noLongerSees('Copy Link');

    await app.leaveAndComeBack();
    await app.press('Copy Link');
    await app.cannotPress('Link Token');
    await app.cannotPress('FINISH SETUP');
    expect(await app.page.evaluate(() => navigator.clipboard.readText())).toBe(activationUrl);
    expect(sentTo(bank, '/api/rsa/user/assign/soft')).toHaveLength(1);
  },
  { plays: { installedApps: [authenticator] } },
);

bankJourney(
  'a link that no app opens is offered for copying at once',
  async ({ app, bank }) => {
    bank.answer('GET /api/rsa/user/token/info', { body: { hasToken: false } });
    bank.answer('POST /api/rsa/user/assign/soft', {
      body: { distributionDetails: { activationUrl: 'unknown://activation' } },
    });
    await app.pressLogin();
    await app.press('Setup Token', 'Soft Token', 'Next', 'Link Token');
    await app.sees('Copy Link');

    await app.goBack();
    await app.sees('Select Security Token');
    await app.goBack();
    await app.press('Yes, Cancel');
    await app.sees('Forgot Password?');
  },
  { plays: { installedApps: [authenticator] } },
);
