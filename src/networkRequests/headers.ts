import { getIpAddress } from '@/platform/network/ipAddress';
import { platformOS } from '@/platform/platformOS';
import type { SessionTokenRecord } from '@/shared/session/appToken';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import type { AppState } from '@/state/rootReducer';
import { encodedRsaAADeviceInfo } from './deviceInfo';
import type { Endpoint } from './endpoint';

/** What the device has to say in the headers. Each part is looked up while the others are. */
export async function readDeviceHeaders(row: Endpoint): Promise<Record<string, string>> {
  const [deviceInfo, rsaCookie, ipAddress] = await Promise.all([
    row.device && encodedRsaAADeviceInfo(),
    getDataFromAsyncStorage('cookie'),
    getIpAddress(),
  ]);
  return present({
    'X-RSA-AA-DEVICE-INFO': deviceInfo,
    'X-RSA-AA-COOKIE': rsaCookie,
    'ANALYTICS-DEVICE-OS': platformOS,
    'ANALYTICS-DEVICE-IP': ipAddress,
    'X-FORWARDED-FOR': ipAddress,
  });
}

/** What the app knows of itself and of its session. */
export const sessionHeaders = (
  row: Endpoint,
  { traceId, apiKey, auth }: AppState,
  session: SessionTokenRecord | null,
): Record<string, string> =>
  present({
    'span-id': traceId.traceId,
    'X-API-KEY': apiKey.apiKey.replace(/\s/g, ''),
    'session-id': row.sessionId && auth.sessionId,
    Authorization: session && `Bearer ${session.sessionToken}`,
    Cookie: session?.cookie,
    Accept: row.method === 'GET' ? undefined : 'application/json',
    'Content-Type': row.method === 'GET' ? undefined : 'application/json',
  });

/** The customer's answer to a pending token challenge, as the bank wants it; empty without one. */
export function getRsaChallengeHeaders({ rsa }: AppState): Record<string, string> {
  const isFirst = rsa.detail === 'OTP+PIN required';
  if (!rsa.otp || (!isFirst && !rsa.message)) return {};

  const needsNextCode = !isFirst && rsa.message === 'NEW_CODE_REQUIRED';
  return {
    'X-RSA-AA-ACTION-CODE': 'CHALLENGE',
    'X-RSA-AA-SESSION-ID': rsa.rsaAASessionId,
    'X-RSA-AA-TRANSACTION-ID': rsa.rsaAATransactionId,
    ...(!isFirst && { 'X-RSA-AM-CODE': rsa.code }),
    ...(needsNextCode
      ? { 'X-RSA-OTP': rsa.otp, 'X-RSA-AUTHENTICATION-TOKEN': rsa.authenticationToken }
      : { 'X-RSA-PASSCODE': rsa.otp }),
  };
}

const present = (headers: Readonly<Record<string, unknown>>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).filter(
      (header): header is [string, string] => typeof header[1] === 'string',
    ),
  );
