import type { AnswerOf } from '@/networkRequests/BankApi';
import { filterOutTopUpRecipients } from '@/shared/products/payees';
import type { BillPayee, BillPayeeChanges } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const recipientsAmong = (payees: AnswerOf<'getBillPayees'>) => ({
  error: null,
  recipients: filterOutTopUpRecipients(listOf(payees)),
});

const changed = (recipient: BillPayee, changes: BillPayeeChanges): BillPayee => ({
  ...recipient,
  merchantFieldMappings: recipient.merchantFieldMappings.map(stored => ({
    ...stored,
    merchantFieldValue:
      changes.merchantFieldMappings.find(field => field.merchantFieldId === stored.merchantFieldId)
        ?.merchantFieldValue ?? stored.merchantFieldValue,
  })),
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
      recipients:
        recipients?.map(it => (it.payeeId === changes.payeeId ? changed(it, changes) : it)) ?? null,
    }),
    [actionTypes.Payees.Delete.SUCCESS]: (payeeId: number, { recipients }) => ({
      recipients: recipients?.filter(it => it.payeeId !== payeeId) ?? null,
    }),
    [actionTypes.CLEAR_MOBILE_TOP_UP_RECIPIENTS_ERROR]: () => ({ error: null }),
  },
);
