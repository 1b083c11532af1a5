import { newSession } from '../bank/ordinaryDay';
import { bankJourney, journey } from './journey';

journey('customers accept the terms before they are let in, and only once', async ({ app }) => {
  await app.pressLogin();
  await app.sees('ZAV Electronic Services Agreement');
  await app.isAccessible();
  await app.press('Decline');
  await app.sees('You have been logged out.');
  await app.isAccessible();
  await app.logIn();
  await app.pressTwice('Log Out');
  await app.press('Yes');
  await app.pressLogin();
  await app.sees(', Marlon');
});

bankJourney(
  'a login goes to the bank as agreed, and its token with all that follows',
  async ({ app, bank }) => {
    const { headers: given } = newSession();
    bank.answer('POST /api/login', { headers: { ...given, 'set-cookie': 'customer=jane' } });
    await app.logIn('jane.brown');

    const place = bank.calls.findIndex(({ path }) => path === '/api/login');
    const login = bank.calls[place];
    const spanId = login?.headers['span-id'];
    expect(login).toMatchObject({
      body: { username: 'jane.brown', password: 'Sunshine1', deviceOs: 'android' },
      headers: {
        'span-id': expect.stringMatching(/^[\da-f-]{36}$/),
        'analytics-device-os': 'android',
        'x-rsa-aa-device-info': expect.stringMatching(/\w/),
        'content-type': 'application/json',
      },
    });
    expect(login?.headers).not.toHaveProperty('authorization');
    for (const { headers } of bank.calls.slice(place + 1)) {
      expect(headers).not.toHaveProperty('cookie');
      expect(headers).toMatchObject({
        'span-id': spanId,
        authorization: newSession().headers?.authorization,
      });
    }
  },
);

bankJourney('two quick presses send one login', async ({ app, bank }) => {
  await app.type('USERNAME', 'jane.brown');
  await app.type('PASSWORD', 'Sunshine1');
  await app.pressTwice('Login');
  await app.press('Accept');
  await app.sees(', Marlon');
  expect(bank.callsTo('/api/login')).toHaveLength(1);
});

const wrongPassword = (attempts: string) => ({
  status: '401',
  detail: 'Username or password incorrect',
  attempts,
});

/** What the bank says, what the customer reads, and the way on. */
const refusals = [
  [wrongPassword('1'), ['You will be locked out after 2 more failed login attempts.'], 'Okay'],
  [
    wrongPassword('2'),
    ['You will be locked out after 1 more failed login attempts.', 'Reset Password'],
    'Try Again',
  ],
  [{ status: '453' }, ['Your profile has been disabled.', 'Reset Password'], 'Dismiss'],
  [{ status: 451 }, ['Your profile has been disabled.', 'Reset Password'], 'Dismiss'],
  [{ status: '419' }, ['Password Expired', 'Visit Website'], 'Dismiss'],
  [{ status: '510' }, ['Login Unavailable'], 'Okay'],
  [{ status: '403', rsaAAActionCode: 'DENY' }, ['Action Restricted', 'Call'], 'Cancel'],
  [{ status: 403, rsaAAActionCode: 'NOT-FOUND' }, ['Token Required', 'Get Token'], 'Cancel'],
  [{ status: '403' }, ['Invalid username or password.']],
  [{ status: '452' }, ['You are not permitted to log in.']],
  [{ status: '500' }, ['We have encountered an error.']],
] as const;

bankJourney('every refusal is told, and leaves the next attempt open', async ({ app, bank }) => {
  for (const [body, texts, wayOn] of refusals) {
    bank.answer('POST /api/login', { status: Number(body.status), body });
    await app.pressLogin();
    await app.sees(...texts);
    if (wayOn) await app.press(wayOn);
  }
  bank.answer('POST /api/login', newSession());
  await app.logIn();
});

bankJourney('an outdated app is led to the store before it logs in', async ({ app, bank }) => {
  bank.answer('GET /api/appUpdates', {
    body: { latestVersion: { android: '99.0.0', ios: '99.0.0' }, changes: { feats: ['Confetti'] } },
  });
  await app.pressLogin();
  await app.sees('Updates Available', 'Confetti', 'Update Now');
  await app.isAccessible();
  await app.press('Dismiss');
  expect(bank.calls.map(({ path }) => path)).not.toContain('/api/login');
});

bankJourney(
  'without a connection nothing is sent, and with it everything goes on',
  async ({ app }) => {
    await app.type('USERNAME', 'jane.brown');
    await app.type('PASSWORD', 'Sunshine1');
    await app.goOffline();
    await app.sees('You seem to have lost your internet connection.');
    await app.cannotPress('Login');
    await app.goOnline();
    await app.noLongerSees('You seem to have lost your internet connection.');
    await app.logIn();
  },
);

bankJourney('customers without a working token are told what it lacks', async ({ app, bank }) => {
  const tokens = [
    [{ hasToken: false }, 'Security Setup', 'Dismiss'],
    [
      { hasToken: true, tokenSerialNumber: '1', expirationDate: '2020-01-31' },
      'Security Token Expired',
      'Register Later',
    ],
  ] as const;
  for (const [body, header, wayOn] of tokens) {
    bank.answer('GET /api/rsa/user/token/info', { body });
    await app.pressLogin();
    await app.sees(header);
    await app.press(wayOn);
  }
  await app.press('Accept');
  await app.sees(', Marlon');
});
