import { date, dateTimeFormats } from '../../../../shared/dates';
import type {
  Account,
  AccountTransaction,
  CreditCardTransaction,
} from '../../../../shared/types/accounts';
import type { KnownDetails } from '../useKnownDetails';

/** One transaction as the list shows it. */
export type TransactionListItem = {
  readonly description: string;
  readonly amount: number;
  readonly transactionType: string;
  readonly transactionDate: string;
  readonly isCreditCard: boolean;
  /** Stands above the first transaction of a day. */
  readonly dayHeading?: string;
};

/** Every transaction (""), only credits ("C"), or only debits ("D"). */
export type FilterCriterion = '' | 'C' | 'D';

type Transaction = AccountTransaction | CreditCardTransaction;

const none: readonly Transaction[] = [];

export const transactionsOf = (account: Account, details: KnownDetails | undefined) =>
  ('serialNumber' in account
    ? details?.creditCardBalances?.transactions
    : details?.selectedAccountTransactions) ?? none;

/** The chosen transactions in the bank's order, with a heading where a day begins. */
export function listTransactions(
  transactions: readonly Transaction[],
  criterion: FilterCriterion,
  isCreditCard: boolean,
): TransactionListItem[] {
  let lastDate: string | undefined;
  let transactionDate = '';

  return transactions
    .filter(({ transactionType }) => criterion === '' || transactionType === criterion)
    .map(transaction => {
      const item = {
        description: transaction.transactionDesc,
        amount: transaction.transactionAmount,
        transactionType: transaction.transactionType,
        isCreditCard,
      };
      if (transaction.transactionDate === lastDate) return { ...item, transactionDate };

      lastDate = transaction.transactionDate;
      transactionDate = `${longDate(lastDate)} | TXN Date`;
      return { ...item, transactionDate, dayHeading: headingOf(transaction, isCreditCard) };
    });
}

function headingOf(transaction: Transaction, isCreditCard: boolean): string {
  const postDate = 'transactionPostDate' in transaction ? transaction.transactionPostDate : '';
  const day = longDate(postDate || transaction.transactionDate);
  return isCreditCard ? `${day}  | Post Date` : day;
}

const longDate = (day: string): string =>
  (day && date(day).format(dateTimeFormats.date.extended)) || day || '';
