/*
 * Sends the bank a notice about a refused card PIN and logs whether it got through. `request`
 * never rejects, so `tellPinFailure` can dispatch this without waiting or catching, and a failure
 * raises no server error for the customer.
 */
import { logEvent } from '@/shared/analytics/analytics';
import type { PinProblem } from '@/shared/types/signUp';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { request } from '../request';

const sendNotice = request(
  actionTypes.NotifyUser,
  (api, debitSubString: string, trn: string, problem: PinProblem) =>
    api.notifyUser(debitSubString, trn, problem),
);

/** Has the bank write to the customer whose card PIN it refused. */
export const notifyUser =
  (debitSubString: string, trn: string, problem: PinProblem): Thunk<Promise<void>> =>
  async dispatch => {
    const outcome = await dispatch(sendNotice(debitSubString, trn, problem));
    logEvent(`Notify_User_Pin_Verif_Issue_${outcome.ok ? 'Success' : 'Failed'}`);
  };
