/*
 * Answers the calls for login, session and security tokens. A login passes its checks in a fixed
 * order; then `startSession` hands `followSession` an answer with a new token in its header, and
 * `extendSession` does the same for the username kept at login. The shared `books` hold what must
 * last between calls: the username, the count of wrong passwords and whether the customer has a
 * soft token. The token calls switch that last flag, and `tokenInfo` reads it.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import { followSession } from '@/networkRequests/followSession';
import { bankDay } from '../bankClock';
import type { Books } from '../books';
import { handleRsaExceptions } from '../challenges';
import { type Refusal, refusals, refuse } from '../refusals';
import { sessionToken } from './sessionToken';
import { termsAndConditions } from './termsAndConditions';

const refusedPasswords: Readonly<Record<string, Refusal>> = {
  accountLocked: 'accountLocked',
  passwordExpired: 419,
  '419': 419,
};

const refusedUsernames: Readonly<Record<string, Refusal>> = {
  invalidUser: 'invalidUsername',
  loginDisabled: 'loginDisabled',
  loginNotAllowed: 'loginNotAllowed',
  accountLocked: 'accountLocked',
  rsaRequired: 'rsaRequired',
  serverError: 500,
  backendError: 502,
  unavailable: 'loginUnavailable',
  empty: 'empty',
};

const wrongPassword = (attempts: number) => ({
  status: '401',
  detail: 'Username or password incorrect',
  attempts: String(attempts),
});

/**
 * A function and not a constant, so the expiry date is worked out at each call. `softToken` builds
 * on it and overrides what differs.
 */
const hardToken = () => ({
  hasToken: true,
  tokenType: 'hard' as const,
  isPinSet: true,
  softTokenDistribution: null,
  isLinkedToRSAApp: false,
  resyncRequired: false,
  locked: false,
  tokenSerialNumber: '000412385967',
  expirationDate: bankDay({ years: 2 }),
});

/** No authenticator reports to this bank, so a token counts as linked once it is assigned. */
const softToken = () => ({
  ...hardToken(),
  tokenType: 'soft' as const,
  softTokenDistribution: { expireDate: bankDay({ years: 2 }) },
  isLinkedToRSAApp: true,
});

export function sessionOperations(books: Books, caller: Caller) {
  // Reads the flag at each call, so a switch of token shows in the very next answer.
  const tokenInfo = () => (books.hasSoftToken ? softToken() : hardToken());

  /** The session goes on as after any answer that brings a new token. */
  const startSession = (username: string, startsTimer: boolean) =>
    followSession(
      {
        status: 200,
        ok: true,
        headers: new Headers({ authorization: `Bearer ${sessionToken(username)}` }),
        body: {},
      },
      { endpoint: '/api/login', caller, startsTimer, askedAt: Date.now() },
    );

  return {
    login: async ({ username, password }, skipSessionTimer = false) => {
      // Comes first, so a challenge tied to the username goes ahead of any password check.
      handleRsaExceptions(username, caller);
      if (password === 'invalidPassword') {
        // Counts before it compares: with a count that starts at 0, the first two tries answer
        // with attempts '1' and '2', and the third and later ones with the locked account.
        books.wrongPasswords += 1;
        throw books.wrongPasswords < 3
          ? wrongPassword(books.wrongPasswords)
          : refusals.accountLocked;
      }
      // Passwords are checked before usernames, so when both are special the password decides.
      refuse(refusedPasswords, password);
      // Shows the count without raising it, so this username alone never leads to the lock.
      if (username === 'invalidPassword') throw wrongPassword(books.wrongPasswords);
      refuse(refusedUsernames, username);
      // Logs in without a session token, which the app must be able to cope with.
      if (username === 't&c404') return;
      startSession(username, !skipSessionTimer);
      // Kept only once the session has started, since `extendSession` makes its token from this
      // name. A refused login leaves the earlier name in place.
      books.username = username;
    },
    extendSession: async () => startSession(books.username, true),
    getTermsAndConditions: async () => termsAndConditions,

    getTokenInfo: async () => tokenInfo(),
    checkIfTokenAssigned: async () => tokenInfo(),
    checkIfHardTokenRequested: async () => ({ requested: false }),
    requestHardToken: async () => {},
    assignHardToken: async serialNumber => {
      // The first three characters decide: a serial number starting with 404 or 409 is refused.
      // Any other is accepted without changing `books`.
      refuse({ 404: 404, 409: 409 }, serialNumber.slice(0, 3));
    },
    assignSoftToken: async () => {
      books.hasSoftToken = true;
      return { distributionDetails: softTokenDistribution };
    },
    setupRsaProfile: async () => {
      books.hasSoftToken = false;
    },
    setRsaPin: async () => {},
    unAssignRsaToken: async serialNumber => {
      // Here the whole serial number must match. The refusal comes before the flag changes, so the
      // soft token stays.
      refuse({ '0000': 400 }, serialNumber);
      books.hasSoftToken = false;
    },
    rsaTokenSwitchUnassign: async () => {
      // If this throws a challenge, the soft token remains assigned until a later call gets past
      // it.
      handleRsaExceptions('initChal', caller);
      books.hasSoftToken = false;
    },
    tokenResync: async () => {
      throw refusals[401];
    },
    tokenResyncNext: async () => {},
  } satisfies Partial<BankApi>;
}

const provisioningService = 'tokens.zavorabank.example/ctkip/services/CtkipService';

/**
 * Made once when the module loads, so the random number in the address is the same for each
 * assignment. It may stand below the functions because `assignSoftToken` reads it only when
 * called.
 */
const softTokenDistribution = {
  baseUrl: `https://${provisioningService}`,
  activationCode: '60418372',
  activationUrl: `http://127.0.0.1/securid/ctkip?scheme=https&url=${provisioningService}&activationCode=${Math.floor(Math.random() * 1_000_000_000)}`,
};
