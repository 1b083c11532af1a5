import { getIpAddress } from '@/platform/network/ipAddress';
import { platformOS } from '@/platform/platformOS';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import type { Caller } from './Caller';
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
  { traceId, apiKey, sessionId, session }: Caller,
): Record<string, string> =>
  present({
    'span-id': traceId,
    'X-API-KEY': apiKey.replace(/\s/g, ''),
    'session-id': row.sessionId && sessionId,
    Authorization: session && `Bearer ${session.sessionToken}`,
    Cookie: session?.cookie,
    Accept: row.method === 'GET' ? undefined : 'application/json',
    'Content-Type': row.method === 'GET' ? undefined : 'application/json',
  });

/** The customer's answer to a pending token challenge, as the bank wants it; empty without one. */
export function getRsaChallengeHeaders({ challenge }: Caller): Record<string, string> {
  const isFirst = challenge?.detail === 'OTP+PIN required';
  if (!challenge || (!isFirst && !challenge.message)) return {};

  const needsNextCode = !isFirst && challenge.message === 'NEW_CODE_REQUIRED';
  return {
    'X-RSA-AA-ACTION-CODE': 'CHALLENGE',
    'X-RSA-AA-SESSION-ID': challenge.rsaAASessionId,
    'X-RSA-AA-TRANSACTION-ID': challenge.rsaAATransactionId,
    ...(!isFirst && { 'X-RSA-AM-CODE': challenge.code }),
    ...(needsNextCode
      ? { 'X-RSA-OTP': challenge.otp, 'X-RSA-AUTHENTICATION-TOKEN': challenge.authenticationToken }
      : { 'X-RSA-PASSCODE': challenge.otp }),
  };
}

const present = (headers: Readonly<Record<string, unknown>>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).filter(
      (header): header is [string, string] => typeof header[1] === 'string',
    ),
  );
