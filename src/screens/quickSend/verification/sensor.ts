import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { isSameUsername } from '@/shared/session/isSameUsername';
import { authenticateWithBiometrics } from '@/state/actions/auth/authenticateWithBiometrics';
import { isSensorAnothers } from '@/state/actions/auth/biometricLogin';
import { askForLoginPermissions } from '@/state/actions/auth/loginPermissions';
import type { AppState } from '@/state/rootReducer';
import type { Thunk } from '@/state/thunk';

/**
 * What the phone's sensor stands for, unless it isn't in use or stands for another customer than the
 * one wanted, who is otherwise whoever is logged in, or whom the login screen names.
 */
export async function findSensorCredentials(
  state: AppState,
  wanted?: string,
): Promise<Credentials | undefined> {
  const { biometryType, biometryAuthenticationStatus } = state.global;
  if (biometryType === null || !biometryAuthenticationStatus) return undefined;

  const kept = await credentials.read();
  if (!kept) return undefined;
  const isAnothers = wanted
    ? !isSameUsername(wanted, kept.username)
    : await isSensorAnothers(state.saveUsername.username);
  return isAnothers ? undefined : kept;
}

/** Has the sensor recognise the customer, and asks for what a login asks for. */
export const passSensor =
  (kept: Credentials): Thunk<Promise<boolean>> =>
  async dispatch => {
    dismissKeyboard();
    return (await dispatch(authenticateWithBiometrics(kept))) && askForLoginPermissions();
  };
