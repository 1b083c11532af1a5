/*
 * Sends a top-up paid by card through a real store against a mocked bank, and checks what the
 * customer and the reports get for different answers. The first table covers accepted top-ups,
 * with the request and the receipt. The second covers refusals and uncertain outcomes, which must
 * give no receipt, one message and no second request. The last test goes from an uncertain answer
 * to the details of the card that paid.
 */
import { openScenes } from '@tests/openScenes';
import { recipient, visa } from '@tests/samples';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { TimeoutError } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import type { TopUp } from '@/shared/types/payments';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { sendTopUp } from './sendTopUp';

/**
 * Jest moves jest.mock above the other code and lets its factory use outer variables whose names
 * start with 'mock'. The factory reads this one only when openApi is called, by which time it has
 * its value.
 */
const mockBank = { submitMobileTopUp: jest.fn(), getCreditCardDetails: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));
jest.mock('@/shared/analytics/analytics');

/**
 * A card in USD keeps the currencies apart: the receipt's cost is in USD, while the request says
 * JMD.
 */
const card = { ...visa, serialNumber: '77', cardNumber: '411111******1234', currency: 'USD' };
/**
 * The listId of 100.25 is the credit to be delivered and the maxAmount of 125 is its price. As
 * they differ, swapping them would fail the checks of the request.
 */
const topUp: TopUp = {
  source: card,
  recipient: recipient(9, 'MUM'),
  credit: { listId: '100.25', maxAmount: 125 },
};

/**
 * The bank answers with a list, so without results this gives an empty one, which counts as
 * uncertain.
 */
const answers =
  (...results: object[]) =>
  async () =>
    results;
/**
 * Creates the rejection only when called, so no rejected promise lies unhandled while the table is
 * being built.
 */
const fails = (error: unknown) => () => Promise.reject(error);
const failure = 'Your top-up was not successful. Please try again.';
const uncertainty = 'Sorry, An Error Has Occured';
const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

/**
 * Starts from a fresh store unless the test passes one that it has filled beforehand.
 */
function send(answer: () => Promise<unknown>, store = createAppStore()) {
  mockBank.submitMobileTopUp.mockImplementation(answer);
  return store.dispatch(sendTopUp(topUp));
}

afterEach(() => {
  // Puts the spied popup methods back, so the next row starts with new spies that have no calls.
  jest.restoreAllMocks();
});

test.each(['Success', 'Pending'])('"%s" has a receipt of what was sent', async status => {
  // The bank charges 1.25 USD where the order says 125. The receipt must therefore take its cost
  // from this answer, but its amount of 100.25 from the order.
  const paid = { status, txnCode: '000', amount: 1.25, currency: 'USD', finacleTxnId: 'JM1' };

  expect(await send(answers(paid))).toMatchObject({
    status,
    amount: 100.25,
    cost: 1.25,
    currency: 'USD',
    source: { accountNumber: card.cardNumber },
    destination: { accountName: 'Mum', accountNumber: '8765550101', serviceProvider: 'Flow' },
    transactionId: 'JM1',
  });
  expect(mockBank.submitMobileTopUp).toHaveBeenCalledWith([
    {
      accountNumber: card.cardNumber,
      serno: '77',
      amount: 125,
      payeeId: 9,
      payeeNickname: 'MUM',
      txnCurrency: 'JMD',
      listValues: [{ fieldId: 'FTOP_CREDIT_AMT_MFM', fieldValue: '100.25' }],
    },
  ]);
  expect(events()).toEqual(
    [
      'To_Flow_Recipient',
      'From__Credit_Card',
      'From_USD_Account',
      'Total',
      'Amount_100.25_To_Flow',
    ].map(event => `Top_Up_${status}_${event}`),
  );
});

// biome-ignore format: a table
test.each([
  ['a number unknown to the carrier', answers({ status: 'Success', txnCode: '120', errorMsg: 'TELEPHONE Number is not registered to Flow' }), 'Invalid Phone Number'],
  ['a reversal', answers({ status: 'Pending', txnCode: '120', errorMsg: null }), 'Payment Reversal'],
  ['"Failed"', answers({ status: 'Failed', txnCode: '120' }), failure],
  ['400 with a reason', fails({ status: 400, details: 'No.' }), failure],
  ['401', fails({ status: 401 }), failure],
  ['403', fails({ status: '403' }), failure],
  ['409 without a word, as for a top-up that stands', fails({ status: 409 }), uncertainty],
  ['500', fails({ status: '500' }), uncertainty],
  ['a challenge', fails({ status: 401, rsaAAActionCode: 'CHALLENGE' }), failure],
  ['a denial', fails({ status: '403', rsaAAActionCode: 'DENY' }), failure],
  ['an unknown status', answers({ status: 'Queued' }), uncertainty],
  ['an empty list', answers(), uncertainty],
  ['502', fails({ status: 502 }), uncertainty],
  ['504', fails({ status: '504 GATEWAY_TIMEOUT' }), uncertainty],
  ['a gateway’s time-out', fails({ message: 'Request timed out' }), uncertainty],
  ['our own time-out', fails(new TimeoutError(75_000)), uncertainty],
])('no receipt and no second try, but a word, after %s', async (_, answer, told) => {
  const doors = [jest.spyOn(PopupSnackbar, 'show'), jest.spyOn(PopupModal, 'show'), jest.spyOn(PopupModal, 'ask')];

  expect(await send(answer)).toBeUndefined();
  expect(mockBank.submitMobileTopUp).toHaveBeenCalledTimes(1);
  // Collects the messages of all three popups in one list, so the check below fails when the
  // customer is told nothing and also when two popups speak.
  const messages = doors.flatMap(door => door.mock.calls.map(([message]) => message));
  expect(messages.map(message => typeof message === 'string' ? message : message.header)).toEqual([told]);
  expect(events()).toContain('Top_Up_Failure_From_Credit_Card');
});

test('"Check Account" opens the card that paid, also beside one with the same masked number', async () => {
  const scenes = openScenes('MOBILE_TOP_UP');
  const store = createAppStore();
  store.dispatch({
    type: actionTypes.PrimeAccounts.SUCCESS,
    payload: [{ ...card, serialNumber: '76' }, card],
  });
  store.dispatch({ type: actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT, payload: card });
  // Stands for the customer's press on 'Check Account'.
  jest.spyOn(PopupModal, 'confirm').mockResolvedValue(true);

  await send(answers(), store);
  // A timer's callback runs after the promise callbacks that are already queued, which gives the
  // steps that send does not wait for time to finish.
  await new Promise(resolve => setTimeout(resolve));
  expect(scenes.names().at(-1)).toBe(sceneNames.ACCOUNT_DETAILS);
  // The other card, with serial number 76, comes first in the store, so a search by the masked
  // number would have found the wrong one.
  expect(mockBank.getCreditCardDetails.mock.calls).toEqual([['77']]);
  expect(store.getState().mobileTopUp.sourceAccount).toBeNull();
});
