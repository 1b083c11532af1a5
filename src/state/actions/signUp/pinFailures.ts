import { isRecord } from '@/shared/isRecord';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';

const countKey = 'pinVerificationFailedCount';

/** Up to which count each refusal of a card PIN is counted on this phone. */
const limits: Readonly<Record<string, number>> = {
  INVALID_PIN: Number.POSITIVE_INFINITY,
  PIN_COOLDOWN: 3,
  PIN_LOCKED: 6,
};

export type PinFailure = {
  /** The bank's code for it. */
  readonly state: string;
  /** The bank's words for the customer. */
  readonly message: string;
  /** The failures on this phone, this one included. */
  readonly attempt: number;
};

/** Counts a failure if it is a refused card PIN; others answer with nothing. */
export async function countPinFailure(failure: unknown): Promise<PinFailure | undefined> {
  if (!isRecord(failure)) return undefined;
  const state = String(failure.error);
  const limit = Object.hasOwn(limits, state) ? limits[state] : undefined;
  if (limit === undefined) return undefined;

  const stored = await getDataFromAsyncStorage(countKey);
  const count = typeof stored === 'number' ? stored : 0;
  const attempt = count < limit ? count + 1 : count;
  if (attempt !== count) void storeDataToAsyncStorage(countKey, attempt);
  return { state, message: String(failure.errorMessage ?? ''), attempt };
}
