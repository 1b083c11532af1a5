/*
 * Builds tokens around a known record to check which spellings readTokenClaims accepts and that it
 * answers undefined, without throwing, for the rest.
 */
import { encode, fromBase64, toBase64 } from '../texts/base64';
import { readTokenClaims } from './tokenClaims';

/**
 * These 59 bytes make the two encodings differ: Base64 ends in one "=", and ">c~" becomes "PmN+"
 * there but "PmN-" in base64url.
 */
const claims = { crmId: '123', firstName: 'José 😀', 'span-id': 'a?b>c~' };
const base64 = Buffer.from(JSON.stringify(claims)).toString('base64');
const base64url = Buffer.from(JSON.stringify(claims)).toString('base64url');

test.each([
  ['Base64 with padding', `head.${base64}.signature`],
  ['base64url without padding', `head.${base64url}.signature`],
  ['behind its scheme', `Bearer head.${base64url}.signature`],
])('claims are read from %s', (_, token) => {
  expect(readTokenClaims(token)).toEqual(claims);
});

// The first two rows have no second part, while "[1]" parses as JSON, so only isRecord turns it
// away.
test.each([
  ['nothing', ''],
  ['one part', 'token'],
  ['no Base64', 'head.!!!.signature'],
  ['no JSON', `head.${toBase64('{')}.signature`],
  ['no record', `head.${toBase64('[1]')}.signature`],
  ['no UTF-8', `head.${Buffer.from([0x22, 0xff, 0x22]).toString('base64')}.signature`],
])('a token of %s has no claims', (_, token) => {
  expect(readTokenClaims(token)).toBeUndefined();
});

test('a record in a header is the Base64 of its UTF-8 JSON', () => {
  expect(encode(claims)).toBe(base64);
  expect(encode({})).toBe('e30=');
  expect(encode(null)).toBe('bnVsbA==');
  expect(fromBase64(encode(claims))).toBe(JSON.stringify(claims));
});
