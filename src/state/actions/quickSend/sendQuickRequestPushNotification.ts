import { statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { QuickRequest } from '@/shared/types/transfers';
import type { Thunk } from '../../thunk';
import { askBank } from '../request';

const refusal = 'Request was not successful';
const uncertainty =
  'Your request may have been sent. Please ask whether it has arrived before you send it again.';

/** Asks another customer for money, and answers whether the bank has passed that on. */
export const sendQuickRequestPushNotification =
  (request: QuickRequest): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askBank(api => api.sendQuickRequestPushNotification(request)));
    // The general server error would only stand behind this message.
    if (!outcome.ok && outcome.reason === 'failed') {
      // Only a refusal is certain: after anything else the other customer may have been asked.
      const isRefused = statusOf(outcome.error).startsWith('4');
      PopupSnackbar.refuse(isRefused ? refusal : uncertainty);
    }
    return outcome.ok;
  };
