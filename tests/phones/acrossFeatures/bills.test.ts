/*
 * Pays bills in the app against a played bank, in cases where its data is ambiguous, late or
 * incomplete. `customerTest` prepares an ordinary day at that bank, has `fetch` answered by it and
 * logs in, and then hands app and bank to the test's own road. There the test sets the answers
 * that make its case, before the step that asks for them.
 */
import { act } from '@testing-library/react-native';
import { autoPayments } from '@/mock/payments/autoPayments';
import { merchantDetails } from '@/mock/payments/merchants';
import { pastPayments } from '@/mock/payments/pastPayments';
import { payees } from '@/mock/payments/payees';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { env } from '@/shared/environment';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { newSession, startOrdinaryDay } from '../../bank/ordinaryDay';
import { playFetch } from '../../bank/playFetch';
import { type Counter, openCounter } from '../../bank/startBank';
import type { App } from '../App';
import { findTexts } from '../onScreen';
import { openApp } from '../walk';
import './plainStore';

type Tools = { readonly app: App; readonly bank: Counter };

const merchant = (id: string) => `GET /api/payments/merchantDetails/${id}`;

/**
 * Shared by the tests of this file and raised before use, so the first logs in as customer1 and
 * the next as customer2.
 */
let customers = 0;

const customerTest = (name: string, road: (tools: Tools) => Promise<void>) =>
  test(name, async () => {
    const bank = openCounter();
    await startOrdinaryDay(bank);
    bank.answer('POST /api/login', newSession({ lifetime: 36_000_000 }));
    for (const id of ['DTOP', 'FTOP', 'JPSC'])
      bank.answer(merchant(id), { body: merchantDetails(id) });
    playFetch(bank);
    jest.replaceProperty(env, 'LOCAL_SERVER', false);

    await openApp(async ({ app }) => {
      // The app remembers the test before this one.
      await act(async () => sessionEvents.send({ kind: 'refused' }));
      await app.logIn(`customer${++customers}`);
      await road({ app, bank });
    });
  });

const landline = payees.filter(payee => payee.payeeNickname === 'Landline');
/**
 * Gives each Landline a twin with the same nickname, but with the id 77 and a number that ends in
 * 0999. Only the digits tell them apart on the screen, which is why the test presses "Landline
 * (•••0999)" and expects 77 to be sent.
 */
const namesakes = landline.flatMap(payee => [
  payee,
  {
    ...payee,
    payeeId: 77,
    merchantFieldMappings: payee.merchantFieldMappings.map(field => ({
      ...field,
      merchantFieldValue: '18765550999',
    })),
  },
]);

customerTest('of two payees with one nickname, the chosen one is paid', async ({ app, bank }) => {
  bank.answer('GET /api/payments/payees', { body: namesakes });
  bank.answer('POST /api/payments/recurring', {});
  await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'Set-Up Auto-Payment');
  await app.press('Payee', 'Landline (•••0999)', 'From', 'CHEQUING');
  await app.type('Amount', '625.00');
  await app.press('Payment Frequency', 'Weekly', 'Installments');
  await app.type('Installments', '3');
  await app.press('Review');
  await app.sees('Payee Nickname: Landline (•••0999)');
  await app.press('Confirm');
  await app.sees('Auto-Payment Created');
  // An array must match in length too, so this also shows that one payment was sent and not two.
  expect(bank.callsTo('/api/payments/recurring')).toMatchObject([{ body: { payeeId: 77 } }]);

  const [water] = autoPayments();
  const closedAccount = { accNo: '999000999', txnCurrency: 'USD' };
  // An existing series, changed to be paid from a USD account to a nickname that two payees share.
  // It opens with its old amount, 52.00, which has to go once an account in another currency is
  // chosen.
  const series = {
    ...water,
    trqd: { ...water?.trqd, ...closedAccount, payeeNickname: 'Landline' },
  };
  bank.answer('GET /api/payments/recurring/active', { body: [series] });
  await app.press('Back to Accounts', 'Menu', 'Pay Bill', 'Auto-Payment', 'EDIT Landline');
  await app.hasTyped('Amount', '52.00');
  // What was paid in one currency is no sum in another.
  await app.press('From', 'CHEQUING');
  await app.hasTyped('Amount', '');
  // With the amount filled in again, the shared nickname is what is left to keep UPDATE disabled.
  await app.type('Amount', '625.00');
  await app.sees('Several of your payees have this nickname');
  await app.cannotPress('UPDATE');
});

customerTest('a payee that a payment lacks is added on the way', async ({ app, bank }) => {
  // `holdBack` returns the function that lets the answer go. Until it is called, the details of
  // DTOP are outstanding, while the customer has long moved on to the fields of another merchant.
  const tellCredits = bank.holdBack(merchant('DTOP'), { body: merchantDetails('DTOP') });
  await app.press('Top-Up', 'Close', 'Yes');
  await app.press('Bill Pay', 'Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Landline');
  await app.type(/^Bill 1, /, '625.00');
  await app.press('Add New Payee', 'Electricity', 'Jamaica Public Service', 'Next');
  await app.sees('CUSTOMER AND PREMISES NUMBER');
  // The fields of another merchant arrive late.
  tellCredits();
  await app.wait(1000);
  await app.type('CUSTOMER AND PREMISES NUMBER', '204518736611');
  await app.type('Bill Nickname', 'Shop');
  bank.answer('POST /api/payments/payees', {});
  await app.press('Save');
  // The amount was typed before the payee was added, and must have survived the detour.
  await app.sees('TOTAL PAYMENT: JMD 625.00');

  // A sum in one currency isn't the same sum in another.
  await app.press('Source of bill 1', 'ZAV INTL');
  await app.sees('TOTAL PAYMENT: USD 0.00');
});

customerTest('a late yes leaves the inbox open', async ({ app, bank }) => {
  // The id is that of the first series, so the held answer belongs to the update that is pressed
  // below.
  const sayYes = bank.holdBack(`PUT /api/payments/recurring/${autoPayments()[0]?.reqId}`, {});
  await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'EDIT NWC');
  await app.type('Amount', '625.00');
  await app.press('UPDATE');
  // The customer leaves while the update is unanswered. The late answer may show its message, but
  // must not change the route.
  await act(async () => router.push(sceneNames.NOTIFICATIONS));
  sayYes();
  await app.sees('Auto-Payment has been updated successfully.');
  expect(router.getCurrentRoute()).toBe(sceneNames.NOTIFICATIONS);
});

customerTest('a payment without a reference has a receipt', async ({ app, bank }) => {
  const [payment] = pastPayments('2026-03-10', '2026-03-10');
  const bare = { ...payment, finacleTxnId: null, transactionId: null };
  // Each request takes the next list, so the payment comes with the first answer only and "MORE
  // DETAILS" has one receipt to open.
  const periods = [[bare], []];
  bank.answer('GET /api/payments/history', () => ({ body: periods.shift() }));
  await app.press('Menu', 'Pay Bill', 'Bill Payment History', 'MORE DETAILS');
  expect((await app.share('SHARE RECEIPT')).title).toBe('ZAV Mobile Bill Payment Receipt');
  // A missing reference that is put into a text as it is would read "null".
  expect(findTexts('null')).toHaveLength(0);
});
