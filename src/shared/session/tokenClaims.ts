import { isRecord } from '../isRecord';
import { fromBase64 } from '../texts/base64';

/** What a session token says about its session and customer; every claim may be missing. */
export type TokenClaims = Readonly<Record<string, unknown>>;

/** The claims of a JSON Web Token, or undefined when it cannot be read. */
export function readTokenClaims(token: string): TokenClaims | undefined {
  try {
    const claims: unknown = JSON.parse(fromBase64(token.split('.')[1] ?? ''));
    return isRecord(claims) ? claims : undefined;
  } catch {
    return undefined;
  }
}
