import { card, savings } from '@tests/samples';
import { formatBalance } from '../money/money';
import { getBalance, getBalanceTitle, isLoanOrDeposit, isOverBalance } from './accounts';
import { getCardDetails } from './cards';

test.each([
  ['LOANS', 'Balance', true],
  ['TERM DEPOSITS', 'Account Balance', true],
  ['SAVINGS', 'Account Balance', false],
] as const)('%s: "%s", loan or deposit %p', (accountType, title, isOne) => {
  expect(getBalanceTitle({ ...savings, accountType })).toBe(title);
  expect(isLoanOrDeposit(accountType)).toBe(isOne);
});

test.each([
  ['0', '25', 'JMD 25.00'],
  ['0', '', 'JMD 0.00'],
  ['', '', 'JMD –'],
])('a balance of %p with %p available reads %s', (accountBalance, availableBalance, text) => {
  const balance = getBalance({ ...savings, accountBalance, availableBalance });
  expect(formatBalance('JMD', balance)).toBe(text);
});

test.each([
  ['50', false],
  ['49.99', true],
  ['0', true],
  ['', false],
])('50 is more than %p available: %p', (availableBalance, isOver) =>
  expect(isOverBalance(50, { ...savings, availableBalance })).toBe(isOver),
);

test('a card names what is available', () => {
  expect(getBalanceTitle(card)).toBe('Available Balance');
});

test.each([
  ['VISA', 'ZAV Visa Gold', 'creditCardVisa', 'GOLD'],
  ['Mastercard', 'ZAV International Mastercard', 'creditCardMastercard', 'ZAV INTL'],
  ['VANTEX', 'Platinum Travel Business', 'creditCardVantex', 'PLAT TRAVEL'],
  ['visa', 'Signature', 'creditCardVisa', 'SIGN...'],
  ['visa', '', 'creditCardVisa', '...'],
  ['constructor', 'Gold', undefined, 'GOLD'],
])('%s %s: %s, "%s"', (cardType, productName, logo, shortName) => {
  expect(getCardDetails(cardType, productName)).toMatchObject({ productName: shortName });
  expect(getCardDetails(cardType, productName).logo).toBe(logo);
});
