import type { Credentials } from '@/platform/storage/credentialStore';
import type { AppState } from '@/state/rootReducer';

type Phone = Pick<
  AppState['global'],
  'biometryAuthenticationStatus' | 'biometryType' | 'isDeviceOnline' | 'isFetching'
>;

/** Whether the phone's sensor may stand for the password; typing one takes its place. */
export const isSensorOffered = (phone: Phone, { password }: Credentials): boolean =>
  phone.biometryType !== null && phone.biometryAuthenticationStatus === true && password === '';

/** Why the customer can't log in with a password now. */
export function loginProblem(phone: Phone, { username, password }: Credentials) {
  if (!username.trim()) return 'noUsername';
  if (!password) return 'noPassword';
  if (!phone.isDeviceOnline) return 'offline';
  return phone.isFetching ? 'busy' : undefined;
}
