import { secureStorage } from '@/platform/storage/secureStorage';
import { isRecord } from '../isRecord';
import { reportStorageFailure } from '../storage/storage';
import { readTokenClaims } from './tokenClaims';

const SESSION_TOKEN_KEY = 'SESSION_TOKEN_KEY';

export type SessionTokenRecord = {
  readonly sessionToken: string;
  /** The token's own claims, unchanged. */
  readonly expiry?: unknown;
  readonly lifetime?: unknown;
  /** Kept in the development environment only. */
  readonly cookie?: string | undefined;
};

const isSessionTokenRecord = (value: unknown): value is SessionTokenRecord =>
  isRecord(value) && typeof value.sessionToken === 'string';

/** This run's own, null without a session: some phones' secure storage refuses to write. */
let held: SessionTokenRecord | null | undefined;

/** The session's token in the phone's secure storage. What is issued first takes effect first. */
export const appAuthToken = {
  async storeSessionToken({ sessionToken, expiry, lifetime, cookie }: SessionTokenRecord) {
    const record = { sessionToken, expiry, lifetime, cookie };
    held = record;
    const isStored = await secureStorage.set(SESSION_TOKEN_KEY, record);
    if (!isStored) reportStorageFailure('Setting', SESSION_TOKEN_KEY);
  },

  /** The record, or null when there is none that can be read. */
  async getSessionToken(): Promise<SessionTokenRecord | null> {
    if (held !== undefined) return held;
    const record = await secureStorage.get(SESSION_TOKEN_KEY);
    if (record === undefined) reportStorageFailure('Getting', SESSION_TOKEN_KEY);
    return isSessionTokenRecord(record) ? record : null;
  },

  async deleteSessionToken() {
    held = null;
    const isDeleted = await secureStorage.remove(SESSION_TOKEN_KEY);
    if (!isDeleted) reportStorageFailure('Deleting', SESSION_TOKEN_KEY);
  },
};

/** What the stored session token says; undefined without one that can be read. */
export async function readSessionClaims() {
  const record = await appAuthToken.getSessionToken();
  return record ? readTokenClaims(record.sessionToken) : undefined;
}

/** One claim of the stored session token as text, "" when the token lacks it. */
export async function getValueFromToken(claim: string): Promise<string> {
  const claims = await readSessionClaims();
  if (!claims) throw new Error('Failed to fetch token value');
  return String(claims[claim] ?? '');
}
