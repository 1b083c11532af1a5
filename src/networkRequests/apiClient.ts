import { env } from '@/shared/environment';
import { isRecord } from '@/shared/isRecord';
import type { SessionTokenRecord } from '@/shared/session/appToken';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { actionTypes } from '@/state/actionTypes';
import type { StoreTools } from '@/state/thunk';
import type { BankApi } from './BankApi';
import type { Endpoint } from './endpoint';
import { endpoints } from './endpoints';
import { exchange } from './exchange';
import { followSession } from './followSession';
import { getRsaChallengeHeaders, readDeviceHeaders, sessionHeaders } from './headers';

/**
 * The bank over the network, asked with the token of a session or without one. The state that it is
 * handed also holds the token code that this request alone may carry.
 */
export function createApiClient(tools: StoreTools, session: SessionTokenRecord | null): BankApi {
  const rows: Readonly<Record<string, Endpoint>> = endpoints;
  const operations = Object.entries(rows).map(([name, row]) => {
    const ownSession = row.withoutSession ? null : session;
    return [name, (...values: never) => call(row, values, tools, ownSession)] as const;
  });
  // Each row became the very operation that the type derives from it.
  return Object.fromEntries(operations) as BankApi;
}

async function call<Arguments extends readonly unknown[], Result>(
  row: Endpoint<Arguments, Result>,
  values: Arguments,
  { dispatch, getState }: StoreTools,
  session: SessionTokenRecord | null,
): Promise<Result> {
  const [deviceHeaders, body] = await Promise.all([readDeviceHeaders(row), row.body?.(...values)]);

  // From here to the sending nothing waits: the state is that of one moment.
  const state = getState();
  const challengeHeaders = row.challenge ? getRsaChallengeHeaders(state) : {};
  const startsTimer = row.startsTimer?.(...values);
  const endpoint = typeof row.path === 'string' ? row.path : row.path(...values);

  if (startsTimer === undefined && !state.global.requestMade) {
    dispatch({ type: actionTypes.SET_REQUEST_MADE_STATUS, payload: true });
  }

  const askedAt = Date.now();
  const answer = await exchange(env.MOBILE_API_URL, {
    requestName: typeof row.requestName === 'string' ? row.requestName : row.requestName(...values),
    method: row.method,
    url: endpoint,
    headers: { ...deviceHeaders, ...sessionHeaders(row, state, session), ...challengeHeaders },
    body,
    timeoutPeriod: row.timeoutPeriod ?? 30_000,
  });

  const rsaCookie = answer.headers.get('x-rsa-aa-cookie');
  if (rsaCookie !== null && rsaCookie !== deviceHeaders['X-RSA-AA-COOKIE']) {
    void storeDataToAsyncStorage('cookie', rsaCookie);
  }

  // Every logout draws a new trace id: an answer to an older one says nothing of today's session.
  if (getState().traceId.traceId === state.traceId.traceId) {
    followSession(answer, { endpoint, session, state, startsTimer, askedAt });
  }
  // A refusal is one, also where it says nothing.
  if (!answer.ok) throw isRecord(answer.body) ? answer.body : {};
  return row.read(answer.body);
}
