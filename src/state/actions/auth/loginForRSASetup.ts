import type { Credentials } from '@/platform/storage/credentialStore';
import { setUserId } from '@/shared/session/analyticsUser';
import { getValueFromToken } from '@/shared/session/appToken';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';
import { askBank, type Outcome } from '../request';
import { handleLoginFailure } from './handleLoginFailure';

/** Logs in somebody who has just signed up, and leads them nowhere: they get their token first. */
export const loginForRSASetup =
  (credentials: Credentials): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    dispatch({ type: actionTypes.LOGIN_REQUEST });
    const outcome = await dispatch(
      askBank(api => api.login(credentials), { loader: true, sensitive: true }),
    );
    if (!outcome.ok) {
      dispatch(handleLoginFailure(outcome, credentials));
      return outcome;
    }

    dispatch({ type: actionTypes.LOGIN_SUCCESS });
    dispatch(toggleActiveModal(''));
    void getValueFromToken('crmId').then(setUserId, () => {});
    return outcome;
  };
