import { account, visa } from '@tests/samples';
import { addAnotherBill, setBillPaymentDetailSourceAccount } from '../actions/payments/billPayment';
import { actionTypes } from '../actionTypes';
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
