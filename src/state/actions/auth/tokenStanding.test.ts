import { tokenStanding } from './tokenStanding';

const past = '2020-01-31';
const future = '2999-01-31';
const token = {
  hasToken: true,
  tokenType: 'hard',
  isPinSet: true,
  softTokenDistribution: null,
  isLinkedToRSAApp: null,
  tokenSerialNumber: '1',
  expirationDate: future,
} as const;

test.each([
  ['a good one', {}, 'usable'],
  ['none', { hasToken: false, expirationDate: past }, 'missing'],
  ['one without a PIN', { isPinSet: false, expirationDate: past }, 'pinNotSet'],
  ['a soft one never linked', { tokenType: 'soft', isLinkedToRSAApp: false }, 'notLinked'],
  ['a hard one, which has no link', { isLinkedToRSAApp: false }, 'usable'],
  ['an expired one', { expirationDate: past }, 'expired'],
  ['an expired one without a number', { expirationDate: past, tokenSerialNumber: '' }, 'usable'],
  ['one without a date', { expirationDate: null }, 'usable'],
  ['a soft one, whose own date counts', { softTokenDistribution: { expireDate: past } }, 'expired'],
  ['a soft one without a date', { softTokenDistribution: {}, expirationDate: past }, 'usable'],
] as const)('%s', (_, changes, standing) => {
  expect(tokenStanding({ ...token, ...changes })).toBe(standing);
});
