import { openLayers } from '@/components/overlays/layers';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formEvents } from '@/shared/events/formEvents';
import { formConstants } from '@/shared/formConstants';
import { moneyRequestIn } from '@/shared/products/moneyRequests';
import { setUserId } from '@/shared/session/analyticsUser';
import { isQuickSendOfferDue } from '@/shared/storage/quickSendStore';
import type { MoneyRequest } from '@/shared/types/notifications';
import { authenticateWithBiometrics } from '@/state/actions/auth/authenticateWithBiometrics';
import { readBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { askForLoginPermissions } from '@/state/actions/auth/loginPermissions';
import { getUsername } from '@/state/actions/auth/username';
import { loadQuickSend } from '@/state/actions/beneficiaries/quickSendCopy';
import {
  automaticBiometricAuthenticationFeatureUsed,
  setBiometryAuthenticationStatus,
} from '@/state/actions/global/global';
import { underWay } from '@/state/actions/underWay';
import type { Thunk } from '@/state/thunk';
import { offerQuickSend, openMoneyRequest, suggestQuickSend } from '../../quickSend/openQuickSend';
import { attemptLogin } from './attemptLogin';
import { isOwnerNamed } from './loginRules';

const attempts = underWay<void>();

/** Whatever is started while another attempt runs is left out. */
const once =
  (attempt: Thunk<Promise<void>>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!attempts.find(getState)) await dispatch(attempts.run(attempt));
  };

const start =
  (stored?: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    dismissKeyboard();
    if (await askForLoginPermissions()) await dispatch(attemptLogin(stored));
  };

export const logInWithPassword = () => once(start());

export const logInWithSensor = () =>
  once(async dispatch => {
    const stored = await credentials.read();
    // Nothing is stored any more: the button asks for the password again.
    if (!stored) return void dispatch(setBiometryAuthenticationStatus(false));
    if (await dispatch(authenticateWithBiometrics(stored))) await dispatch(start(stored));
  });

/** A money request that is opened during a login waits: once in, its customer finds it in the inbox. */
export const openRequestAfterLogin =
  (request: MoneyRequest): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await attempts.find(getState);
    if (router.has(sceneNames.LOGIN)) await dispatch(openMoneyRequest(request));
  };

/** Learns how this phone's customer can log in. Then it offers Quick Send, or starts the sensor. */
export const startAutomaticLogin =
  (isWanted: boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isMessageWaiting = Boolean(getState().notifications.pushNotification);
    void setUserId();
    logEvent('ON-APP-LAUNCH');
    const [{ startsByItself, owner }, isOfferDue] = await Promise.all([
      dispatch(readBiometricLogin()),
      isQuickSendOfferDue(),
      dispatch(loadQuickSend()),
      dispatch(getUsername()),
    ]);

    // The offer would take the place of the dialog that tells why a session has ended.
    const isCovered = openLayers.read().some(layer => !layer.isClosing);
    if (isOfferDue && !isCovered) return dispatch(offerQuickSend());
    const { quickSend, notifications } = getState();
    if (!isWanted || quickSend.isEnabled || moneyRequestIn(notifications.pushNotification?.data))
      return;
    if (isMessageWaiting) return dispatch(suggestQuickSend());

    const typed = formEvents.textOf(formConstants.login, 'username');
    const username = typed || getState().saveUsername.username;
    if (!startsByItself || !isOwnerNamed(username, owner)) return;
    dispatch(automaticBiometricAuthenticationFeatureUsed());
    await dispatch(logInWithSensor());
  };
