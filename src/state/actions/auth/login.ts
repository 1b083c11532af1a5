import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials as credentialStore } from '@/platform/storage/secureStorage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { readSessionClaims } from '@/shared/session/appToken';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { clearServerError, serverError } from '../global/global';
import { behindLoader } from '../global/loader';
import { toggleActiveModal } from '../global/modal';
import { askBank, cancelled, type Outcome } from '../request';
import { watchSession } from '../watchSession';
import { isSensorAnothers, setBiometricLogin } from './biometricLogin';
import { endLeftSession } from './endLeftSession';
import { handleLoginFailure } from './handleLoginFailure';
import { readPasswordPrompt, restartPasswordPrompt } from './passwordPrompt';
import { receiveCustomer } from './receiveCustomer';
import { rememberUsername, saveUsername } from './username';

type LoginDetails = Credentials & {
  /** The password is kept for the phone's sensor, or was typed anew to be kept for it. */
  readonly biometric?: boolean;
};

/**
 * Logs in and leads the customer on: into the app, to the terms, or to what their security token
 * still lacks. On the settings scene it switches biometric login on instead. Every failure is told.
 */
export const login =
  ({ username, password, biometric = false }: LoginDetails): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const credentials = { username, password };
    const isInSettings = router.getCurrentRoute() === sceneNames.SETTINGS;
    const isForSensor = biometric || isInSettings;
    if (biometric && !isInSettings) logEvent('BIOMETRIC_LOGIN_SUCCESS');
    // What went wrong with the attempt before must not be told after this one.
    dispatch(clearServerError());
    dispatch({
      type: isForSensor ? actionTypes.BIOMETRIC_LOGIN_REQUEST : actionTypes.LOGIN_REQUEST,
    });

    const outcome = await dispatch(
      askBank(api => api.login(credentials), { loader: true, sensitive: true }),
    );
    if (!outcome.ok) {
      dispatch(handleLoginFailure(outcome, credentials, { isBiometric: isForSensor }));
      return outcome;
    }

    // The customer waits for more than the bank's yes.
    return dispatch(behindLoader(beginSession({ credentials, biometric, isInSettings })));
  };

type Beginning = {
  readonly credentials: Credentials;
  readonly biometric: boolean;
  readonly isInSettings: boolean;
};

const beginSession =
  ({ credentials, biometric, isInSettings }: Beginning): Thunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const claims = await readSessionClaims();
    if (isLoggedOut()) return cancelled;
    if (!claims?.role) {
      const outcome = dispatch(endWithServerError());
      await dispatch(endLeftSession());
      return outcome;
    }
    dispatch({ type: actionTypes.SET_SESSION_ID, payload: String(claims.sessionId ?? '') });
    dispatch({ type: actionTypes.SET_CRM_ID, payload: String(claims.crmId ?? '') });
    if (isInSettings) return dispatch(loginFromSettingsPage(credentials));

    if (!biometric) await putOffPasswordPrompt();
    if (isLoggedOut()) return cancelled;
    await dispatch(receiveCustomer({ credentials, biometric, role: claims.role }));
    return { ok: true, data: undefined };
  };

const endWithServerError = (): Thunk<Outcome<void>> => dispatch => {
  dispatch(serverError());
  return { ok: false, reason: 'failed', error: undefined };
};

/** A password that its customer has typed is remembered for another period. */
async function putOffPasswordPrompt() {
  const isSwitchedOn = await getDataFromAsyncStorage('isBiometricAuthenticationEnabled');
  const { isEnabled, type } = await readPasswordPrompt();
  if (isEnabled !== true || isSwitchedOn !== true || (await isSensorAnothers())) return;

  restartPasswordPrompt(type);
  logEvent('LoggedIn_After_Password_Prompt');
}

/** The bank has accepted the password that the phone's sensor shall stand for from now on. */
const loginFromSettingsPage =
  (credentials: Credentials): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    dispatch({ type: actionTypes.BIOMETRIC_LOGIN_SUCCESS });
    dispatch(toggleActiveModal(''));

    if (!(await credentialStore.replace(credentials))) return dispatch(endWithServerError());
    dispatch(rememberUsername(false));
    dispatch(saveUsername(''));
    await dispatch(setBiometricLogin(true));
    // Only now is the sensor theirs: it may have been another customer's.
    await putOffPasswordPrompt();
    return { ok: true, data: undefined };
  };
