import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { deviceName, modelName } from 'expo-device';
import { platformOS } from '../platformOS';
import { secureStorage } from '../storage/secureStorage';
import { hardwareIdIn } from './hardwareId';

export interface DeviceFacts {
  model: string;
  name: string;
  /** The version the phone shows for the app; on Android the build stands behind it as a fourth number. */
  appVersion: string;
}

const version = nativeApplicationVersion ?? '';
const model = modelName ?? '';

export const deviceFacts: DeviceFacts = {
  model,
  name: deviceName ?? model,
  appVersion: platformOS === 'android' ? `${version}.${nativeBuildVersion ?? 0}` : version,
};

/** Secure storage stays behind when a backup moves to another phone, so two phones never share an id. */
export const getHardwareId: () => Promise<string> = hardwareIdIn(secureStorage);
