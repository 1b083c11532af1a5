import type { Account } from '@/shared/types/accounts';
import type { BillPayee, PaymentResult } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const noTopUp = {
  error: null as unknown,
  /** The price of the chosen credit. */
  amount: 0,
  paymentSummary: null as PaymentResult | null,
  recipientAccount: null as BillPayee | null,
  sourceAccount: null as Account | null,
};

/** The top-up that is being made, and how the last one went. */
export const mobileTopUp = slice(
  { state: '', isFetching: false, ...noTopUp },
  {
    ...requestCases(actionTypes.MobileTopUp, (paymentSummary: PaymentResult) => ({
      paymentSummary,
    })),
    [actionTypes.SET_MOBILE_TOP_UP_AMOUNT]: (amount: number) => ({ amount }),
    [actionTypes.SET_MOBILE_TOP_UP_RECIPIENT_ACCOUNT]: (recipientAccount: BillPayee | null) => ({
      recipientAccount,
    }),
    [actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT]: (sourceAccount: Account | null) => ({
      sourceAccount,
    }),
    [actionTypes.CLEAR_MOBILE_TOP_UP_AMOUNT]: () => ({ amount: 0 }),
    [actionTypes.CLEAR_MOBILE_TOP_UP_ERROR]: () => ({ error: null }),
    [actionTypes.CLEAR_MOBILE_TOP_UP]: () => noTopUp,
  },
);
