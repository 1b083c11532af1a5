import { isEmptyError, statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { QuickRequest } from '@/shared/types/transfers';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { askBank } from '../request';

const serverFaults: readonly string[] = ['400', '404', '409', '500', '502'];

/** Asks another customer for money, and answers whether the bank has passed that on. */
export const sendQuickRequestPushNotification =
  (request: QuickRequest): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askBank(api => api.sendQuickRequestPushNotification(request)));
    if (outcome.ok || outcome.reason !== 'failed') return outcome.ok;

    const { error } = outcome;
    if (isEmptyError(error) || serverFaults.includes(statusOf(error))) dispatch(serverError());
    PopupSnackbar.show('Request was not successful', PopupSnackbar.Duration.MEDIUM);
    return false;
  };
