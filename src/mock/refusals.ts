/*
 * Gathers the answers with which the mock bank refuses a call, and the helper that throws them.
 * Operations keep small tables from a magic input to a key of `refusals`, and `refuse` looks the
 * input up and throws the matching body. What is thrown is the plain body and not an `Error`, so
 * whoever catches it finds no stack. The shapes differ: a status may be the number 403, the text
 * '403' or '404 NOT_FOUND', and the transfer refusals use `transferStatusCode` instead. The bodies
 * are shared objects, so a catcher must not change them.
 */
import { bank } from '@/shared/links/bank';

/**
 * Fixed rather than read from the clock, so that the answers carrying it are the same on every
 * run.
 */
const timestamp = 1516315636958;

/**
 * Opens the messages of both `pinCooldown` and `pinLocked`, which add the blank and their own
 * advice.
 */
const branchAdvice =
  'This activity has been locked due to too many failed attempts to enter your Debit Card PIN.';

/**
 * All PIN refusals share the status '403', so only `error` tells them apart.
 */
const pinProblem = (error: string, errorMessage: string) => ({
  status: '403',
  errorMessage,
  error,
  payload: null,
});

/** What the bank answers when it refuses. Statuses are numbers and texts, as its systems send them. */
export const refusals = {
  400: { timestamp, status: '400', details: '400 Bad Request' },
  401: { timestamp, status: '401', details: '401 Unauthorized' },
  403: { status: 403, message: 'UnAuthorized' },
  404: { status: 404, message: 'Invalid CrmId' },
  409: { status: '409' },
  412: { details: 'Email Address not found', status: '412' },
  419: {
    detail: `Your password needs to be reset, please visit ${bank.website} to reset your password `,
    status: '419',
  },
  500: {
    timestamp,
    status: '500',
    error: 'Internal Server Error',
    exception: 'com.zavorabank.mobile.ClientErrorException',
    message: '404 Not Found',
    path: '/api/transfer/me-to-you',
  },
  502: { timestamp, status: '502', message: 'Backend Service Down' },

  /** No reason given. */
  empty: {},
  /** No answer at all. */
  nothing: undefined,

  accountLocked: { status: 453 },
  invalidUsername: { status: '403', detail: 'Username or password incorrect' },
  loginDisabled: { status: '451' },
  loginNotAllowed: { status: '452' },
  loginUnavailable: { status: '510' },
  rsaRequired: { status: '403', rsaAAActionCode: 'NOT-FOUND' },

  ageInvalid: {
    status: '403 FORBIDDEN',
    error: 'USER_AGE_INVALID',
    errorMessage:
      'We apologise for the inconvenience. Please visit the nearest branch for personalized service to complete registration.',
    payload: null,
  },
  invalidPin: pinProblem(
    'INVALID_PIN',
    'You have made an incorrect attempt at entering your Debit Card PIN. Please try again.',
  ),
  pinCooldown: pinProblem(
    'PIN_COOLDOWN',
    `${branchAdvice} Please ensure the correct PIN is being entered and try again in 2 hours.`,
  ),
  pinLocked: pinProblem(
    'PIN_LOCKED',
    `${branchAdvice} Please visit the nearest ZAV branch for assistance.`,
  ),

  cardNotFound: { status: '404 NOT_FOUND', error: 'CARD_NOT_FOUND', payload: null },
  profileExists: { status: '409 CONFLICT', error: 'PROFILE_EXISTS', payload: null },
  cardCheckFailed: { status: '500 INTERNAL_SERVER_ERROR', error: 'SERVER_ERROR', payload: null },

  crossCurrencyLimit: {
    transferStatus: 'CROSS_CURRENCY_DAILY_LIMIT_EXCEEDED',
    transferStatusCode: '400',
    details:
      'Transaction amount exceeded. For larger value transactions, please complete using our website.',
    txnCode: null,
  },
  transferDailyLimit: {
    transferStatus: 'DAILY_LIMIT_EXCEEDED',
    transferStatusCode: '400',
    details: 'This transfer is above your daily limit. Please try a smaller amount.',
    txnCode: '118',
  },
  paymentNotAllowed: {
    details: 'Forbidden Request: User is not allowed to access this account',
    status: 403,
  },
  unverifiedApplication: {
    error: 'string',
    detail: 'Unable to validate personal information',
    status: 400,
  },
} as const;

/**
 * Taken from the object itself, so a new entry can be used in the tables at once and a misspelt
 * key does not compile. Keys such as 400 are numbers in this type, which is why the tables give
 * them without quotes.
 */
export type Refusal = keyof typeof refusals;

/** What each magic input does to a call; `Object.hasOwn` keeps names like "constructor" out. */
export function refuse(magicInputs: Readonly<Record<string, Refusal>>, input: string | number) {
  // An input that is not in the table gives undefined, and the call simply goes on.
  const refusal = Object.hasOwn(magicInputs, input) ? magicInputs[input] : undefined;
  // Tests the key and not the body: 'nothing' is a key like the others, but its body is undefined.
  // A test of the body would let that refusal pass as a success.
  if (refusal) throw refusals[refusal];
}
