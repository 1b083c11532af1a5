import { createSelector } from '@reduxjs/toolkit';
import { isCard } from '@/shared/products/accounts';
import type { Account, AccountAlias, BankAccount } from '@/shared/types/accounts';
import type { AppState } from '../rootReducer';

/** Accounts with a nickname come first, by nickname; the others keep the bank's order. */
function byNickname({ alias: a }: BankAccount, { alias: b }: BankAccount): number {
  if (a && b) return a.localeCompare(b);
  return Number(Boolean(b)) - Number(Boolean(a));
}

function withNickname(account: BankAccount, aliases: readonly AccountAlias[]): BankAccount {
  const entry = aliases.find(({ accountNumber }) => accountNumber === account.accountNumber);
  return entry ? { ...account, alias: entry.alias } : account;
}

/** The bank accounts of every type, with their nicknames. */
export const selectBankAccounts = createSelector(
  [
    (state: AppState) => state.finacleAccounts.allAccounts,
    (state: AppState) => state.accountAlias.accountAliases,
  ],
  (accounts, aliases) => accounts.map(account => withNickname(account, aliases)).sort(byNickname),
);

const selectAccountsOfTypes = (...types: readonly BankAccount['accountType'][]) =>
  createSelector([selectBankAccounts], accounts =>
    types.flatMap(type => accounts.filter(({ accountType }) => accountType === type)),
  );

export const selectSavingsCheckings = selectAccountsOfTypes('SAVINGS', 'CHEQUING');
export const selectLoans = selectAccountsOfTypes('LOANS');
export const selectTermDeposits = selectAccountsOfTypes('TERM DEPOSITS');

/** What the customer holds with the bank, loans apart. */
export const selectBankHoldings = createSelector(
  [selectSavingsCheckings, selectTermDeposits],
  (accounts, deposits) => [...accounts, ...deposits],
);

/** The same account as the bank last told of it, under its present nickname. */
export function selectLatest(state: AppState, account: BankAccount): BankAccount;
export function selectLatest(state: AppState, account: Account): Account;
export function selectLatest(state: AppState, account: Account): Account {
  const latest = isCard(account)
    ? state.primeAccounts.creditCards.find(
        ({ serialNumber }) => serialNumber === account.serialNumber,
      )
    : selectBankAccounts(state).find(
        ({ accountNumber }) => accountNumber === account.accountNumber,
      );
  return latest ?? account;
}
