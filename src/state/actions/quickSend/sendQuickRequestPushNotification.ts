import { PopupSnackbar } from '@/shared/overlays';
import type { QuickRequest } from '@/shared/types/transfers';
import type { Thunk } from '../../thunk';
import { askBank } from '../request';

/** Asks another customer for money, and answers whether the bank has passed that on. */
export const sendQuickRequestPushNotification =
  (request: QuickRequest): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askBank(api => api.sendQuickRequestPushNotification(request)));
    // The general server error would only stand behind this message.
    if (!outcome.ok && outcome.reason === 'failed') {
      PopupSnackbar.show('Request was not successful', PopupSnackbar.Duration.MEDIUM);
    }
    return outcome.ok;
  };
