import type { AnswerOf } from '@/networkRequests/BankApi';
import { decoded } from '@/shared/texts/decoded';
import type { RecurringPayment } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { RecurringBillPayments } = actionTypes;
const { GetRecurringBillPayments } = RecurringBillPayments;

const none: readonly RecurringPayment[] = [];

/** The auto-payments. `state` says whether they were loaded. */
export const recurringBillPayments = slice(
  { state: '', isFetching: false, error: null as unknown, recurringPayments: none },
  {
    ...requestCases(GetRecurringBillPayments, (payments: AnswerOf<'getRecurringBillPayments'>) => ({
      // A series names its payee by nickname alone, so both must be spelled alike.
      recurringPayments: listOf(payments).map(({ trqd, ...series }) => ({
        ...series,
        trqd: { ...trqd, payeeNickname: decoded(trqd?.payeeNickname) },
      })),
    })),
    [GetRecurringBillPayments.FAILURE]: (error: unknown) => ({
      isFetching: false,
      error,
      recurringPayments: none,
    }),
    [RecurringBillPayments.REMOVE_RECURRING_BILL_PAYMENT]: (
      reqId: number,
      { state, recurringPayments },
    ) => ({
      state,
      recurringPayments: recurringPayments.filter(payment => payment.reqId !== reqId),
    }),
  },
);
