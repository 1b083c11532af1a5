import type { Credentials } from '@/platform/storage/credentialStore';
import { logEvent } from '@/shared/analytics/analytics';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { clearServerError } from '../global/global';
import { askBank, type Outcome } from '../request';
import { clearLoginError } from './auth';
import { handleLoginFailure } from './handleLoginFailure';

type Check = Credentials & {
  /** Quick Send is being switched on: its dialog tells the failure once more by itself. */
  readonly isSetup?: boolean;
  /** The session that the check opens is watched like any other. */
  readonly startsSessionTimer?: boolean;
};

/** Checks a username and password before Quick Send, without logging the customer in. */
export const quickSendLogin =
  ({
    username,
    password,
    isSetup = false,
    startsSessionTimer = false,
  }: Check): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    if (!isSetup) dispatch({ type: actionTypes.QUICK_SEND_LOGIN_REQUEST });
    const outcome = await dispatch(
      askBank(api => api.login({ username, password }, !startsSessionTimer), {
        loader: isSetup,
        sensitive: true,
      }),
    );

    if (outcome.ok) {
      if (!isSetup) dispatch({ type: actionTypes.QUICK_SEND_LOGIN_SUCCESS });
      logEvent('Quick_Send_Login_Success');
      return outcome;
    }

    await dispatch(handleLoginFailure(outcome));
    if (isSetup) {
      dispatch({ type: actionTypes.QUICK_SEND_SETUP_LOGIN_FAILURE });
      dispatch(clearLoginError());
      dispatch(clearServerError());
    } else {
      dispatch({ type: actionTypes.QUICK_SEND_LOGIN_FAILURE });
    }
    logEvent('Quick_Send_Login_Failure');
    return outcome;
  };
