import type { RecurringPayment } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { RecurringBillPayments } = actionTypes;
const { GetRecurringBillPayments } = RecurringBillPayments;

const notLoaded = {
  state: '',
  error: null as unknown,
  recurringPayments: [] as readonly RecurringPayment[],
};

/** The auto-payments. `state` says whether they were loaded. */
export const recurringBillPayments = slice(
  { isFetching: false, ...notLoaded },
  {
    ...requestCases(GetRecurringBillPayments, (payments: readonly RecurringPayment[]) => ({
      recurringPayments: listOf(payments),
    })),
    [GetRecurringBillPayments.FAILURE]: (error: unknown) => ({
      isFetching: false,
      error,
      recurringPayments: notLoaded.recurringPayments,
    }),
    [RecurringBillPayments.CLEAR_RECURRING_BILL_PAYMENTS]: () => notLoaded,
    [RecurringBillPayments.REMOVE_RECURRING_BILL_PAYMENT]: (
      reqId: number,
      { state, recurringPayments },
    ) => ({
      state,
      recurringPayments: recurringPayments.filter(payment => payment.reqId !== reqId),
    }),
  },
);
