import { credentials } from '@/platform/storage/secureStorage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { getValueFromToken } from '@/shared/session/appToken';
import { login } from '@/state/actions/auth/login';
import type { Thunk } from '@/state/thunk';

/** Logs in again with a password typed anew; the login then keeps it for the phone's sensor. */
export const enableBiometricLogin =
  (password: string): Thunk<Promise<void>> =>
  async dispatch => {
    const username = await findUsername();
    await dispatch(login({ username, password, biometric: true }));
  };

/** In the settings that of the customer who is logged in, before a login the one kept for the sensor. */
export async function findUsername(): Promise<string> {
  if (router.getCurrentRoute() === sceneNames.SETTINGS) {
    return getValueFromToken('username').catch(() => '');
  }
  return (await credentials.read())?.username ?? '';
}
