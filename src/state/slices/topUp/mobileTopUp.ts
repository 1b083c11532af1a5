import type { Account } from '@/shared/types/accounts';
import type { BillPayee, CreditOption } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const noTopUp = {
  sourceAccount: null as Account | null,
  recipientAccount: null as BillPayee | null,
  creditAmount: null as CreditOption | null,
};

/** What the customer has chosen for a top-up, as it was at the moment of choosing. */
export const mobileTopUp = slice(noTopUp, {
  [actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT]: (sourceAccount: Account) => ({ sourceAccount }),
  [actionTypes.SET_MOBILE_TOP_UP_RECIPIENT_ACCOUNT]: (recipientAccount: BillPayee) => ({
    recipientAccount,
  }),
  [actionTypes.SET_MOBILE_TOP_UP_AMOUNT]: (creditAmount: CreditOption | null) => ({ creditAmount }),
  [actionTypes.CLEAR_MOBILE_TOP_UP]: () => noTopUp,
});
