import { storage } from '@/platform/storage/storage';
import { logEvent } from '../analytics/analytics';

/** How the known keys begin. Any other key may hold a username, so it is never reported. */
const knownKeys = [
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
  'isAutomaticBiometricAuthentication',
  'isBiometricAuthenticationEnabled',
  'isPasswordPromptEnabled',
  'menuOpenCount',
  'moreActionsOpenCount',
  'otherBeneficiaries',
  'passwordPromptInterval',
  'passwordPromptType',
  'pinVerificationFailedCount',
  'quickSendAccount',
  'quickSendDismissed',
  'quickSendEnabled',
  'readOffers',
  'termsAgreement',
  'username',
  'zavBeneficiaries',
];

export function reportStorageFailure(operation: 'Getting' | 'Setting' | 'Deleting', key: string) {
  const kind = knownKeys.find(known => key.startsWith(known)) ?? 'Other';
  logEvent(`Error_${operation}_Async_Storage_Value_${kind}`);
}

/** Keeps a value under a key, then calls onDone. A failure is reported and skips onDone. */
export async function storeDataToAsyncStorage(
  key: string,
  value: unknown,
  onDone?: () => void,
): Promise<void> {
  if (!key) {
    logEvent('Error_Setting_Empty_Async_Storage_Key');
  } else if (await storage.set(key, value)) {
    onDone?.();
  } else {
    reportStorageFailure('Setting', key);
  }
}

/** The stored value; null when there is none, undefined when it can't be read. */
export async function getDataFromAsyncStorage(key: string): Promise<unknown> {
  const value = await storage.get(key);
  if (value === undefined) reportStorageFailure('Getting', key);
  return value;
}

/** Whether a stored setting is off, or was never chosen. One that can't be read may be on. */
export const isOff = (setting: unknown) => setting === null || setting === false;

export async function deleteDataFromAsyncStorage(key: string): Promise<void> {
  if (!(await storage.remove(key))) reportStorageFailure('Deleting', key);
}
