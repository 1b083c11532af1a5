import type { BillPayee } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** The phones that the customer tops up. */
export const mobileTopUpRecipients = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** Null until the first answer. */
    recipients: null as readonly BillPayee[] | null,
  },
  {
    ...requestCases(actionTypes.GetMobileTopUpRecipients, (recipients: readonly BillPayee[]) => ({
      recipients: listOf(recipients),
    })),
    [actionTypes.CLEAR_MOBILE_TOP_UP_RECIPIENTS_ERROR]: () => ({ error: null }),
  },
);
