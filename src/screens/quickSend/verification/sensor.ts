import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { PopupModal } from '@/shared/overlays';
import { readSessionClaims } from '@/shared/session/appToken';
import { isSameUsername } from '@/shared/session/isSameUsername';
import { authenticateWithBiometrics } from '@/state/actions/auth/authenticateWithBiometrics';
import { readBiometricSwitch } from '@/state/actions/auth/biometricLogin';
import { loginPermissions } from '@/state/actions/auth/loginPermissions';
import { setBiometryAuthenticationStatus } from '@/state/actions/global/global';
import type { AppState } from '@/state/rootReducer';
import type { Thunk } from '@/state/thunk';

/**
 * What the phone's sensor stands for, unless it isn't in use or stands for another customer than the
 * one wanted, who is otherwise whoever is logged in.
 */
export async function findSensorCredentials(
  state: AppState,
  wanted?: string,
): Promise<Credentials | undefined> {
  const { biometryType, biometryAuthenticationStatus } = state.global;
  if (biometryType === null || !biometryAuthenticationStatus) return undefined;

  const [kept, claims] = await Promise.all([credentials.read(), readSessionClaims()]);
  if (!kept) return undefined;
  const username = wanted ?? String(claims?.username ?? kept.username);
  return isSameUsername(username, kept.username) ? kept : undefined;
}

/** The bank has accepted a typed password: its customer's sensor stands for this one from now on. */
export const renewSensorPassword =
  (typed: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    const [kept, isSwitchedOn] = await Promise.all([credentials.read(), readBiometricSwitch()]);
    if (isSwitchedOn !== true || !kept || !isSameUsername(kept.username, typed.username)) return;
    if (await credentials.replace(typed)) dispatch(setBiometryAuthenticationStatus(true));
  };

/** Has the sensor recognise the customer, and asks for what a login asks for. */
export const passSensor = (): Thunk<Promise<boolean>> => async dispatch => {
  dismissKeyboard();
  if (!(await dispatch(authenticateWithBiometrics()))) return false;
  if (!(await loginPermissions.areDenied())) return true;

  if ((await PopupModal.ask('Rational')) === 'none') return false;
  await loginPermissions.request();
  return true;
};
