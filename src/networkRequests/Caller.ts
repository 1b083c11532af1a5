import type { SessionTokenRecord } from '@/shared/session/appToken';

/** Who asks the bank, as things stood at the moment of asking. A later logout changes none of it. */
export type Caller = {
  readonly session: SessionTokenRecord | null;
  readonly traceId: string;
  /** Encrypted for the bank; empty where there is none. */
  readonly apiKey: string;
  readonly sessionId: string;
  readonly challenge?: AnsweredChallenge | undefined;
  /** False once the customer was logged out. */
  readonly isSessionAlive: () => boolean;
};

/** The bank's wish for a token code, with the code that the customer gave for it. */
export type AnsweredChallenge = {
  /** Marks a first challenge. */
  readonly detail: string;
  /** The verdict on the code before; empty on a first challenge. */
  readonly message: string;
  readonly rsaAASessionId: string;
  readonly rsaAATransactionId: string;
  readonly code: string;
  readonly authenticationToken: string;
  readonly otp: string;
};
