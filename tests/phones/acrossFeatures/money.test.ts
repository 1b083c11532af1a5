/*
 * Puts each entry of `payments` through every entry of `mishaps` and checks that the bank is asked
 * exactly as often as expected and that a receipt shows only when the money went. A mishap gets
 * the `Scene`, sets the bank's next answer, sends the payment and returns a `Due`. The test
 * compares that with the calls the bank recorded and with the screen. All mishaps of one payment
 * share one run of the app and one bank, so each starts from whatever form the one before left
 * behind.
 */
import { addEventListener, type NetInfoState } from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';
import { bankAccounts } from '@/mock/accounts/bankAccounts';
import { openBooks } from '@/mock/books';
import { cardOperations } from '@/mock/cards/cardOperations';
import { creditCards } from '@/mock/cards/creditCards';
import { accountNumbers } from '@/mock/customer';
import { merchantDetails } from '@/mock/payments/merchants';
import { fxRates } from '@/mock/tools/fxRates';
import { env } from '@/shared/environment';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import type { BankAccount } from '@/shared/types/accounts';
import { afterTokenCode } from '../../bank/challenges';
import { newSession, startOrdinaryDay } from '../../bank/ordinaryDay';
import { playFetch } from '../../bank/playFetch';
import { type Counter, openCounter, type Reply } from '../../bank/startBank';
import type { App } from '../App';
import { findControl, findTexts, isBusy, isDisabled } from '../onScreen';
import { forgetNativeCalls, openApp } from '../walk';
import { type Payment, payments } from './payments';
import './plainStore';

type Scene = {
  readonly app: App;
  readonly bank: Counter;
  readonly payment: Payment;
  /** Has the phone find or lose its connection. */
  readonly connect: (isConnected: boolean) => Promise<void>;
};

/**
 * What the test must find after a mishap. `asked` counts requests to `payment.call` during this
 * mishap alone, not since the test began.
 */
type Due = {
  readonly asked: number;
  readonly isPaid: boolean;
  /** The customer has been led away from the form. */
  readonly hasLeft?: boolean;
};

/** Begins and ends with the payment filled in, or ends at its receipt. Returns what is due. */
type Mishap = (scene: Scene) => Promise<Due>;

/**
 * Leaves `hasLeft` out, which the test reads as false: the form is still open and filled in, so
 * the next mishap sends from it without typing again.
 */
const failedOnce: Due = { asked: 1, isPaid: false };
const paidOnce: Due = { asked: 1, isPaid: true };

const endSession = () => act(async () => sessionEvents.send({ kind: 'refused' }));

/**
 * Counts on across all tests in the module, so no two logins share a name: `customer1`,
 * `customer2` and so on.
 */
let customers = 0;
const newUsername = () => `customer${++customers}`;

const send = ({ app, payment }: Scene) => app.press(...payment.presses);

/** What the bank says of the account that pays. */
function tellBalance(bank: Counter, balance: number) {
  // Only the chequing account gets the new figure; the others keep their mock balances. The list
  // carries it as a string and the details as a number, so both answers have to be set together or
  // the two screens would disagree.
  const isSource = ({ accountNumber }: BankAccount) => accountNumber === accountNumbers.chequing;
  const told = { accountBalance: String(balance), availableBalance: String(balance) };
  bank.answer('GET /api/accounts/finacle', {
    body: bankAccounts.map(account => (isSource(account) ? { ...account, ...told } : account)),
  });
  bank.answer(`GET /api/accounts/${accountNumbers.chequing}/details`, {
    body: { availableBalance: balance, transactions: [] },
  });
}

/** Nobody says "try again" while the money may have gone, and what the customer is sent to look at is new. */
async function hearOfUncertainty({ app, bank }: Scene): Promise<boolean> {
  await app.sees(/An Error Has Occurr?ed/);
  // A slow bank carries it out only now.
  tellBalance(bank, 71_234.5);
  // Checked before leaving the message, because an invitation to repeat the order here could make
  // a customer pay twice.
  expect(findTexts('try again')).toHaveLength(0);
  // Without this button the back key leads from the message to the form, which is still filled in,
  // hence false. With it the customer goes off to the account, and true tells the test to fill the
  // form in again.
  if (!findControl('Check Account Button')) {
    await app.goBack();
    return false;
  }
  await app.press('Check Account');
  // The bank has only just begun to tell 71,234.50, so seeing it proves that the app asked again.
  // A figure kept from earlier would read 74,000.
  await app.sees('JMD 71,234.50');
  expect(findTexts('74,000')).toHaveLength(0);
  await app.goBack();
  return true;
}

const failing =
  (reply: Reply): Mishap =>
  async scene => {
    const { app, bank, payment } = scene;
    bank.answer(payment.call, reply);
    await send(scene);
    await app.sitOutLoader();
    const hasLeft = await hearOfUncertainty(scene);
    // Puts the old balance back. If 71,234.50 stayed, the next mishap would find it on the screen
    // even if the app had not asked anew.
    tellBalance(bank, 74_000);
    return { ...failedOnce, hasLeft };
  };

/** In so many words, or else the money may have gone. */
const refused =
  (status: number): Mishap =>
  async scene => {
    const { app, bank, payment } = scene;
    const reply = { status, body: { status } };
    const refusal = payment.refusals?.[status];
    // A status without words of its own counts as uncertain. A bill, for instance, lists only 403,
    // so its 401 and 409 go through `failing` and must lead to the uncertainty message.
    if (!refusal) return failing(reply)(scene);
    bank.answer(payment.call, reply);
    await send(scene);
    await app.sees(refusal);
    return failedOnce;
  };

const challenged =
  (answer: Mishap): Mishap =>
  async scene => {
    const { bank, payment } = scene;
    const reply = afterTokenCode(payment.confirmation);
    bank.answer(payment.call, reply);
    await send(scene);
    // A payment that takes no code must treat the challenge as a refusal and end after one
    // request. For the others `answer` goes on from the open question and says what is due.
    if (!payment.takesNoCode) return answer(scene);
    await scene.app.sees('Please try again');
    return failedOnce;
  };

// Each failure is followed by another try from the same form, which shows that there is a way on.
const mishaps: Readonly<Record<string, Mishap>> = {
  'no answer in time': failing({ hangs: 'before' }),
  'a dropped line': failing(() => Promise.reject(new Error('Network request failed'))),
  'a web page': failing({ text: '<html><body>Please sign in to this Wi-Fi</body></html>' }),
  'a 500': failing({ status: 500, body: { status: '500', error: 'Internal Server Error' } }),
  'a 401': refused(401),
  'a 403': refused(403),
  'a 409': refused(409),
  // Where the status alone means yes, an empty body with a good status would be a success. Such
  // payments get a 502 instead, so that this stays a failure.
  async '{}'(scene) {
    if (!scene.payment.takesAnyBody) return failing({ body: {} })(scene);
    return failing({ status: 502, body: {} })(scene);
  },
  // Sends twice from the same form: first a plain refusal, then an answer that leaves the outcome
  // open. The refusal's "Please try again." must not linger beside the second message. `hasLeft`
  // comes from the second failure, while `asked` is raised to 2.
  async 'a lost answer right after a refusal'(scene) {
    const { app, bank, payment } = scene;
    const details = 'The account is frozen. Please try again.';
    bank.answer(payment.call, { status: 400, body: { status: '400', details } });
    await send(scene);
    await app.sees('Please try again.');
    const due = await failing({ status: 500, body: { status: '500' } })(scene);
    expect(findTexts('Please try again.')).toHaveLength(0);
    return { ...due, asked: 2 };
  },
  'a challenge that is cancelled': challenged(async ({ app }) => {
    await app.sees('RSA');
    await app.press('CANCEL');
    return failedOnce;
  }),
  'a challenge that is answered': challenged(async ({ app }) => {
    await app.type('RSA INPUT FIELD', '123456');
    // The first request met the challenge and the second carries the code, which makes two. The
    // doubled press must not add a third.
    await app.pressTwice('SUBMIT');
    return { asked: 2, isPaid: true };
  }),

  async 'no connection'(scene) {
    const { app, connect, payment } = scene;
    await connect(false);
    await app.sees('You seem to have lost your internet connection');
    const first = findControl(payment.presses[0] ?? '');
    // Offline, the button may be missing or disabled, and then there is nothing to press. If it
    // can be pressed, the whole sending is tried, and still no request may reach the bank.
    if (first && !isDisabled(first)) await send(scene);
    await connect(true);
    return { asked: 0, isPaid: false };
  },
  async 'two quick presses'({ app, bank, payment }) {
    // The delay keeps the first request under way while the second press lands. Each press in the
    // list is doubled, the confirmation too.
    bank.answer(payment.call, { ...payment.confirmation, delay: 1000 });
    for (const name of payment.presses) await app.pressTwice(name);
    return paidOnce;
  },
  async 'the back key while it is under way'(scene) {
    const { app, bank, payment } = scene;
    // `holdBack` keeps the answer until the returned function is called, so both back presses fall
    // while the request is open. They must neither raise the question about leaving nor hide the
    // receipt that follows.
    const answer = bank.holdBack(payment.call, payment.confirmation);
    await send(scene);
    await app.goBack();
    await app.goBack();
    expect(findTexts('Are you sure')).toHaveLength(0);
    answer();
    return paidOnce;
  },
  async 'a logout in the middle'(scene) {
    const { app, bank, payment } = scene;
    // Has to stay the last mishap. It ends with another customer logged in and no form open, yet
    // its `Due` says nothing of `hasLeft`, so a mishap after it would take the form for filled in.
    const answer = bank.holdBack(payment.call, payment.confirmation);
    await send(scene);
    await endSession();
    await app.sees('before you saw the bank');
    await app.press('Okay');
    await app.sees('You have been logged out.');
    // The yes arrives when somebody else holds the phone.
    await app.logIn(newUsername());
    answer();
    // The bank did say yes, but the new customer must not see a receipt for it, so `isPaid` is
    // false.
    return failedOnce;
  },
};

async function openBank() {
  const bank = openCounter();
  // Comes first, because the answers below replace or add to those of the ordinary day.
  await startOrdinaryDay(bank);
  bank.answer('POST /api/login', newSession({ lifetime: 36_000_000 }));
  bank.answer('GET /api/fxrates/JMD/USD', { body: fxRates() });
  bank.answer('GET /api/payments/merchantDetails/DTOP', { body: merchantDetails('DTOP') });
  bank.answer('GET /api/date/2026-03-11', { body: { isBusinessDate: true } });
  const cards = cardOperations(openBooks());
  for (const { serialNumber } of creditCards) {
    bank.answer(`GET /api/accounts/cc/${serialNumber}/50/details`, {
      body: await cards.getCreditCardDetails(serialNumber),
    });
  }
  playFetch(bank);
  jest.replaceProperty(env, 'LOCAL_SERVER', false);
  return bank;
}

// Or it would be offered on the login screen after the first transfer.
beforeAll(() => storeDataToAsyncStorage('quickSendDismissed', true));

test.each<[string, Payment]>(Object.entries(payments))(
  '%s is never lost or doubled',
  async (_, payment) => {
    const bank = await openBank();
    await openApp(async ({ app }) => {
      // Read inside `openApp`, once the app has subscribed. A listener added later is not in this
      // list and would not hear of a change.
      const listeners = jest.mocked(addEventListener).mock.calls.map(([listener]) => listener);
      const connect = (isConnected: boolean) =>
        act(async () => {
          const state = { type: isConnected ? 'wifi' : 'none', isConnected } as NetInfoState;
          for (const listen of listeners) listen(state);
        });
      const orders = () =>
        bank.calls.filter(({ method, path }) => `${method} ${path}` === payment.call);
      const showsReceipt = () => findTexts(payment.receipt).length > 0;
      // The app remembers the test before this one.
      await endSession();
      // `setUp` returns a promise when it exists, so the login on the right runs only for payments
      // without one.
      await (payment.setUp?.(app) ?? app.logIn(newUsername()));

      let isFilledIn = false;
      for (const [mishap, happen] of Object.entries(mishaps)) {
        if (!isFilledIn) await payment.fillIn(app);
        // `bank.calls` grows through the whole test, so a mishap's own requests are the difference
        // between two counts.
        const askedBefore = orders().length;
        const { asked, isPaid, hasLeft = false } = await happen({ app, bank, payment, connect });
        if (isPaid) await app.sees(payment.receipt);
        await app.wait(1000);
        // Looked at after one second and again ten seconds later: a receipt in a snack bar is gone
        // by the second look, and one that comes late is missed by the first.
        const hadReceipt = showsReceipt();
        // Time for a second try of the app's own, and for the snack bars to go.
        await app.wait(10_000);

        // `mishap` stands on both sides only so that a failed comparison names the case.
        expect({
          mishap,
          asked: orders().length - askedBefore,
          hasReceipt: hadReceipt || showsReceipt(),
          isBusy: isBusy(),
        }).toEqual({ mishap, asked, hasReceipt: isPaid, isBusy: false });
        if (isPaid) await app.press(...payment.wayHome);
        // After a payment the way home has left the form, and after `hasLeft` the customer was led
        // off it. In both cases the next round calls `fillIn`.
        isFilledIn = !isPaid && !hasLeft;
        forgetNativeCalls();
      }

      // Neither a second try nor a token code changes what is ordered.
      const [first, ...later] = orders();
      // For a transfer the body must contain `"amount":500`. Payments without an `amount` skip
      // this and are held only to the comparison below.
      if (payment.amount) expect(JSON.stringify(first?.body)).toMatch(`"amount":${payment.amount}`);
      // Requests from every mishap are compared with the very first, so `fillIn` must enter the
      // same values each time it runs.
      for (const { body } of later) expect(body).toEqual(first?.body);
    });
  },
);
