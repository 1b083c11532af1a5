import type { Caller } from '@/networkRequests/Caller';
import { getRsaChallengeHeaders } from '@/networkRequests/headers';

const transaction = {
  rsaAASessionId: '4f1c2d7a-9b3e-4c58-a6d0-1e7b5c9f8a24',
  rsaAATransactionId: 'TRX-58213097',
};

const nextChallenge = (message: string) => ({
  status: '401',
  message,
  rsaAAActionCode: 'CHALLENGE',
  code: '58213',
  ...transaction,
});

const initialChallenge = {
  status: '401',
  rsaAAActionCode: 'CHALLENGE',
  detail: 'OTP+PIN required',
  ...transaction,
};

/** What the bank's token check says to names and nicknames that are one of these keys. */
const challenges = {
  initChal: initialChallenge,
  'initChal-deny': { status: '403', rsaAAActionCode: 'DENY' },
  'subChal-ad': nextChallenge('ACCESS_DENIED'),
  'subChal-ncr': { ...nextChallenge('NEW_CODE_REQUIRED'), authenticationToken: '7390518264' },
  'subChal-ncb': nextChallenge('NEXT_CODE_BAD'),
  'subChal-tnf': nextChallenge('TOKEN_NOT_FOUND'),
  'notFound-deny': { status: '403', rsaAAActionCode: 'NOT-FOUND' },
} as const;

type ChallengeKey = keyof typeof challenges;

const isChallengeKey = (key: string): key is ChallengeKey => Object.hasOwn(challenges, key);

/** Transfers and payments of these amounts are challenged. */
export const challengedAmounts: Readonly<Record<string, ChallengeKey>> = {
  0.13: 'initChal',
  0.14: 'initChal-deny',
  0.15: 'subChal-ncr',
  0.16: 'subChal-ncb',
  0.17: 'subChal-tnf',
};

/** Asks for a token code, or denies, when the key says so. A call that carries a code passes. */
export function handleRsaExceptions(key: string, caller: Caller) {
  if (!isChallengeKey(key)) return;
  const isAnswered = 'X-RSA-AA-ACTION-CODE' in getRsaChallengeHeaders(caller);
  if (challenges[key].status === '403' || !isAnswered) throw challenges[key];
}
