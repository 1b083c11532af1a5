import {
  isChallenge,
  isEmptyError,
  ParseError,
  statusOf,
  TimeoutError,
  TransportError,
} from './errors';

test.each([
  [undefined, true],
  [null, true],
  [{}, true],
  ['<html>', true],
  [[], true],
  [new TransportError('No connection'), true],
  [new TimeoutError(30000), true],
  [new ParseError('Unexpected token'), true],
  [new TypeError('Network request failed'), true],
  [{ status: 500 }, false],
  [{ error: 'INVALID_PIN' }, false],
])('%p says nothing: %p', (error, isEmpty) => {
  expect(isEmptyError(error)).toBe(isEmpty);
});

test('a time-out tells how long it waited', () => {
  expect(new TimeoutError(45000).message).toBe('Network timeout after 45000ms');
  expect(new TimeoutError(45000)).toBeInstanceOf(TransportError);
});

test.each([
  [{ status: 403 }, '403'],
  [{ status: '403' }, '403'],
  [{ status: '403 FORBIDDEN' }, '403'],
  [{ status: 'FORBIDDEN' }, ''],
  [{ status: null }, ''],
  [{}, ''],
  [undefined, ''],
  [new TimeoutError(400), ''],
])('the status of %p is %p', (error, status) => {
  expect(statusOf(error)).toBe(status);
});

test.each([
  [{ status: 401, rsaAAActionCode: 'CHALLENGE' }, true],
  [{ status: '401 UNAUTHORIZED', rsaAAActionCode: 'CHALLENGE' }, true],
  [{ status: '401', rsaAAActionCode: 'CHALLENGE', message: 'NEXT_CODE_BAD' }, true],
  [{ status: '401', rsaAAActionCode: 'CHALLENGE', message: 'TOKEN_LOST' }, false],
  [{ status: '401', rsaAAActionCode: '' }, false],
  [{ status: '401' }, false],
  [{ status: '403', rsaAAActionCode: 'DENY' }, false],
  [undefined, false],
])('%p is a challenge: %p', (error, expected) => {
  expect(isChallenge(error)).toBe(expected);
});
