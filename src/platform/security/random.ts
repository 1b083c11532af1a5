import { getRandomValues, randomUUID } from 'expo-crypto';

/** Cryptographically secure random bytes. */
export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count));
}

/** A random version-4 UUID in lower case. */
export function uuid(): string {
  return randomUUID();
}
