import { filterOutTopUpRecipients } from '@/shared/products/payees';
import type { BillPayee } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const recipientsAmong = (payees: readonly BillPayee[]) => ({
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
    // The payees are loaded after every change to one, so a top-up under way follows it.
    [actionTypes.GET_BILL_PAYEES_SUCCESS]: recipientsAmong,
    [actionTypes.CLEAR_MOBILE_TOP_UP_RECIPIENTS_ERROR]: () => ({ error: null }),
  },
);
