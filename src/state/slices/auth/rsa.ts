import type { RsaChallenge } from '../../../shared/errors';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';
import { stateOnly } from '../../stateOnly';

const noChallenge = {
  state: '',
  status: '',
  /** The verdict on the code before; empty on a first challenge. */
  message: '',
  detail: '',
  /** Not empty while the bank waits for an answer. */
  rsaAAActionCode: '',
  rsaAASessionId: '',
  rsaAATransactionId: '',
  code: '',
  authenticationToken: '',
  /** The customer's code. Only the copy that one request carries ever holds it, never the store. */
  otp: '',
};

type Field = keyof typeof noChallenge;

/** The named fields of the bank's refusal, as texts. */
const read = (challenge: RsaChallenge | null, ...fields: readonly Field[]) =>
  Object.fromEntries(fields.map(field => [field, String(challenge?.[field] ?? '')]));

/** The code of the customer's security token that the bank asks for. */
export const rsa = slice(noChallenge, {
  [actionTypes.INITIAL_USER_CHALLENGE]: (challenge: RsaChallenge | null) =>
    read(challenge, 'status', 'detail', 'rsaAAActionCode', 'rsaAASessionId', 'rsaAATransactionId'),
  [actionTypes.SUBSEQUENT_USER_CHALLENGE]: (challenge: RsaChallenge | null) => ({
    ...read(
      challenge,
      'status',
      'message',
      'code',
      'rsaAAActionCode',
      'rsaAASessionId',
      'rsaAATransactionId',
      'authenticationToken',
    ),
    detail: '',
  }),
  [actionTypes.USER_DENIED_ACCESS]: (denial: RsaChallenge | null) =>
    read(denial, 'status', 'rsaAAActionCode'),
  [actionTypes.CLEAR_RSA_STATE]: () => noChallenge,
  [actionTypes.RSA_TOKEN_REQUIRED]: () => noChallenge,
  ...stateOnly(...Object.values(actionTypes.SetRsaPin)),
});
