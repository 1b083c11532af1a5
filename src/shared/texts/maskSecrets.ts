import { isRecord } from '../isRecord';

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
    'otp',
    'tokenCode',
    'authenticationToken',
    'verificationCode',
    'sessionToken',
    'session-id',
    'sessionId',
    'apiKey',
    'activationCode',
    'activationUrl',
    'apptentive',
    'firebaseRegistrationToken',
    'trn',
    'debitSubString',
    'debitCardNumber',
    'cardNumber',
    // A payee's account, which may be a whole card number.
    'merchantFieldValue',
  ].map(name => name.toLowerCase()),
);

type Fields = Readonly<Record<string, unknown>>;

const maskWithin = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(maskWithin);
  return isRecord(value) ? maskSecrets(value) : value;
};

/** A copy to log or to show, with credentials, card digits and tax numbers masked at any depth. */
export const maskSecrets = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      secretNames.has(name.toLowerCase()) ? mask : maskWithin(value),
    ]),
  );
