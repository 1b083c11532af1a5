import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { requestedTransfer } from '@/shared/products/moneyRequests';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import type { MoneyRequest } from '@/shared/types/notifications';
import { getBeneficiaryDetails } from '@/state/actions/transfers/beneficiaries';
import type { Thunk } from '@/state/thunk';

const isQuickSendEnabled = async () => (await getDataFromAsyncStorage('quickSendEnabled')) === true;

/** Whoever asks for money may have become a beneficiary since the list was last loaded. */
export const prepareQuickSend = (): Thunk<Promise<void>> => async dispatch => {
  if (await isQuickSendEnabled()) await dispatch(getBeneficiaryDetails());
};

/** Leads to Quick Send with the request filled in. */
export const sendWithQuickSend =
  (request: MoneyRequest): Thunk<Promise<void>> =>
  async () => {
    if (!(await isQuickSendEnabled())) {
      logEvent('Quick_Send_Setup_Init_From_Notif_Page');
      return;
    }
    router.push(sceneNames.QUICK_SEND_RECIPIENTS, requestedTransfer(request));
    logEvent('Quick_Send_On_Notif_Card');
  };
