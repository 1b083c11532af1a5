import { act } from '@testing-library/react-native';
import { openBooks } from '@/mock/books';
import { cardOperations } from '@/mock/cards/cardOperations';
import { creditCards } from '@/mock/cards/creditCards';
import { merchantDetails } from '@/mock/payments/merchants';
import { fxRates } from '@/mock/selfService/fxRates';
import { env } from '@/shared/environment';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { afterTokenCode } from '../../bank/challenges';
import { newSession, startOrdinaryDay } from '../../bank/ordinaryDay';
import { playFetch } from '../../bank/playFetch';
import { type Counter, openCounter, type Reply } from '../../bank/startBank';
import type { App } from '../App';
import { findControl, findTexts, isBusy } from '../onScreen';
import { forgetNativeCalls, openApp } from '../walk';
import { type Payment, payments } from './payments';
import './plainStore';

type Scene = { readonly app: App; readonly bank: Counter; readonly payment: Payment };

/** Begins and ends with the payment filled in, or ends at its receipt. Answers with what is due. */
type Mishap = (scene: Scene) => Promise<{ readonly asked: number; readonly isPaid: boolean }>;

const failedOnce = { asked: 1, isPaid: false };
const paidOnce = { asked: 1, isPaid: true };

const endSession = () => act(async () => sessionEvents.send({ kind: 'refused' }));

let customers = 0;
const newUsername = () => `customer${++customers}`;

const send = ({ app, payment }: Scene) => app.press(...payment.presses);

/** The customer is told, by a dialog or a snack bar, and can put that aside. */
async function hearOfFailure({ app }: Scene) {
  await app.sees(/An Error Has Occurr?ed|encountered an error|Please try again/);
  if (findControl('Check Account')) await app.goBack();
}

const failing =
  (reply: Reply): Mishap =>
  async scene => {
    scene.bank.answer(scene.payment.call, reply);
    await send(scene);
    await scene.app.sitOutLoader();
    await hearOfFailure(scene);
    return failedOnce;
  };

const challenged =
  (answer: Mishap): Mishap =>
  async scene => {
    const { bank, payment } = scene;
    const reply = afterTokenCode(payment.confirmation);
    if (payment.takesNoCode) return failing(reply)(scene);
    bank.answer(payment.call, reply);
    await send(scene);
    return answer(scene);
  };

// Each failure is followed by another try from the same form, which shows that there is a way on.
const mishaps: Readonly<Record<string, Mishap>> = {
  'no answer in time': failing({ hangs: 'before' }),
  'a dropped line': failing(() => Promise.reject(new Error('Network request failed'))),
  'a web page': failing({ text: '<html><body>Please sign in to this Wi-Fi</body></html>' }),
  'a 500': failing({ status: 500, body: { status: '500', error: 'Internal Server Error' } }),
  async '{}'(scene) {
    if (!scene.payment.takesAnyBody) return failing({ body: {} })(scene);
    return failing({ status: 502, body: {} })(scene);
  },
  'a challenge that is cancelled': challenged(async ({ app }) => {
    await app.sees('RSA');
    await app.press('CANCEL');
    return failedOnce;
  }),
  'a challenge that is answered': challenged(async ({ app }) => {
    await app.type('RSA INPUT FIELD', '123456');
    await app.pressTwice('SUBMIT');
    return { asked: 2, isPaid: true };
  }),

  async 'two quick presses'({ app, bank, payment }) {
    bank.answer(payment.call, { ...payment.confirmation, delay: 1000 });
    for (const name of payment.presses) await app.pressTwice(name);
    return paidOnce;
  },
  async 'the back key while it is under way'(scene) {
    const { app, bank, payment } = scene;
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
    const answer = bank.holdBack(payment.call, payment.confirmation);
    await send(scene);
    await endSession();
    await app.sees('You have been logged out.');
    // The yes arrives when somebody else holds the phone.
    await app.logIn(newUsername());
    answer();
    return failedOnce;
  },
};

async function openBank() {
  const bank = openCounter();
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
      const orders = () =>
        bank.calls.filter(({ method, path }) => `${method} ${path}` === payment.call);
      const showsReceipt = () => findTexts(payment.receipt).length > 0;
      // The app remembers the test before this one.
      await endSession();
      await (payment.setUp?.(app) ?? app.logIn(newUsername()));

      let isFilledIn = false;
      for (const [mishap, happen] of Object.entries(mishaps)) {
        if (!isFilledIn) await payment.fillIn(app);
        const askedBefore = orders().length;
        const { asked, isPaid } = await happen({ app, bank, payment });
        if (isPaid) await app.sees(payment.receipt);
        await app.wait(1000);
        const hadReceipt = showsReceipt();
        // Time for a second try of the app's own, and for the snack bars to go.
        await app.wait(10_000);

        expect({
          mishap,
          asked: orders().length - askedBefore,
          hasReceipt: hadReceipt || showsReceipt(),
          isBusy: isBusy(),
        }).toEqual({ mishap, asked, hasReceipt: isPaid, isBusy: false });
        if (isPaid) await app.press(...payment.wayHome);
        isFilledIn = !isPaid;
        forgetNativeCalls();
      }

      // Neither a second try nor a token code changes what is ordered.
      const [first, ...later] = orders();
      for (const { body } of later) expect(body).toEqual(first?.body);
    });
  },
);
