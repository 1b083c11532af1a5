import { toBase64 } from '@/shared/texts/base64';
import { customer } from '../customer';

const lifetime = 5 * 60 * 1000;

/** Lasts five minutes. Only customers with a security token have the first of the roles. */
export const sessionToken = (username: string): string =>
  jsonWebToken({
    role: username === 'noRsa' ? 'USER_ROLE' : 'RSA_USER_ROLE',
    crmId: customer.crmId,
    sessionId: 'c0a80164-7e21-4b0c-93d5-2f6a8e41b7d9',
    username,
    exp: Math.floor((Date.now() + lifetime) / 1000),
    lifetime,
  });

export const jsonWebToken = (claims: object): string =>
  [{ alg: 'HS256', typ: 'JWT' }, claims, 'signed by the local bank']
    .map(part => base64Url(JSON.stringify(part)))
    .join('.');

/** Filled up with blanks, so that it needs no padding and also reads as plain Base64. */
const base64Url = (text: string) =>
  toBase64(text.padEnd(Math.ceil(text.length / 3) * 3))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');
