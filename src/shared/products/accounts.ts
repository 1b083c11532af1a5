import { isKnown } from '../money/money';
import type { Account, BankAccount, CreditCardAccount } from '../types/accounts';

export const isCard = (account: Account): account is CreditCardAccount => 'serialNumber' in account;

/** The number that the customer knows an account or card by. A card's is masked. */
export const numberOf = (account: Account): string =>
  isCard(account) ? account.cardNumber : account.accountNumber;

/** What tells an account or card from all others, also after a reload. */
export const keyOf = (account: Account): string =>
  isCard(account) ? account.serialNumber : account.accountNumber;

/** The caption of the sum that `getBalance` names. */
export function getBalanceTitle(account: Account): string {
  if (isCard(account) || !account.accountType) return 'Available Balance';
  return account.accountType === 'LOANS' ? 'Balance' : 'Account Balance';
}

/** What an account's card names as its worth. An empty balance gives way to what is available. */
export function getBalance(account: Account): string | number {
  if (!('accountBalance' in account)) return account.availableBalance;
  const { accountBalance, availableBalance } = account;
  return Number(accountBalance) || !isKnown(availableBalance) ? accountBalance : availableBalance;
}

/** An unknown balance holds no payment back: the bank decides. */
export const isOverBalance = (amount: number, { availableBalance }: Account): boolean =>
  isKnown(availableBalance) && amount > Number(availableBalance);

/** Loans and term deposits can't send money and list no transactions. */
export const isLoanOrDeposit = (accountType: string | null | undefined): boolean =>
  /LOANS|TERM DEPOSITS/.test(accountType ?? '');

/** Compulsory savings secure a loan, so the customer can't spend them. */
export const isCompulsory = ({ specificAccountType }: BankAccount): boolean =>
  specificAccountType?.includes('COMPULSORY') === true;
