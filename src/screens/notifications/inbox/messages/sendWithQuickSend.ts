import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { inboxTabs } from '@/shared/constants';
import { requestedTransfer } from '@/shared/products/moneyRequests';
import type { MoneyRequest } from '@/shared/types/notifications';
import { updateQuickSendBeneficiaries } from '@/state/actions/beneficiaries/quickSendCopy';
import { selectOwnsQuickSend } from '@/state/selectors/quickSend';
import type { Thunk } from '@/state/thunk';
import { setUpQuickSend } from '../../../quickSend/setUpQuickSend';

/** Whoever asks for money may have become a beneficiary since the list was last loaded. */
export const prepareQuickSend = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (selectOwnsQuickSend(getState())) await dispatch(updateQuickSendBeneficiaries());
};

/** Leads to Quick Send with the request filled in. Another customer's Quick Send counts as none. */
export const sendWithQuickSend =
  (request: MoneyRequest): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isReady = selectOwnsQuickSend(getState());
    logEvent(isReady ? 'Quick_Send_On_Notif_Card' : 'Quick_Send_Setup_Init_From_Notif_Page');
    if (isReady || (await dispatch(setUpQuickSend())) === 'enabled') {
      const isDraftTaken =
        getState().transfer.sourceAccount || router.has(sceneNames.QUICK_SEND_RECIPIENTS);
      if (isDraftTaken) giveUpTransfer();
      router.push(sceneNames.QUICK_SEND_RECIPIENTS, requestedTransfer(request));
    }
  };

/** A push message may have opened the inbox over a transfer or a money request: all share one draft. */
function giveUpTransfer() {
  router.popTo(sceneNames.ACCOUNT_LISTING);
  router.push(sceneNames.NOTIFICATIONS, { tab: inboxTabs.messages });
}
