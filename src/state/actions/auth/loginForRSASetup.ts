import type { Credentials } from '../../../platform/credentialStore';
import { setUserId } from '../../../shared/analyticsUser';
import { getValueFromToken } from '../../../shared/appToken';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { isFetching } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import type { Outcome } from '../request';
import { clearRsaState } from './challenge';
import { handleLoginFailure } from './handleLoginFailure';
import { sendLogin } from './sendLogin';

/** Logs in somebody who has just signed up, and leads them nowhere: they get their token first. */
export const loginForRSASetup =
  (credentials: Credentials): Thunk<Promise<Outcome<undefined>>> =>
  async dispatch => {
    dispatch({ type: actionTypes.LOGIN_REQUEST });
    const outcome = await dispatch(sendLogin(credentials));
    if (!outcome.ok) {
      await dispatch(handleLoginFailure({ error: outcome.error, isBiometric: false }));
      return outcome;
    }

    dispatch(isFetching(false));
    dispatch({ type: actionTypes.LOGIN_SUCCESS });
    dispatch(clearRsaState());
    dispatch(toggleActiveModal(''));
    void getValueFromToken('crmId').then(setUserId, () => {});
    return outcome;
  };
