/*
 * Tests how another customer's request for money ends up in the Quick Send form. Most tests go
 * through answerRequest, which stores one beneficiary, fills in the request and hands back the
 * resulting draft and the scene reached. From there they check the sum and currency, the reason
 * why nothing can be sent, or what the bank receives once the draft is submitted.
 */
import { connectBank } from '@tests/bank/connectBank';
import { openScenes } from '@tests/openScenes';
import { account, beneficiary } from '@tests/samples';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { requestedTransfer } from '@/shared/products/moneyRequests';
import { storeQuickSend } from '@/shared/storage/quickSendStore';
import type { Beneficiary } from '@/shared/types/transfers';
import { updateQuickSendBeneficiaries } from '@/state/actions/beneficiaries/quickSendCopy';
import { selectTransferSum } from '@/state/actions/transfers/transfer';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { selectDraft, selectRecipient, selectRecipientProblem } from './draft';
import { fillInRequest } from './fillInRequest';
import { submitQuickAction } from './submitQuickAction';

const bank = connectBank();
const { LOGIN, QUICK_SEND_AMOUNT: keypad, QUICK_SEND_RECIPIENTS: form } = sceneNames;

/**
 * The amount is text, as it comes with a request, and no currency is given. The account number is
 * what ties the request to a beneficiary.
 */
const requestFrom = ({ beneficiaryAccount }: Beneficiary, amount: string) =>
  requestedTransfer({
    senderAccountNumber: beneficiaryAccount,
    senderFirstName: '',
    senderLastName: '',
    amount,
    remark: 'Dinner',
  });

/**
 * `own` is the currency of the paying account and `requesters` that of the account to be paid
 * into. The keypad is not among the scenes opened, so finding it on top means that the request has
 * led there.
 */
async function answerRequest(amount: string, own: string, requesters: string) {
  const may = { ...beneficiary(7, 'May'), beneficiaryCurrency: requesters };
  await storeQuickSend('jane', account('500', own), [may]);
  const scenes = openScenes(LOGIN, form);
  const { dispatch, getState } = createAppStore();
  await dispatch(fillInRequest(requestFrom(may, amount)));
  scenes.detach();

  // Holds in every case, even where no sum could be filled in: the requester is chosen all the
  // same.
  expect(selectRecipient(getState())).toEqual(may);
  const draft = selectDraft(getState(), 'QUICK_SEND');
  return { dispatch, getState, draft, scene: scenes.names().at(-1) };
}

// All three texts stand for 1500.5, with or without a thousands comma or a final zero. In the
// first two the paying account has another currency, and still the requester's is the one sent and
// receipted.
test.each([
  ['1,500.50', 'USD', 'JMD'],
  ['1500.5', 'JMD', 'USD'],
  ['1500.50', 'EUR', 'EUR'],
])('a request for %s from %s is paid in the %s that were asked', async (amount, own, asked) => {
  bank.answer('POST /api/transfer/me-to-you', { body: { transferStatus: 'SUCCESS' } });
  const { dispatch, draft } = await answerRequest(amount, own, asked);
  const receipt = draft && (await dispatch(submitQuickAction(draft)));

  const sum = { amount: 1500.5, currency: asked };
  expect(bank.callsTo('/api/transfer/me-to-you')).toMatchObject([
    { body: { fromAccountNumber: '500', beneficiaryId: 7, ...sum } },
  ]);
  expect(receipt).toMatchObject(sum);
});

test('a requester is looked for again once the beneficiaries can be loaded', async () => {
  const may = beneficiary(7, 'May');
  await storeQuickSend('jane', { ...account('500'), crmId: '42' }, [beneficiary(1, 'Zoe')]);
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.SET_CRM_ID, payload: '42' });
  bank.answer('GET /api/transfers/beneficiaries/', { status: 500 });
  // This load fails on purpose. It leaves an error with the list, so fillInRequest asks whether to
  // try again instead of calling the requester unknown.
  await dispatch(updateQuickSendBeneficiaries());
  // Agreeing also makes the bank answer properly, so the second load brings May. One question in
  // all shows that the second pass found her without asking again.
  const ask = jest.spyOn(PopupModal, 'confirm').mockImplementationOnce(async () => {
    bank.answer('GET /api/transfers/beneficiaries/', { body: [may] });
    return true;
  });

  await dispatch(fillInRequest(requestFrom(may, '20')));
  expect(ask).toHaveBeenCalledTimes(1);
  expect(selectRecipient(getState())).toEqual(may);
});

test.each([
  ['USD', 'EUR', 'currencies must match'],
  ['JMD', '', 'currency is unknown'],
])(
  'nothing goes from %s to "%s", whatever the sum, and the form says why',
  async (own, asked, why) => {
    const { dispatch, getState, scene } = await answerRequest('20', own, asked);
    expect(scene).toBe(form);
    expect(getState().transfer.amount).toBe(0);

    // A sum entered by hand doesn't help, since the fault lies between the two accounts and not in
    // the amount.
    dispatch(selectTransferSum(5, own));
    expect(selectDraft(getState(), 'QUICK_SEND')).toBeUndefined();
    expect(selectRecipientProblem(getState(), 'QUICK_SEND')).toContain(why);
    // Asking for money is not held back by that fault, so the same state gives a complete draft
    // for a request.
    expect(selectDraft(getState(), 'QUICK_REQUEST')).toMatchObject({ amount: 5, currency: own });
  },
);

// 0.004 rounds to 0, and "some" gives no sum either. A draft needs an amount above 0, so there is
// none, and the customer is taken to where one can be entered.
test.each([
  ['for less than a cent', '0.004'],
  ['without a readable amount', 'some'],
])('a request %s leads to the keypad', async (_, amount) => {
  const { draft, scene } = await answerRequest(amount, 'JMD', 'JMD');
  expect(draft).toBeUndefined();
  expect(scene).toBe(keypad);
});
