import { storage } from '@/platform/storage/storage';
import { logEvent } from '../analytics/analytics';

/** All that the phone keeps outside the secure store, by key. */
export type StorageKey = (typeof keys)[number] | `${(typeof families)[number]}${string}`;

const keys = [
  'SESSION_TOKEN_KEY',
  'beneficiariesLastUpdated',
  'cookie',
  'dailyGetBeneficiariesCount',
  'deviceGUID',
  'firebaseRegistrationToken',
  'frequentRequestBeneficiaries',
  'frequentTransferOtherBankBeneficiaries',
  'frequentTransferZavBeneficiaries',
  'hasDoneTransaction',
  'isAutomaticBiometricAuthenticationEnabled',
  'isAutomaticBiometricAuthenticationFeatureUsed',
  'isBiometricAuthenticationEnabled',
  'isPasswordPromptEnabled',
  'moreActionsOpenCount',
  'openedMessages',
  'otherBeneficiaries',
  'passwordPromptInterval',
  'passwordPromptType',
  'pinVerificationFailedCount',
  'quickSendAccount',
  'quickSendDismissed',
  'quickSendEnabled',
  'readOffers',
  'username',
  'zavBeneficiaries',
] as const;

/** One for each menu, or for each customer. */
const families = ['menuOpenCount', 'termsAgreement'] as const;

export function reportStorageFailure(operation: 'Getting' | 'Setting' | 'Deleting', key: string) {
  // What follows in a family may be a username, and is never reported.
  const kind = [...families, ...keys].find(known => key.startsWith(known)) ?? 'Other';
  logEvent(`Error_${operation}_Async_Storage_Value_${kind}`);
}

/** Keeps a value under a key, then calls onDone. A failure is reported and skips onDone. */
export async function storeDataToAsyncStorage(
  key: StorageKey,
  value: unknown,
  onDone?: () => void,
): Promise<void> {
  if (await storage.set(key, value)) onDone?.();
  else reportStorageFailure('Setting', key);
}

/** The stored value; null when there is none, undefined when it can't be read. */
export async function getDataFromAsyncStorage(key: StorageKey): Promise<unknown> {
  const value = await storage.get(key);
  if (value === undefined) reportStorageFailure('Getting', key);
  return value;
}

/** Whether a stored setting is off, or was never chosen. One that can't be read may be on. */
export const isOff = (setting: unknown) => setting === null || setting === false;

export async function deleteDataFromAsyncStorage(key: StorageKey): Promise<void> {
  if (!(await storage.remove(key))) reportStorageFailure('Deleting', key);
}
