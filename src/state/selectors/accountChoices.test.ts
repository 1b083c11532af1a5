import { account, card, savings } from '@tests/samples';
import type { BankAccount } from '@/shared/types/accounts';
import { getEligibleAccountsForTransaction, getSortedAccountsList } from './accountChoices';

const compulsory = { ...account('2'), specificAccountType: 'COMSA - COMPULSORY SAVINGS' };
const loan: BankAccount = { ...account('3'), accountType: 'LOANS' };
const deposit: BankAccount = { ...account('4'), accountType: 'TERM DEPOSITS' };
const choice = {
  creditCards: [card],
  bankAccounts: [savings, compulsory, loan, deposit],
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
