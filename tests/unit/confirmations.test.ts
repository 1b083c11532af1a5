/*
 * Guards the rule that no order reaches the bank before the customer's yes. Each flow is a thunk
 * dispatched on a new store, with `PopupModal.ask` played and the bank's recorded calls as the
 * evidence. The second test moves the bank's clock while a question is open.
 */
import { autoPayments } from '@/mock/payments/autoPayments';
import { reviewSeries } from '@/screens/bills/autoPayments/form/reviewSeries';
import { noValues } from '@/screens/bills/autoPayments/form/SeriesValues';
import { deleteRecurringPayment } from '@/screens/bills/autoPayments/seriesActions';
import { payBills } from '@/screens/bills/payBills';
import { onDeletePayee, onUpdatePayee } from '@/screens/bills/payees/managing/changePayee';
import { onDeleteBeneficiary } from '@/screens/transfers/beneficiaries/changeBeneficiary';
import { chooseDestination, chooseSource } from '@/screens/transfers/choosing/choices';
import { confirmTransfer } from '@/screens/transfers/details/confirmTransfer';
import { setBankClock } from '@/shared/dates/bankTime';
import { PopupModal } from '@/shared/overlays';
import { createAppStore } from '@/state/store';
import type { Thunk } from '@/state/thunk';
import { connectBank } from '../bank/connectBank';
import { beneficiary, featuresOn, payee, savings } from '../samples';

const bank = connectBank();
// The list of running auto-payments is read as empty wherever a flow asks for it.
bank.answer('GET /api/payments/recurring/active', { body: [] });

const may = beneficiary(7, 'Aunt May');
const light = payee(3, 'Light');

const transfer: Thunk<Promise<void>> = dispatch => {
  dispatch(chooseSource(savings));
  dispatch(chooseDestination(may));
  return dispatch(confirmTransfer());
};

/**
 * Without a sample series nothing would be sent, and the row would fail at its last check. The
 * `reqId` of 9 is what ends the expected path.
 */
const endSeries: Thunk<Promise<void>> = async dispatch => {
  const [running] = autoPayments();
  if (running) await dispatch(deleteRecurringPayment({ ...running, reqId: 9 }));
};

const bill = payBills({
  bills: [{ payee: light, source: savings, amount: 5 }],
  // Puts the payment day into the question, which is the part that midnight makes stale.
  describe: day => [[day]],
});

const series = reviewSeries({ ...noValues, frequency: 'Weekly' }, light, savings);

/**
 * Reads are left out, because a flow may load lists without ordering anything. The expected lists
 * start from nothing in each row, so the calls must not carry over between tests.
 */
const orders = () =>
  bank.calls
    .filter(({ method }) => method !== 'GET')
    .map(({ method, path }) => `${method} ${path}`);

// biome-ignore format: a table
test.each<[string, Thunk<Promise<unknown>>, string]>([
  ['a transfer', transfer, 'POST /api/transfer/me-to-you'],
  ['a bill', bill, 'POST /api/payment'],
  ['a new auto-payment', series, 'POST /api/payments/recurring'],
  ['the end of an auto-payment', endSeries, 'DELETE /api/payments/recurring/cancel/9'],
  ['a change of a payee', onUpdatePayee({ ...light, merchantId: light.bnfId }), 'PUT /api/payments/payees'],
  ['the deletion of a payee', onDeletePayee(light), 'DELETE /api/payments/payees'],
  ['the deletion of a beneficiary', onDeleteBeneficiary(may), 'DELETE /api/transfers/beneficiaries/7'],
])('%s goes to the bank only when the customer says yes', async (_, flow, call) => {
  const { dispatch } = createAppStore();
  dispatch(featuresOn('deleteBeneficiaries'));
  // A plain no and a question closed without an answer must both stop the flow.
  for (const answer of ['no', 'none'] as const) {
    jest.spyOn(PopupModal, 'ask').mockResolvedValue(answer);
    await dispatch(flow);
  }
  expect(orders()).toEqual([]);

  // The spy is still the one from the loop, with "none" as its standing answer. Just the first
  // question gets a yes, so a flow that asked again before sending would send nothing and fail.
  jest.spyOn(PopupModal, 'ask').mockResolvedValueOnce('yes');
  await dispatch(flow);
  expect(orders()).toEqual([call]);
});

test.each([
  ['a transfer', transfer],
  ['a bill', bill],
  ['a new auto-payment', series],
])('%s is asked about again when midnight has passed over the question', async (_, flow) => {
  setBankClock('2026-03-06 23:59:00');
  // Moves the clock before it answers, so the yes at 00:01 belongs to a question about the day
  // before.
  const answerLate = async () => {
    setBankClock('2026-03-07 00:01:00');
    return 'yes' as const;
  };
  // Clears the calls and answers that an earlier row may have left on the spy.
  const ask = jest.spyOn(PopupModal, 'ask').mockReset();
  ask.mockImplementationOnce(answerLate).mockResolvedValue('no');
  await createAppStore().dispatch(flow);

  // The late yes leads to a second question, which gets a no, so nothing may be sent.
  expect(ask).toHaveBeenCalledTimes(2);
  expect(orders()).toEqual([]);
});
