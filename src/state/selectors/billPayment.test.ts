import { account, payee, visa } from '@tests/samples';
import type { BillPayee } from '@/shared/types/payments';
import {
  addAnotherBill,
  setBillPaymentDetailAmount,
  setBillPaymentDetailDestinationAccount,
  setBillPaymentDetailSourceAccount,
} from '../actions/payments/billPayment';
import { actionTypes, requestTypes } from '../actionTypes';
import { createAppStore } from '../store';
import { selectPaymentDetails } from './billPayment';

test("a bill is paid from its own source or else the form's, as the bank last told of it", () => {
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.BILL_PAYMENT_SOURCE_ACCOUNT_SELECTED, payload: account('1') });
  dispatch(addAnotherBill());
  dispatch(setBillPaymentDetailSourceAccount(visa, 1));

  const drained = { ...account('1'), availableBalance: '5.00' };
  dispatch({ type: actionTypes.FinacleAccounts.SUCCESS, payload: [account('2'), drained] });
  expect(selectPaymentDetails(getState()).map(bill => bill.sourceAccount)).toEqual([drained, visa]);
});

test('a bill loses a payee that was deleted elsewhere, and keeps one that shared its id', () => {
  const { dispatch, getState } = createAppStore();
  const showPayees = (...payload: readonly BillPayee[]) =>
    dispatch({ type: requestTypes('GET_BILL_PAYEES').SUCCESS, payload });
  const [light, gold, visa] = [payee(1, 'Light'), payee(7, 'Gold'), payee(7, 'Visa')];
  showPayees(light, gold, visa);
  for (const [index, chosen] of [light, gold, visa].entries()) {
    if (index > 0) dispatch(addAnotherBill());
    dispatch(setBillPaymentDetailDestinationAccount(chosen, index));
  }

  showPayees(visa);
  const paid = selectPaymentDetails(getState()).map(bill => bill.destinationAccount);
  expect(paid).toEqual([null, null, visa]);
});

test.each([
  [undefined, 'USD', 500],
  ['JMD', 'JMD', 500],
  ['JMD', 'USD', 0],
])('500.00 typed with a source in %s is, with one in %s, %d', (before, after, amount) => {
  const { dispatch, getState } = createAppStore();
  if (before) dispatch(setBillPaymentDetailSourceAccount(account('1', before), 0));
  dispatch(setBillPaymentDetailAmount(500, 0));
  dispatch(setBillPaymentDetailSourceAccount(account('2', after), 0));
  expect(selectPaymentDetails(getState())[0]?.amount).toBe(amount);
});
