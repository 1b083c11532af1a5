import type { Credentials } from '@/platform/storage/credentialStore';
import { isSameUsername } from '@/shared/session/isSameUsername';
import type { AppState } from '@/state/rootReducer';

type Phone = Pick<
  AppState['global'],
  'biometryAuthenticationStatus' | 'biometryType' | 'isDeviceOnline' | 'isFetching'
>;

/** Whether the sensor's owner may be logged in: not under another customer's name. */
export const isOwnerNamed = (username: string, owner = ''): boolean =>
  !username.trim() || isSameUsername(username, owner);

/** Whether the phone's sensor may stand for the password; typing one takes its place. */
export const isSensorOffered = (
  phone: Phone,
  { username, password }: Credentials,
  owner?: string,
): boolean =>
  phone.biometryType !== null &&
  phone.biometryAuthenticationStatus === true &&
  password === '' &&
  isOwnerNamed(username, owner);

/** Why the customer can't log in with a password now. */
export function loginProblem(phone: Phone, { username, password }: Credentials) {
  if (!username.trim()) return 'noUsername';
  if (!password) return 'noPassword';
  if (!phone.isDeviceOnline) return 'offline';
  return phone.isFetching ? 'busy' : undefined;
}
