import type { AnswerOf } from '@/networkRequests/BankApi';
import { decoded } from '@/shared/texts/decoded';
import type { RecurringPayment } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { RecurringBillPayments } = actionTypes;
const { EditRecurringBillPayment, GetRecurringBillPayments } = RecurringBillPayments;

const none: readonly RecurringPayment[] = [];

/** The auto-payments. */
export const recurringBillPayments = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** An order whose outcome is unknown may have changed them, and the bank hasn't told of them since. */
    isInDoubt: false,
    recurringPayments: none,
  },
  {
    ...requestCases(GetRecurringBillPayments, (payments: AnswerOf<'getRecurringBillPayments'>) => ({
      isInDoubt: false,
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
    [RecurringBillPayments.CLEAR_RECURRING_BILL_PAYMENTS]: () => ({
      error: null,
      isInDoubt: true,
      recurringPayments: none,
    }),
    [EditRecurringBillPayment.SUCCESS]: (changed: RecurringPayment, { recurringPayments }) => ({
      recurringPayments: recurringPayments.map(it => (it.reqId === changed.reqId ? changed : it)),
    }),
    [RecurringBillPayments.REMOVE_RECURRING_BILL_PAYMENT]: (
      reqId: number,
      { recurringPayments },
    ) => ({
      recurringPayments: recurringPayments.filter(payment => payment.reqId !== reqId),
    }),
  },
);
