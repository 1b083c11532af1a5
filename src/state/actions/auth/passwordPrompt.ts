import { date } from '@/shared/dates/dates';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';

/** How often customers who log in with a fingerprint or face are asked for their password. */
export const PasswordPromptTypes = {
  WEEKLY: { length: { weeks: 1 }, words: 'a week' },
  BI_WEEKLY: { length: { weeks: 2 }, words: '2 weeks' },
  MONTHLY: { length: { months: 1 }, words: 'a month' },
};

const isPromptType = (value: unknown): value is keyof typeof PasswordPromptTypes =>
  typeof value === 'string' && Object.hasOwn(PasswordPromptTypes, value);

const intervalKey = 'passwordPromptInterval';

/** When the next prompt of this type is due, in milliseconds since 1970; now for an unknown type. */
export const nextPromptDate = (type: unknown): number =>
  date().add(isPromptType(type) ? PasswordPromptTypes[type].length : {}).timestamp;

export type PasswordPrompt = {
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
