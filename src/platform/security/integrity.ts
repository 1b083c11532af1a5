import { isDevice } from 'expo-device';
import JailMonkey from 'jail-monkey';

/** Whether the phone is rooted or jailbroken. */
export function isDeviceRooted(): boolean {
  const isDevelopersEmulator = __DEV__ && !isDevice;
  return !isDevelopersEmulator && JailMonkey.isJailBroken();
}
