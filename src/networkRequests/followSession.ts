import { env } from '@/shared/environment';
import { ParseError } from '@/shared/errors';
import { sessionEvents } from '@/shared/events/sessionEvents';
import { isRecord } from '@/shared/isRecord';
import { SessionTimeout } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { readTokenClaims, type TokenClaims } from '@/shared/session/tokenClaims';
import type { Caller } from './Caller';
import type { Endpoint } from './endpoint';
import type { Answer } from './exchange';

type Circumstances = {
  /** The path that was asked. */
  readonly endpoint: string;
  readonly caller: Caller;
  /** When the bank was asked, in milliseconds since 1970. */
  readonly askedAt: number;
  /** Undefined where no new token is due. */
  readonly startsTimer: boolean | undefined;
};

/** A session is extended only while the customer does something: asks for more than a token. */
export function noteRequest(row: Endpoint | undefined, caller: Caller) {
  if (!row?.startsTimer && caller.isSessionAlive()) sessionEvents.send({ kind: 'used' });
}

/** Does what an answer means for the session: goes on with a new token, or says that it is over. */
export function followSession(answer: Answer, circumstances: Circumstances) {
  const { caller, startsTimer } = circumstances;
  // An answer to a session that was left says nothing of today's.
  if (!caller.isSessionAlive()) return;

  const { session } = caller;
  if (session && isInvalidated(answer)) {
    sessionEvents.send({ kind: 'invalidated' });
  } else if (startsTimer !== undefined) {
    const sessionToken = answer.headers.get('authorization')?.slice('Bearer '.length) ?? '';
    const claims = readTokenClaims(sessionToken);
    if (claims) {
      keepToken(sessionToken, claims, answer.headers);
      startSession(claims, circumstances);
    } else if (session && answer.status === 401) {
      sessionEvents.send({ kind: 'refused' });
    } else if (!session && answer.ok) {
      throw new ParseError('The login brought no readable session token');
    }
  }
}

const isInvalidated = ({ status, body }: Answer) =>
  status === 401 && isRecord(body) && body.details === 'Session has been invalidated.';

/** Not waited for: storage answers in the order asked, so the next reader finds this token. */
function keepToken(sessionToken: string, { exp, lifetime }: TokenClaims, headers: Headers) {
  const cookie = env.ENVIRONMENT === 'development' ? headers.get('set-cookie') : null;
  void appAuthToken.storeSessionToken({
    sessionToken,
    expiry: exp,
    lifetime,
    ...(cookie && { cookie }),
  });
}

/** A token that was made for another run of the app ends the session instead. */
function startSession(claims: TokenClaims, circumstances: Circumstances) {
  const { askedAt, endpoint, caller, startsTimer } = circumstances;
  const { traceId } = caller;
  const conflictId = String(claims['span-id'] ?? '');
  if (conflictId && conflictId !== traceId) {
    const crmId = String(claims.crmId ?? '');
    sessionEvents.send({
      kind: 'mismatched',
      discrepancy: { conflictType: 'span-id', spanId: traceId, crmId, conflictId, endpoint },
    });
  } else if (startsTimer) {
    // The bank counts from its answer, which may have taken long to arrive.
    SessionTimeout.reset(Number(claims.lifetime), askedAt);
  }
}
