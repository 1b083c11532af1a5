import { platformApiLevel } from 'expo-device';
import {
  check,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  type PermissionStatus,
  request,
  requestNotifications,
} from 'react-native-permissions';
import { platformOS } from '../platformOS';
import { storage } from '../storage/storage';

export type PermissionName = 'location' | 'storage' | 'notifications';

/** Denied can be asked for again, blocked only changes in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'other';

/** A name that wasn't asked about reads "other". */
export interface Permissions {
  check(names: PermissionName[]): Promise<Record<PermissionName, PermissionState>>;
  request(names: PermissionName[]): Promise<Record<PermissionName, PermissionState>>;
}

interface Questions {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

const about = (permission: Permission): Questions => ({
  check: () => check(permission),
  request: () => request(permission),
});

const alwaysGranted: Questions = { check: async () => 'granted', request: async () => 'granted' };

const lastAndroidWithStoragePermission = 28;
const needsStoragePermission =
  platformOS === 'android' && (platformApiLevel ?? 0) <= lastAndroidWithStoragePermission;

const questions: Record<PermissionName, Questions> = {
  location: about(
    platformOS === 'ios'
      ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE
      : PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION,
  ),
  storage: needsStoragePermission
    ? about(PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE)
    : alwaysGranted,
  notifications: {
    check: async () => (await checkNotifications()).status,
    request: async () => (await requestNotifications()).status,
  },
};

const states: Record<PermissionStatus, PermissionState> = {
  granted: 'granted',
  limited: 'granted',
  denied: 'denied',
  blocked: 'blocked',
  unavailable: 'other',
};

/** Android tells "blocked" only to a request; a check says "denied", so the last answer is kept. */
async function askAndroid(name: PermissionName, question: keyof Questions) {
  const status = await questions[name][question]();
  const key = `isPermissionBlocked.${name}`;
  if (question === 'check' && status === 'denied') {
    return (await storage.get(key)) === true ? 'blocked' : 'denied';
  }
  await (status === 'blocked' ? storage.set(key, true) : storage.remove(key));
  return status;
}

const statusOf = (name: PermissionName, question: keyof Questions) =>
  platformOS === 'android' ? askAndroid(name, question) : questions[name][question]();

async function ask(names: PermissionName[], question: keyof Questions) {
  const answers: Record<PermissionName, PermissionState> = {
    location: 'other',
    storage: 'other',
    notifications: 'other',
  };
  // One after the other: the phone shows one question at a time.
  for (const name of names) answers[name] = states[await statusOf(name, question)];
  return answers;
}

export const permissions: Permissions = {
  check: names => ask(names, 'check'),
  request: names => ask(names, 'request'),
};
