/*
 * Pays bills through a real store and a mocked bank, and boils each run down to four things: the
 * outcome's status, what the customer was told, which scenes were opened and how many bills are
 * left in the form. The helper submit does this for a given answer of the bank, and the tables and
 * tests below vary that answer, the bills and the customer's reply to the dialog.
 */
import { openScenes } from '@tests/openScenes';
import { account, payee, visa } from '@tests/samples';
import { sceneNames } from '@/routing/sceneNames';
import { TimeoutError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { actionTypes } from '../../actionTypes';
import { createAppStore } from '../../store';
import { startPaymentTo } from './billPayment';
import { type Bill, submitBillPayment } from './submitBillPayment';

/**
 * The request for card details stays pending for good, so no late answer can change the state
 * while a test looks at it.
 */
const never = () => new Promise(() => {});
const mockBank = { submitPayment: jest.fn(), getCreditCardDetails: jest.fn(never) };
jest.mock('../openApi', () => ({ openApi: async () => mockBank }));

const light: Bill = { payee: payee(1, 'Light'), source: visa, amount: 50 };
const water: Bill = { payee: payee(2, 'Water'), source: account('500123456'), amount: 7.5 };

/**
 * Called without a status, this gives an empty list. Calling every on that would be true, so it is
 * the count that keeps it from passing as a failure: 0 results for 1 bill end as uncertain.
 */
const answers =
  (...statuses: string[]) =>
  async () =>
    statuses.map(status => ({ status }));
/**
 * The rejection is made when the bank is called, not when the table is built, where nobody would
 * handle it yet.
 */
const fails = (error: unknown) => () => Promise.reject(error);

/**
 * The last argument is the customer's reply to the dialog: true follows its button to the account
 * or the history, false stays.
 */
async function submit(bills: readonly Bill[], answer: () => Promise<unknown>, checks = false) {
  const scenes = openScenes('BillPayment');
  const bars = jest.spyOn(PopupSnackbar, 'show');
  const dialogs = jest.spyOn(PopupModal, 'confirm').mockResolvedValue(checks);
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.PrimeAccounts.SUCCESS, payload: [visa] });
  // This puts one line into the form, so that a count of 1 afterwards means the bills were kept,
  // and 0 that they were cleared.
  dispatch(startPaymentTo(light.payee));
  mockBank.submitPayment.mockReset().mockImplementation(answer);

  const { status } = await dispatch(submitBillPayment(bills));
  // Dialogs and the moves after them are dispatched without being awaited, so the submission
  // settles before they do. One timer turn lets their promises run before the state is read.
  await new Promise(resolve => setTimeout(resolve));
  const { global, billPayment, modal } = getState();
  // The dialog is told by its button, which differs between account and history. Whatever did not
  // happen is falsy and is filtered out, so the list holds just what reached the customer.
  const told = [
    ...bars.mock.calls.map(([text]) => text),
    ...dialogs.mock.calls.map(([dialog]) => typeof dialog === 'object' && dialog.yesButtonText),
    global.serverError && 'server error',
    billPayment.error && 'limit',
    modal.activeModal,
  ].filter(Boolean);
  return { status, told, opened: scenes.names().slice(1), left: billPayment.paymentDetails.length };
}

afterEach(() => jest.restoreAllMocks());

// biome-ignore format: a table
test.each([
  ['one of three is paid', answers('Failed', 'Success', 'Failed'), 'done', []],
  ['one is pending', answers('Odd', 'Pending'), 'done', []],
  ['it failed', answers('Failed'), 'refused', ['Your bill payment was not successful. Please try again.', 'server error']],
  ['all failed', answers('Failed', 'Failed'), 'refused', ['Your bill payments were all unsuccessful. Please try again.', 'server error']],
  ['an unknown status', answers('Failed', 'Odd'), 'uncertain', ['Check Account']],
  ['400 with a reason', fails({ status: 400, details: 'No.' }), 'refused', ['No. Please try again.']],
  ['400 without a word', fails({ status: 400 }), 'uncertain', ['Check Account']],
  ['a limit', fails({ status: '403', details: 'Forbidden.' }), 'refused', ['limit']],
  ['a limit without a word', fails({ status: 403 }), 'refused', ['limit']],
  ['500 by its own code', fails({ transferStatusCode: '500' }), 'uncertain', ['Check Account']],
  ['no results', answers(), 'uncertain', ['Check Account']],
  ['a denial', fails({ status: '403', rsaAAActionCode: 'DENY' }), 'stopped', ['RSADenial']],
  ['a denial by an unknown code', fails({ status: '403', rsaAAActionCode: 'LOCKED' }), 'stopped', ['RSADenial']],
  ['a time-out', fails(new TimeoutError(75_000)), 'uncertain', ['Check Account']],
])('a payment is sent once, and its outcome told: %s', async (_, answer, status, told) => {
  // The number of results may exceed the one bill sent. Failed, Success, Failed is done because
  // one success is enough, whereas Failed, Odd is uncertain because not every status is Failed.
  expect(await submit([light], answer)).toEqual({ status, told, opened: [], left: 1 });
  expect(mockBank.submitPayment).toHaveBeenCalledTimes(1);
});

test('after an unknown outcome the card that paid is opened, and the bills are forgotten', async () => {
  // The copied card is another object with the same key. Sources are compared by key, so both
  // bills count as paid from one card and the account is offered, not the history.
  const bills = [light, { ...water, source: { ...visa } }];
  expect(await submit(bills, fails({ status: 502 }), true)).toMatchObject({
    opened: [sceneNames.ACCOUNT_DETAILS],
    left: 0,
  });
  expect(mockBank.getCreditCardDetails).toHaveBeenCalledWith(visa.serialNumber);
});

// One result for two bills: a success makes it done, yet 1 is less than 2, so the customer is
// still asked to check, and Water is named because the result names Light. A failure can't count
// as a refusal, since the second bill may have been paid.
test.each([
  [['Success'], 'done', "We don't know what became of Water."],
  [['Failed'], 'uncertain', ''],
])('of two bills, %j is no word on the second', async (statuses, status, told) => {
  const answer = async () => statuses.map(one => ({ status: one, payeeNickname: 'Light' }));
  expect(await submit([light, water], answer)).toMatchObject({ status, told: ['Check History'] });
  expect(PopupModal.confirm).toHaveBeenCalledWith(
    expect.objectContaining({ body: expect.stringContaining(told) }),
  );
});

// A card and a bank account have different keys, so there is no common source and no single
// account to open.
test('bills from several sources are looked for in the history', async () => {
  expect(await submit([light, water], fails({ status: 502 }), true)).toMatchObject({
    told: ['Check History'],
    opened: [sceneNames.BILL_PAYMENT_HISTORY],
  });
});
