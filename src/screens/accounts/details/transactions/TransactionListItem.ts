import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { isCard } from '@/shared/products/accounts';
import type { Account, AccountTransaction, CreditCardTransaction } from '@/shared/types/accounts';
import type { KnownDetails } from '../useKnownDetails';

type Transaction = AccountTransaction | CreditCardTransaction;

/** One transaction as the list shows it. */
export type TransactionListItem = {
  readonly transaction: Transaction;
  readonly isCreditCard: boolean;
  /** Has the heading of its day above it. */
  readonly opensDay: boolean;
};

/** Every transaction (""), only credits ("C"), or only debits ("D"). */
export type FilterCriterion = '' | 'C' | 'D';

const none: readonly Transaction[] = [];

export const transactionsOf = (account: Account, details: KnownDetails | undefined) =>
  (isCard(account)
    ? details?.creditCardBalances?.transactions
    : details?.selectedAccountTransactions) ?? none;

/** The chosen transactions in the bank's order. Their dates are left to the rows that show. */
export function listTransactions(
  transactions: readonly Transaction[],
  criterion: FilterCriterion,
  isCreditCard: boolean,
): TransactionListItem[] {
  const chosen = transactions.filter(
    ({ transactionType }) => criterion === '' || transactionType === criterion,
  );
  return chosen.map((transaction, index) => ({
    transaction,
    isCreditCard,
    opensDay: transaction.transactionDate !== chosen[index - 1]?.transactionDate,
  }));
}

/** A card's day goes by when its first transaction was booked. */
export function dayHeadingOf({ transaction, isCreditCard }: TransactionListItem): string {
  const postDate = 'transactionPostDate' in transaction ? transaction.transactionPostDate : '';
  const day = longDate(postDate || transaction.transactionDate);
  return isCreditCard ? `${day}  | Post Date` : day;
}

export const transactionDateOf = ({ transaction }: TransactionListItem): string =>
  `${longDate(transaction.transactionDate)} | TXN Date`;

const longDate = (day: string): string => formatDay(day, dateTimeFormats.date.extended) ?? day;
