import type { PastPayment } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { BillPaymentHistory } = actionTypes;

const noHistory = {
  error: null as unknown,
  billPaymentTransactions: [] as readonly PastPayment[],
};

export const billPaymentHistory = slice(
  { isFetching: false, ...noHistory },
  {
    ...requestCases(BillPaymentHistory, (payments: readonly PastPayment[]) => ({
      billPaymentTransactions: listOf(payments),
    })),
    [BillPaymentHistory.FAILURE]: (error: unknown) => ({
      ...noHistory,
      isFetching: false,
      error,
    }),
    [BillPaymentHistory.CLEAR]: () => noHistory,
    [BillPaymentHistory.CLEAR_ERROR]: () => ({ error: null }),
  },
);
