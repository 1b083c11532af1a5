import { env } from '@/shared/environment';
import { isRecord } from '@/shared/isRecord';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import type { BankApi } from './BankApi';
import type { Caller } from './Caller';
import type { Endpoint } from './endpoint';
import { endpoints } from './endpoints';
import { exchange } from './exchange';
import { followSession, noteRequest } from './followSession';
import { getRsaChallengeHeaders, readDeviceHeaders, sessionHeaders } from './headers';

/** The bank over the network. */
export function createApiClient(caller: Caller): BankApi {
  const rows: Readonly<Record<string, Endpoint>> = endpoints;
  const operations = Object.entries(rows).map(([name, row]) => {
    const ownCaller = row.withoutSession ? { ...caller, session: null } : caller;
    return [name, (...values: never) => call(row, values, ownCaller)] as const;
  });
  // Each row became the very operation that the type derives from it.
  return Object.fromEntries(operations) as BankApi;
}

async function call<Arguments extends readonly unknown[], Result>(
  row: Endpoint<Arguments, Result>,
  values: Arguments,
  caller: Caller,
): Promise<Result> {
  const [deviceHeaders, body] = await Promise.all([readDeviceHeaders(row), row.body?.(...values)]);
  const challengeHeaders = row.challenge ? getRsaChallengeHeaders(caller) : {};
  const startsTimer = row.startsTimer?.(...values);
  const endpoint = typeof row.path === 'string' ? row.path : row.path(...values);

  noteRequest(row, caller);

  const askedAt = Date.now();
  const answer = await exchange(env.MOBILE_API_URL, {
    requestName: typeof row.requestName === 'string' ? row.requestName : row.requestName(...values),
    method: row.method,
    url: endpoint,
    headers: { ...deviceHeaders, ...sessionHeaders(row, caller), ...challengeHeaders },
    body,
    timeoutPeriod: row.timeoutPeriod ?? 30_000,
  });

  const rsaCookie = answer.headers.get('x-rsa-aa-cookie');
  if (rsaCookie !== null && rsaCookie !== deviceHeaders['X-RSA-AA-COOKIE']) {
    void storeDataToAsyncStorage('cookie', rsaCookie);
  }

  followSession(answer, { endpoint, caller, startsTimer, askedAt });
  // A refusal is one, also where it says nothing.
  if (!answer.ok) throw isRecord(answer.body) ? answer.body : {};
  return row.read(answer.body);
}
