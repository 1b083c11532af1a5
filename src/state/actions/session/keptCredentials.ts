import type { Credentials } from '@/platform/storage/credentialStore';

let kept: Credentials | undefined;

/**
 * What the customer has just logged in with, for the offer that follows: a fingerprint or face in
 * its place. It stays out of the store, and whoever makes the offer takes it away with them.
 */
export const keptCredentials = {
  keep(credentials: Credentials) {
    kept = credentials;
  },
  areKept: () => kept !== undefined,
  take(): Credentials | undefined {
    const taken = kept;
    kept = undefined;
    return taken;
  },
  forget() {
    kept = undefined;
  },
};
