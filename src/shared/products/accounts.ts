import { type DestinationType, destinationType } from '../constants';
import type { Account } from '../types/accounts';

/** The caption of an account's balance. Credit cards have no account type. */
export function getBalanceTitle(account: { readonly accountType?: string | null }): string {
  if (!account.accountType) return 'Available Balance';
  return account.accountType === 'LOANS' ? 'Balance' : 'Account Balance';
}

/** What an account's card names as its worth. An empty balance gives way to what is available. */
export const getBalance = (account: Account): string | number =>
  'accountBalance' in account && Number(account.accountBalance)
    ? account.accountBalance
    : account.availableBalance;

/** Loans and term deposits can't send money and list no transactions. */
export const isLoanOrDeposit = (accountType: string | null | undefined): boolean =>
  /LOANS|TERM DEPOSITS/.test(accountType ?? '');

type DestinationId = 'accountNumber' | 'beneficiaryId' | 'id';

const destinationIds: Readonly<Partial<Record<DestinationType, DestinationId>>> = {
  [destinationType.INTERNAL_OWN]: 'accountNumber',
  [destinationType.INTERNAL_OTHER]: 'id',
  [destinationType.EXTERNAL_ACH]: 'beneficiaryId',
  [destinationType.EXTERNAL_RTGS]: 'beneficiaryId',
};

/** The field of a destination that names it in a transfer request. */
export const getDestinationId = (type: DestinationType): DestinationId | undefined =>
  destinationIds[type];
