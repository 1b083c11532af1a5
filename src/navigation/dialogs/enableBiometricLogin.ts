import { credentials } from '@/platform/storage/secureStorage';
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

/** The customer's who is logged in, else the one kept for the sensor. */
async function findUsername(): Promise<string> {
  const fromToken = await getValueFromToken('username').catch(() => '');
  return fromToken || ((await credentials.read())?.username ?? '');
}
