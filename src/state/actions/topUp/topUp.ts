import { logEvent } from '@/shared/analytics/analytics';
import { formEvents } from '@/shared/events/formEvents';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, CreditOption } from '@/shared/types/payments';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

export const setMobileTopUpSourceAccount = creator<Account>(
  actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT,
);
export const setMobileTopUpRecipientAccount = creator<BillPayee>(
  actionTypes.SET_MOBILE_TOP_UP_RECIPIENT_ACCOUNT,
);
export const setMobileTopUpAmount = creator<CreditOption | null>(
  actionTypes.SET_MOBILE_TOP_UP_AMOUNT,
);
export const clearMobileTopUp = creator(actionTypes.CLEAR_MOBILE_TOP_UP);
export const clearAddMobileTopUpRecipient = creator(actionTypes.CLEAR_ADD_MOBILE_TOP_UP_RECIPIENT);

/** Says how far the customer had come; log it before the top-up is cleared. */
export const logCancelMobileTopUpEvent = (): Thunk => (_, getState) => {
  const { creditAmount, recipientAccount, sourceAccount } = getState().mobileTopUp;
  logEvent('Top_Up_Cancld', {
    amount: creditAmount !== null,
    recipientAccount: recipientAccount !== null,
    sourceAccount: sourceAccount !== null,
  });
};

/** As above, for the form that adds a recipient: its own scene's, or the top-up's. */
export const logCancelAddMobileTopUpRecipientEvent =
  (fromTopUpPage = false): Thunk =>
  (_, getState) => {
    const isFilled = (field: string) => formEvents.textOf('addMobileTopUpRecipient', field) !== '';
    logEvent(`Add_Top_Up_Recipient_Cancld_${fromTopUpPage ? 'Top_Up_Page' : 'Add_Page'}`, {
      serviceProvider: getState().addMobileTopUpRecipient.serviceProvider ?? undefined,
      nickname: isFilled('nickname'),
      mobileNumber: isFilled('mobileNumber'),
    });
  };
