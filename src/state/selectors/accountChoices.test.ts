import type { BankAccount } from '@/shared/types/accounts';
import { getEligibleAccountsForTransaction, getSortedAccountsList } from './accountChoices';

const account = (
  accountNumber: string,
  accountType: BankAccount['accountType'],
  specificAccountType = '',
): BankAccount => ({
  accountNumber,
  accountType,
  specificAccountType,
  accountName: '',
  currency: 'JMD',
  accountBalance: '1',
  availableBalance: '1',
});
const savings = account('savings', 'SAVINGS');
const compulsory = account('compulsory', 'SAVINGS', 'COMSA - COMPULSORY SAVINGS');
const card = {
  serialNumber: 'card',
  cardNumber: '',
  cardType: 'Visa',
  productName: '',
  availableBalance: 1,
  currency: 'JMD',
  status: '',
  primaryCard: '',
  expiryDate: '',
};
const choice = {
  creditCards: [card],
  bankAccounts: [savings, compulsory, account('loan', 'LOANS'), account('t', 'TERM DEPOSITS')],
  sourceAccount: savings,
};

test.each([
  ['the source keeps the account chosen for it', 'source', false, [savings, compulsory]],
  ['the destination is another account', 'destination', false, [compulsory]],
  ['cards come first', 'source', true, [card, savings, compulsory]],
] as const)('%s', (_, side, withCards, accounts) =>
  expect(getSortedAccountsList({ ...choice, side, withCards })).toEqual(accounts),
);

test('compulsory savings pay no top-up', () => {
  expect(getEligibleAccountsForTransaction([compulsory, savings])).toEqual([savings]);
});
