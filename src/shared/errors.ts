import { isRecord } from './isRecord';

/** No answer came: no connection, a broken one, or too late. The request may still have arrived. */
export class TransportError extends Error {
  override name = 'TransportError';
}

/** Too late, counted until the whole answer was read. */
export class TimeoutError extends TransportError {
  constructor(milliseconds: number) {
    super(`Network timeout after ${milliseconds}ms`);
  }
}

/** The bank answered with something that is no JSON. */
export class ParseError extends Error {
  override name = 'ParseError';
}

type AnswerBody = Readonly<Record<string, unknown>>;

/** A refusal that asks for the code of the customer's security token. */
export type RsaChallenge = AnswerBody & {
  readonly rsaAAActionCode: string;
  /** The verdict on the code before; absent on a first challenge. */
  readonly message?: string;
};

// The bank refuses with a record; whatever else was thrown says nothing about its reasons.
const isAnswerBody = (error: unknown): error is AnswerBody =>
  isRecord(error) && !(error instanceof Error);

/** Whether a failure came without any reason from the bank. */
export const isEmptyError = (error: unknown): boolean =>
  !isAnswerBody(error) || Object.keys(error).length === 0;

/** The status code as text, from 403, "403" and "403 FORBIDDEN" alike; "" when there is none. */
export function statusOf(error: unknown): string {
  if (!isAnswerBody(error)) return '';
  return /^\s*(\d{3})\b/.exec(String(error.status ?? ''))?.[1] ?? '';
}

/** One of a refusal's texts, such as its code or its words for the customer; "" when it has none. */
export function textIn(error: unknown, field: 'error' | 'errorMessage' | 'details'): string {
  const text = isAnswerBody(error) && error[field];
  return typeof text === 'string' ? text : '';
}

/** The verdicts on a code after which another one can help. */
const verdicts: readonly unknown[] = [
  'NEW_CODE_REQUIRED',
  'ACCESS_DENIED',
  'NEXT_CODE_BAD',
  'TOKEN_NOT_FOUND',
];

export const isChallenge = (error: unknown): error is RsaChallenge =>
  isAnswerBody(error) &&
  statusOf(error) === '401' &&
  typeof error.rsaAAActionCode === 'string' &&
  error.rsaAAActionCode !== '' &&
  (!error.message || verdicts.includes(error.message));

/** A refusal that no code can lift: the customer may not do this, or has no token. */
export const isDenial = (error: unknown): error is RsaChallenge =>
  isAnswerBody(error) &&
  statusOf(error) === '403' &&
  typeof error.rsaAAActionCode === 'string' &&
  error.rsaAAActionCode !== '';
