import type { SceneAction } from '@/navigation/Scene';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { transactionTypes } from '@/shared/constants';
import type { DialogName } from '@/shared/dialogNames';
import { clearAccountDetails } from '@/state/actions/accounts/accountDetails';
import {
  getAccounts,
  getFinacleAccounts,
  getPrimeAccounts,
} from '@/state/actions/accounts/getAccounts';
import { forgetDrafts } from '@/state/actions/forgetEarlierFlows';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { clearLiveChatStates } from '@/state/actions/liveChat/liveChat';
import { clearPushNotification } from '@/state/actions/notifications/pushNotification';
import { clearBillPayment } from '@/state/actions/payments/billPayment';
import { cancelTransfer } from '@/state/actions/transfers/transfer';
import { actionTypes } from '@/state/actionTypes';
import type { AppState } from '@/state/rootReducer';

/** Asks by a dialog of the catalogue, and reports the press where it is followed. */
export const ask =
  (dialog: DialogName, event?: string): SceneAction =>
  ({ dispatch }) => {
    if (event) logEvent(event);
    dispatch(toggleActiveModal(dialog));
  };

export const goBack: SceneAction = ({ router }) => router.pop();

/** Quick Send shows an account without the home below it. */
export const goHome: SceneAction = ({ router }) =>
  router.popTo(sceneNames.ACCOUNT_LISTING, sceneNames.LOGIN);

export const leaveAccountDetails: SceneAction = tools => {
  goHome(tools);
  tools.dispatch(clearAccountDetails());
  tools.dispatch({ type: actionTypes.ManageDebitCard.CLEAR_STATUS });
  tools.dispatch(getFinacleAccounts.renew());
  tools.dispatch(getPrimeAccounts.renew());
};

/** Back to the account selector where it lies right below; from anywhere else it asks first. */
export const leaveTransaction: SceneAction = tools => {
  if (tools.router.getPreviousRoute() === sceneNames.ACCOUNT_SELECTOR) tools.router.pop();
  else ask('CancelTransactionModal')(tools);
};

/** Home from a receipt or the survey's end. What they were about is of no use to the next transaction. */
export const returnHome: SceneAction = tools => {
  goHome(tools);
  tools.dispatch(getAccounts());
  tools.dispatch(clearAccountDetails());
  tools.dispatch(forgetDrafts());
};

export const finishTransaction: SceneAction = tools => {
  returnHome(tools);
  logEvent('BACK_TO_ACCOUNTS');
};

export const leaveCreditCardBill: SceneAction = tools => {
  tools.router.pop();
  tools.dispatch(clearBillPayment());
};

export const leaveQuickSend: SceneAction = tools => {
  tools.dispatch(cancelTransfer());
  tools.router.pop();
};

/** Opened from the login or a notification, Quick Send ends here; else its amount stays. */
export const leaveQuickSendRecipients: SceneAction = tools => {
  const previous = tools.router.getPreviousRoute();
  const isStart = previous === sceneNames.LOGIN || previous === sceneNames.NOTIFICATIONS;
  if (isStart) leaveQuickSend(tools);
  else tools.router.pop();
};

export const leaveNotifications: SceneAction = tools => {
  tools.router.pop();
  if (tools.getState().notifications.pushNotificationOpened) {
    tools.dispatch(clearPushNotification());
  }
};

export const leaveLiveChat: SceneAction = tools => {
  if (tools.getState().liveChat.connectionStatus === 'CONNECTION_SUCCESSFUL') {
    ask('EndLiveChat')(tools);
    return;
  }
  tools.router.pop();
  tools.dispatch(clearLiveChatStates());
};

export const leaveEditedBeneficiary: SceneAction = tools => {
  if (tools.getState().global.isBeneficiaryFormChanged) ask('CancelEditBeneficiary')(tools);
  else tools.router.pop();
};

/** Some scenes serve three kinds of transaction, and are titled by the one under way. */
export const titleFor =
  (billPayment: string, topUp: string, transfer: string) =>
  ({ global }: AppState) =>
    ({
      [transactionTypes.billPayment]: billPayment,
      [transactionTypes.mobileTopUp]: topUp,
      [transactionTypes.transfer]: transfer,
    })[global.transactionType] ?? '';
