/*
 * Follows requests that the bank answers with a challenge: the customer gives a token code, and
 * the same request goes out again with the code in its headers. The cases read the recorded calls
 * to see that the body stays the same, that each answer carries just its own headers, and that
 * cancelling sends nothing more.
 */
import { afterTokenCode, challenge, firstChallenge } from '../bank/challenges';
import { newSession } from '../bank/ordinaryDay';
import type { Call } from '../bank/startBank';
import { bankJourney } from './journey';

/**
 * Keeps the headers that answer a challenge. Those beginning with x-rsa-aa-dev are dropped, while
 * x-rsa-aa-session-id stays.
 */
const answersOf = ({ headers }: Call) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => /^x-rsa-(?!aa-dev)/.test(name)));

const firstAnswer = {
  'x-rsa-aa-action-code': 'CHALLENGE',
  'x-rsa-aa-session-id': 'session 7',
  'x-rsa-aa-transaction-id': 'transaction 8',
  'x-rsa-passcode': '123456',
};

bankJourney(
  'a login succeeds after two token codes, whatever else is asked meanwhile',
  async ({ app, bank }) => {
    bank.answer('POST /api/login', ({ headers }) => {
      // The second answer carries no passcode, so without this check it would be met with the
      // first challenge again.
      if (headers['x-rsa-otp'] === '654321') return newSession();
      return headers['x-rsa-passcode']
        ? challenge({ message: 'NEW_CODE_REQUIRED', code: '58', authenticationToken: 'token 9' })
        : firstChallenge;
    });
    await app.pressLogin();
    await app.type('RSA INPUT FIELD', '12345');
    await app.cannotPress('SUBMIT');
    await app.isAccessible();
    await app.type('RSA INPUT FIELD', '123456');
    await app.goOffline();
    // Coming back online makes the app ask for its feature toggles while the challenge is open.
    // That request must not pick up the challenge's headers.
    await app.untilAnswered('/api/featureToggle', () => app.goOnline());
    await app.press('SUBMIT');
    await app.giveTokenCode('654321');
    await app.press('Accept');
    await app.sees(', Marlon');

    const logins = bank.callsTo('/api/login');
    expect(new Set(logins.map(({ body }) => JSON.stringify(body))).size).toBe(1);
    const { 'x-rsa-passcode': _, ...secondAnswer } = firstAnswer;
    expect(logins.map(answersOf)).toEqual([
      {},
      firstAnswer,
      {
        ...secondAnswer,
        'x-rsa-am-code': '58',
        'x-rsa-otp': '654321',
        'x-rsa-authentication-token': 'token 9',
      },
    ]);
    const others = bank.calls.filter(({ path }) => path !== '/api/login');
    expect(others.map(answersOf)).toEqual(others.map(() => ({})));
  },
);

bankJourney(
  'a card is blocked with a token code, and stays as it is without',
  async ({ app, bank }) => {
    bank.answer('POST /api/debitCard/changeStatus', afterTokenCode({}));
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING', 'Block card', 'Yes');
    await app.press('CANCEL');
    await app.sees('ACTIVE');

    await app.press('Block card', 'Yes');
    await app.giveTokenCode();
    await app.sees('Your debit card has been successfully blocked!', 'BLOCKED');

    const changes = bank.callsTo('/api/debitCard/changeStatus');
    expect(changes.map(({ body }) => body)).toEqual(changes.map(() => ({ status: 'block' })));
    // The cancelled attempt, the second attempt, and its repetition with the code.
    expect(changes.map(answersOf)).toEqual([{}, {}, firstAnswer]);
  },
);
