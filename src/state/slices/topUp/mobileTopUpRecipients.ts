import type { AnswerOf } from '@/networkRequests/BankApi';
import { afterChange, filterOutTopUpRecipients } from '@/shared/products/payees';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const recipientsAmong = (payees: AnswerOf<'getBillPayees'>) => ({
  error: null,
  recipients: filterOutTopUpRecipients(listOf(payees)),
});

/** The phones that the customer tops up. */
export const mobileTopUpRecipients = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** Null until the first answer. */
    recipients: null as readonly BillPayee[] | null,
  },
  {
    ...requestCases(actionTypes.GetMobileTopUpRecipients, recipientsAmong),
    // A top-up under way follows every change, also where the payees can't be loaded after it.
    [actionTypes.GET_BILL_PAYEES_SUCCESS]: recipientsAmong,
    [actionTypes.Payees.UPDATE.SUCCESS]: (changes: BillPayeeChanges, { recipients }) => ({
      recipients: recipients && afterChange(recipients, changes),
    }),
    [actionTypes.Payees.Delete.SUCCESS]: (payeeId: number, { recipients }) => ({
      recipients: recipients?.filter(it => it.payeeId !== payeeId) ?? null,
    }),
    [actionTypes.CLEAR_MOBILE_TOP_UP_RECIPIENTS_ERROR]: () => ({ error: null }),
  },
);
