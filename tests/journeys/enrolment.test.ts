import { newSession } from '../bank/ordinaryDay';
import type { Answer, Bank } from '../bank/startBank';
import type { App } from './App';
import { bankJourney } from './journey';
import { chosenPassword, fillIdentity, fillPassword } from './signUpFields';

const serialNumber = '209339324';
const conflict = { status: 409, body: { status: 409 } };

/**
 * Plays the bank for one new customer. It does all that it is asked, and each thing once; but of the
 * first answer to each of these calls only the beginning arrives.
 */
function serveNewCustomer(bank: Bank, calls: readonly string[]) {
  const unheard = new Set(calls);
  const done: string[] = [];
  const once = (deed: string) => () => {
    if (done.includes(deed)) return conflict;
    done.push(deed);
    return {};
  };
  const answers: Readonly<Record<string, () => Answer>> = {
    'POST /api/user/verify-card': () => ({ body: { pinSet: true, isVirtual: false } }),
    'POST /api/user/check': () => ({}),
    'POST /api/user/create': once('profile'),
    'POST /api/login': () => newSession(done.includes('token') ? {} : { role: 'USER_ROLE' }),
    'GET /api/rsa/user/setup': once('token profile'),
    'GET /api/rsa/user/assign/request-token': once('order'),
    'GET /api/rsa/user/token/has-requested': () => ({
      body: { requested: done.includes('order') },
    }),
    'POST /api/rsa/user/assign/hard': once('token'),
    'GET /api/rsa/user/token/info': () => ({
      body: done.includes('token')
        ? { hasToken: true, tokenType: 'hard', tokenSerialNumber: serialNumber }
        : { hasToken: false },
    }),
  };
  for (const [call, answer] of Object.entries(answers)) {
    bank.answer(call, () => {
      const whole = answer();
      return unheard.delete(call) ? { text: '{' } : whole;
    });
  }
  return { unheard, done };
}

/** Presses, and again for as long as that brings an error, until the customer gets on. */
async function insist(app: App, button: string, next: string | RegExp) {
  const seen = (text: string | RegExp) => app.page.getByText(text).filter({ visible: true });
  const failure = 'We have encountered an error';
  for (;;) {
    await app.press(button);
    await seen(next).or(seen(failure)).first().waitFor();
    if (await seen(next).count()) return;
    // The message lies over the button for a while.
    await app.sleep(0.1);
  }
}

async function enrol(app: App, username: string) {
  await app.sees('Forgot Password?');
  await app.page.evaluate(() => window.zavDevelopment?.openScene?.('SIGN_UP_USER_VERIFICATION'));
  await fillIdentity(app);
  await insist(app, 'Next', 'Confirm your account');
  await app.type('Enter your lumio/debit card PIN', '7391');
  await app.press('Next');
  await app.type('Create your Username', username);
  await app.press('Next');
  await fillPassword(app);
  await insist(app, 'Next', 'Select Security Token');

  await app.press('Hard Token', 'Next');
  await insist(app, 'Request Token', /^Your (token|request for a Security Token) has been/);
  if (await app.page.getByRole('dialog').count()) await app.press('OKAY');
  await app.press('TOKEN ALREADY COLLECTED');
  await app.type('Enter Token Serial Number', serialNumber);
  await insist(app, 'FINISH SETUP', "You're All Set!");
}

/**
 * Every answer of the enrolment is lost once. The login's goes on a road of its own, where the profile
 * is known to be made.
 */
const roads = [
  [
    'POST /api/user/verify-card',
    'POST /api/user/create',
    'GET /api/rsa/user/setup',
    'GET /api/rsa/user/assign/request-token',
    'GET /api/rsa/user/token/info',
  ],
  ['POST /api/user/check', 'POST /api/login', 'POST /api/rsa/user/assign/hard'],
];

bankJourney(
  'a new customer gets to a token and a login, whichever answer is lost on the way',
  async ({ app, bank }) => {
    for (const [index, calls] of roads.entries()) {
      const { unheard, done } = serveNewCustomer(bank, calls);
      const username = `janebrown${index}`;
      await enrol(app, username);
      expect([...unheard]).toEqual([]);
      expect(done).toEqual(['profile', 'token profile', 'order', 'token']);

      await app.press('NEXT');
      await app.sees('Keep your hard token safe!');
      await app.press('LOGIN');
      await app.pressLogin({ username, password: chosenPassword });
      await app.sees('Accept');
      await app.page.reload();
    }
  },
);
