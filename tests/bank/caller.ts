import type { AnsweredChallenge, Caller } from '@/networkRequests/Caller';

/** Somebody who asks the bank: without a session, unless the changes give them one. */
export const caller = (changes: Partial<Caller> = {}): Caller => ({
  session: null,
  traceId: 'trace-1',
  apiKey: 'abc\ndef ',
  sessionId: 'session-1',
  isSessionAlive: () => true,
  ...changes,
});

/** A challenge of the bank, answered with the code 123456. */
export const answered = (challenge: object): AnsweredChallenge => ({
  detail: '',
  message: '',
  rsaAASessionId: '',
  rsaAATransactionId: '',
  code: '',
  authenticationToken: '',
  otp: '123456',
  ...challenge,
});
