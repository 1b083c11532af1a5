import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

/** One bill of a payment that is being prepared. */
export type PaymentDetail = {
  /** Its place in the list. */
  readonly index: number;
  readonly destinationAccount: BillPayee | null;
  readonly sourceAccount: Account | null;
  /** In the source's currency; null while the field is empty. */
  readonly amount: number | null;
};

const noPayment = {
  /** Why the bank refused the payment. */
  error: null as unknown,
  /** The account that the form was opened from. It pays every bill that names no other. */
  sourceAccount: null as Account | null,
  paymentDetails: [] as readonly PaymentDetail[],
};

const setDetails = (paymentDetails: readonly PaymentDetail[]) => ({
  paymentDetails: listOf(paymentDetails),
});

/** The bills that are being paid. */
export const billPayment = slice(noPayment, {
  [actionTypes.BILL_PAYMENT_SOURCE_ACCOUNT_SELECTED]: (sourceAccount: Account | null) => ({
    sourceAccount,
  }),
  [actionTypes.SET_BILL_PAYMENT_DETAIL]: setDetails,
  [actionTypes.SET_BILL_PAYMENT_DETAIL_AMOUNT]: setDetails,
  [actionTypes.SET_BILL_PAYMENT_DETAIL_DESTINATION_ACCOUNT]: setDetails,
  [actionTypes.SET_BILL_PAYMENT_DETAIL_SOURCE_ACCOUNT]: setDetails,
  [actionTypes.REMOVE_BILL_PAYMENT_DETAIL]: setDetails,
  [actionTypes.PAY_ANOTHER_BILL]: () => ({ paymentDetails: noPayment.paymentDetails }),
  [actionTypes.BILL_PAYMENT_CLEAR]: () => noPayment,

  [actionTypes.BILL_PAYMENT_SUCCESS]: () => ({ error: null }),
  [actionTypes.BILL_PAYMENT_FAILURE]: (error: unknown) => ({ error }),
  [actionTypes.CLEAR_BILL_PAYMENT_ERROR]: () => ({ error: null }),
});
