import { Platform } from 'react-native';
import type { OtherApp } from '@/platform/otherApps/opening';

/** Where the phone gets its apps. */
export const appStore =
  Platform.OS === 'ios' ? 'https://apps.apple.com/' : 'https://play.google.com/';

/** The apps that the phone has beside its own; a walk adds to them. */
export const installedApps = new Set<OtherApp>();

// The phone has apps of its own for all of these.
const isForEveryPhone = (address: string) => /^(https?|tel|mailto|message):/.test(address);

export const opensAddress = (address: string) =>
  isForEveryPhone(address) ||
  [...installedApps].some(({ iosScheme }) => address.startsWith(iosScheme));

export const hasPackage = (name: string) =>
  [...installedApps].some(({ androidPackage }) => androidPackage === name);
