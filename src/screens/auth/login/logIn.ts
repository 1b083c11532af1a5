import { openLayers } from '@/components/overlays/layers';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import { moneyRequestIn } from '@/shared/products/moneyRequests';
import { setUserId } from '@/shared/session/analyticsUser';
import { isQuickSendOfferDue } from '@/shared/storage/quickSendStore';
import { authenticateWithBiometrics } from '@/state/actions/auth/authenticateWithBiometrics';
import { readBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { loginPermissions } from '@/state/actions/auth/loginPermissions';
import { getUsername } from '@/state/actions/auth/username';
import { loadQuickSend } from '@/state/actions/beneficiaries/quickSendCopy';
import { automaticBiometricAuthenticationFeatureUsed } from '@/state/actions/global/global';
import type { Thunk } from '@/state/thunk';
import { offerQuickSend, suggestQuickSend } from '../../quickSend/openQuickSend';
import { type Attempt, attemptLogin } from './attemptLogin';

let isRunning = false;

/** Whatever is started while another attempt runs is left out. */
const once =
  (attempt: Thunk<Promise<void>>): Thunk<Promise<void>> =>
  async dispatch => {
    if (isRunning) return;
    isRunning = true;
    await dispatch(attempt).finally(() => {
      isRunning = false;
    });
  };

const start =
  (attempt: Attempt): Thunk<Promise<void>> =>
  async dispatch => {
    dismissKeyboard();
    if (!(await loginPermissions.areDenied())) return dispatch(attemptLogin(attempt));

    const goOn = once(async () => {
      await loginPermissions.request();
      await dispatch(attemptLogin(attempt));
    });
    PopupModal.show('Rational', { onDismiss: () => dispatch(goOn) });
  };

export const logInWithPassword = () => once(start({ biometric: false }));

export const logInWithSensor = () =>
  once(async dispatch => {
    if (await dispatch(authenticateWithBiometrics())) await dispatch(start({ biometric: true }));
  });

/** Learns how this phone's customer can log in. Then it offers Quick Send, or starts the sensor. */
export const startAutomaticLogin =
  (isWanted: boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isMessageWaiting = Boolean(getState().notifications.pushNotification);
    dispatch(getUsername());
    void setUserId();
    logEvent('ON-APP-LAUNCH');
    const [{ startsByItself }, isOfferDue] = await Promise.all([
      dispatch(readBiometricLogin()),
      isQuickSendOfferDue(),
      dispatch(loadQuickSend()),
    ]);

    // The offer would take the place of the dialog that tells why a session has ended.
    const isCovered = openLayers.read().some(layer => !layer.isClosing);
    if (isOfferDue && !isCovered) return dispatch(offerQuickSend());
    const { quickSend, notifications } = getState();
    if (!isWanted || quickSend.isEnabled || moneyRequestIn(notifications.pushNotification?.data))
      return;
    if (isMessageWaiting) return dispatch(suggestQuickSend());

    if (!startsByItself) return;
    dispatch(automaticBiometricAuthenticationFeatureUsed());
    await dispatch(logInWithSensor());
  };
