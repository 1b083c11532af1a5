import { statusOf } from '@/shared/errors';
import { compareTexts } from '@/shared/lists';
import type { RegisteredDevice } from '@/shared/types/notifications';
import type { AppState } from '@/state/rootReducer';

export type ListedDevice = {
  readonly token: string;
  readonly name: string;
  /** Whether it is the phone in hand. */
  readonly isCurrent: boolean;
  readonly isEnabled: boolean;
};

/** The phone in hand first, then the others by name. */
export const listDevices = (
  devices: readonly RegisteredDevice[],
  currentToken: string,
): ListedDevice[] =>
  devices
    .map(({ firebaseRegistrationToken: token, deviceName, deviceModel, notificationEnabled }) => ({
      token,
      // A phone that couldn't describe itself is registered without a name.
      name: deviceName || deviceModel || 'Unnamed device',
      isCurrent: token === currentToken,
      isEnabled: notificationEnabled === true || notificationEnabled === 'true',
    }))
    .sort((a, b) => Number(b.isCurrent) - Number(a.isCurrent) || compareTexts(a.name, b.name));

/** Whose messages the bank sends to the phone in hand. */
export function selectOwner(state: AppState): 'customer' | 'another' | 'nobody' | 'unknown' {
  const { deviceRegistrationStatus: status, deviceError } = state.notifications;
  if (!status) return statusOf(deviceError) === '404' ? 'nobody' : 'unknown';
  if (!status.isDeviceRegistered) return 'nobody';
  return status.isDeviceRegisteredToCrmId ? 'customer' : 'another';
}
