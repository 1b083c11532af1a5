import { isRecord } from './isRecord';

const mask = '••••••';

const secretNames = new Set(
  [
    'Authorization',
    'Cookie',
    'set-cookie',
    'X-API-KEY',
    'X-RSA-AA-COOKIE',
    'X-RSA-PASSCODE',
    'X-RSA-OTP',
    'X-RSA-AUTHENTICATION-TOKEN',
    'password',
    'passwordConfirm',
    'quickSendPassword',
    'pin',
    'encryptedPin',
    'otp',
    'tokenCode',
    'authenticationToken',
    'verificationCode',
    'sessionToken',
    'apiKey',
    'trn',
    'debitSubString',
    'debitCardNumber',
  ].map(name => name.toLowerCase()),
);

/** A copy to log or to show, in which credentials, card digits and tax numbers are masked at any depth. */
export function maskSecrets<Value>(value: Value): Value;
export function maskSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(item => maskSecrets(item));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      secretNames.has(name.toLowerCase()) ? mask : maskSecrets(field),
    ]),
  );
}
