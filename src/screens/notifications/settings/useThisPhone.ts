import { useEffect, useState } from 'react';
import { rsaAADeviceInfo } from '@/networkRequests/deviceInfo';
import type { DeviceProfile } from '@/platform/security/deviceProfile';
import { pushMessages } from '@/platform/services/pushMessages';
import { describeDevice } from '@/state/actions/notifications/describeDevice';

/** The push token of the phone in hand, and what would register it; empty where it can't say. */
export function useThisPhone() {
  const [token, setToken] = useState('');
  const [profile, setProfile] = useState<DeviceProfile>();

  useEffect(() => {
    pushMessages.getDeviceToken().then(setToken, () => {});
    void rsaAADeviceInfo().then(setProfile);
  }, []);

  return { token, registration: token && profile ? describeDevice(token, profile) : undefined };
}
