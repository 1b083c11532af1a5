import { logEvent } from '@/shared/analytics/analytics';
import { date } from '@/shared/dates/dates';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';

/** How often customers who log in with a fingerprint or face are asked for their password. */
export const PasswordPromptTypes = {
  WEEKLY: { length: { weeks: 1 }, words: 'a week', label: 'Weekly', event: 'Weekly' },
  BI_WEEKLY: { length: { weeks: 2 }, words: '2 weeks', label: 'Every 2 Weeks', event: 'Bi_weekly' },
  MONTHLY: { length: { months: 1 }, words: 'a month', label: 'Monthly', event: 'Monthly' },
};

export type PasswordPromptType = keyof typeof PasswordPromptTypes;

const isPromptType = (value: unknown): value is PasswordPromptType =>
  typeof value === 'string' && Object.hasOwn(PasswordPromptTypes, value);

/** From the shortest to the longest. */
export const promptTypes = Object.keys(PasswordPromptTypes).filter(isPromptType);

const intervalKey = 'passwordPromptInterval';

/** When the next prompt of this type is due, in milliseconds since 1970; now for an unknown type. */
export const nextPromptDate = (type: unknown): number =>
  date().add(isPromptType(type) ? PasswordPromptTypes[type].length : {}).timestamp;

type PasswordPrompt = {
  readonly isEnabled: unknown;
  readonly type: unknown;
  /** The next due date; a count of biometric logins while nothing was chosen. */
  readonly interval: unknown;
};

/** The customer's choice as this phone keeps it. */
export async function readPasswordPrompt(): Promise<PasswordPrompt> {
  const [isEnabled, type, interval] = await Promise.all([
    getDataFromAsyncStorage('isPasswordPromptEnabled'),
    getDataFromAsyncStorage('passwordPromptType'),
    getDataFromAsyncStorage(intervalKey),
  ]);
  return { isEnabled, type, interval };
}

export function restartPasswordPrompt(type: unknown) {
  void storeDataToAsyncStorage(intervalKey, nextPromptDate(type));
}

/** The first prompt is due one such period from now. */
export function enablePasswordPrompt(type: PasswordPromptType) {
  void storeDataToAsyncStorage('isPasswordPromptEnabled', true);
  void storeDataToAsyncStorage('passwordPromptType', type);
  restartPasswordPrompt(type);
  logEvent(`Enabled_Password_Prompt_${PasswordPromptTypes[type].event}`);
}

export function disablePasswordPrompt() {
  void storeDataToAsyncStorage('isPasswordPromptEnabled', false);
  void storeDataToAsyncStorage('passwordPromptType', '');
  void storeDataToAsyncStorage(intervalKey, '');
  logEvent('Disabled_Password_Prompt');
}

/** How long it has been since the password was typed, in words, once it is due again. */
export function overduePeriod({ isEnabled, type, interval }: PasswordPrompt): string | undefined {
  const isDue = isEnabled === true && isPromptType(type) && date(interval).isSameOrBefore();
  return isDue ? PasswordPromptTypes[type].words : undefined;
}

const mostCounted = 25;

/** Counts the biometric logins until the home screen has offered the prompt. */
export function countBiometricLogin({ isEnabled, interval }: PasswordPrompt) {
  if (isEnabled !== null) return;
  const count = typeof interval === 'number' ? interval + 1 : 1;
  if (count <= mostCounted) void storeDataToAsyncStorage(intervalKey, count);
}
