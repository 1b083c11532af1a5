import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import { emptyBill, selectPaymentDetails } from '../../selectors/billPayment';
import type { PaymentDetail } from '../../slices/payments/billPayment';
import type { Thunk } from '../../thunk';

export const clearBillPayment = creator(actionTypes.BILL_PAYMENT_CLEAR);

/** Forgets the bills, but not the account that the form was opened from. */
export const payAnotherBill = creator(actionTypes.PAY_ANOTHER_BILL);

type Line = Omit<PaymentDetail, 'index'>;

const changeLines =
  (type: string, change: (lines: readonly PaymentDetail[]) => readonly Line[]): Thunk =>
  (dispatch, getState) => {
    const lines = change(selectPaymentDetails(getState()));
    dispatch({ type, payload: lines.map((line, index) => ({ ...line, index })) });
  };

const changeLine = (
  type: string,
  index: number,
  change: (line: PaymentDetail) => Partial<Line>,
): Thunk =>
  changeLines(type, lines =>
    lines.map(line => (line.index === index ? { ...line, ...change(line) } : line)),
  );

/** Begins a payment of this one bill, whatever was prepared before. */
export const startPaymentTo = (destinationAccount: BillPayee) =>
  changeLines(actionTypes.SET_BILL_PAYMENT_DETAIL, () => [{ ...emptyBill, destinationAccount }]);

export const addAnotherBill = () =>
  changeLines(actionTypes.SET_BILL_PAYMENT_DETAIL, lines => [...lines, emptyBill]);

export const removeBillPaymentDetail = (index: number) =>
  changeLines(actionTypes.REMOVE_BILL_PAYMENT_DETAIL, lines =>
    lines.filter(line => line.index !== index),
  );

export const setBillPaymentDetailAmount = (amount: number | null, index: number) =>
  changeLine(actionTypes.SET_BILL_PAYMENT_DETAIL_AMOUNT, index, () => ({ amount }));

export const setBillPaymentDetailDestinationAccount = (payee: BillPayee, index: number) =>
  changeLine(actionTypes.SET_BILL_PAYMENT_DETAIL_DESTINATION_ACCOUNT, index, () => ({
    destinationAccount: payee,
  }));

/** Empties the amount where this source has another currency, in which it would be another sum. */
export const setBillPaymentDetailSourceAccount = (sourceAccount: Account, index: number) =>
  changeLine(actionTypes.SET_BILL_PAYMENT_DETAIL_SOURCE_ACCOUNT, index, line => {
    const currency = line.sourceAccount?.currency ?? sourceAccount.currency;
    return { sourceAccount, ...(currency !== sourceAccount.currency && { amount: 0 }) };
  });
