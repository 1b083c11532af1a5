import type { RsaChallenge } from '@/shared/errors';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const noChallenge = {
  /** Marks a first challenge. */
  detail: '',
  /** The verdict on the code before; empty on a first challenge. */
  message: '',
  rsaAASessionId: '',
  rsaAATransactionId: '',
  code: '',
  authenticationToken: '',
};

/** What the bank wants back, as texts. */
const read = (challenge: RsaChallenge | null) =>
  Object.fromEntries(
    Object.keys(noChallenge).map(field => [field, String(challenge?.[field] ?? '')]),
  );

/** The bank's wish for a code of the customer's security token, until they have answered. */
export const rsa = slice(noChallenge, {
  [actionTypes.INITIAL_USER_CHALLENGE]: read,
  [actionTypes.SUBSEQUENT_USER_CHALLENGE]: (challenge: RsaChallenge | null) => ({
    ...read(challenge),
    detail: '',
  }),
  [actionTypes.CLEAR_RSA_STATE]: () => noChallenge,
});
