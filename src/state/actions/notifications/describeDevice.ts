import { platformOS } from '@/platform/platformOS';
import type { DeviceProfile } from '@/platform/security/deviceProfile';
import type { DeviceRegistration } from '@/shared/types/notifications';

/** This phone, as the bank registers it. */
export const describeDevice = (
  firebaseRegistrationToken: string,
  profile: DeviceProfile | undefined,
): DeviceRegistration => ({
  hardwareId: profile?.HardwareID ?? '',
  deviceModel: profile?.DeviceModel ?? '',
  deviceName: profile?.DeviceName ?? '',
  deviceOs: platformOS,
  firebaseRegistrationToken,
});
