import { deviceFacts } from '@/platform/device/deviceFacts';
import { platformOS } from '@/platform/platformOS';

/** The app's version for the bank. Android's last component counts builds only. */
export const getAppVersion = (): string =>
  platformOS === 'android'
    ? deviceFacts.appVersion.split('.').slice(0, -1).join('.')
    : deviceFacts.appVersion;

const parseVersion = (version: string): number[] => version.split('.').map(Number);

/** 1 when a is higher, -1 when b is, 0 when they are equal: 24.6 equals 24.6.0. */
export function compareVersions(a: string, b: string): -1 | 0 | 1 {
  const [first, second] = [parseVersion(a), parseVersion(b)];
  for (let place = 0; place < Math.max(first.length, second.length); place++) {
    const difference = (first[place] || 0) - (second[place] || 0);
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}

type LatestVersion = { readonly android?: string; readonly ios?: string };

/** Whether the installed app is older than the latest for this phone. Without an answer it isn't. */
export function isCriticalUpdate(latestVersion: LatestVersion | null | undefined): boolean {
  const latest = latestVersion?.[platformOS];
  return Boolean(latest) && compareVersions(deviceFacts.appVersion, String(latest)) === -1;
}
