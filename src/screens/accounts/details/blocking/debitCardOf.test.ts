/*
 * Starts from a card that meets all the conditions and changes one field per case, so a refusal is
 * down to that field alone.
 */
import { savings } from '@tests/samples';
import { debitCardOf } from './debitCardOf';

const linkedTo = (accountNumber: string) => [
  { accountNumber, type: 'SAVINGS', isDefault: true, schemeType: '' },
];
const card = {
  product: 'Zav Visa Debit',
  cardStatus: 'NORM',
  maskedCardNumber: '402913******5518',
  linkedAccounts: linkedTo(savings.accountNumber),
};

// HOT is a known state and still yields the card, whereas LOST isn't and yields undefined.
test.each([
  ['an active card', {}, true],
  ['a restricted card', { cardStatus: 'HOT' }, true],
  ['an unknown state', { cardStatus: 'LOST' }, false],
  ['another brand', { product: 'LUMIO' }, false],
  ['a card of another account', { linkedAccounts: linkedTo('1') }, false],
])('%s', (_, changes, isShown) => {
  expect(debitCardOf(savings, { ...card, ...changes }) !== undefined).toBe(isShown);
});
