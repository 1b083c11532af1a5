import { homeCurrency } from '@/shared/money/currencies';
import { roundToCents, sumMoney } from '@/shared/money/money';
import type { AccountTransaction } from '@/shared/types/accounts';
import { bankDay } from './bankClock';
import type { Books } from './books';

type Movement = {
  /** An account's number or a card's. Others belong to nobody here, and nothing happens. */
  readonly account: string;
  readonly type: AccountTransaction['transactionType'];
  /** In the account's own currency. */
  readonly amount: number;
  readonly description: string;
};

const holderOf = (books: Books, account: string) =>
  books.accounts.find(it => it.accountNumber === account) ??
  books.creditCards.find(it => it.cardNumber === account);

export const currencyOf = (books: Books, account: string): string =>
  holderOf(books, account)?.currency ?? homeCurrency;

/** Moves money on an account or a card of the customer: the balance and the list of transactions. */
export function enter(books: Books, { account, type, amount, description }: Movement) {
  if (!holderOf(books, account)) return;

  const moved = roundToCents(amount);
  const change = type === 'C' ? moved : -moved;
  const changed = (balance: string) => sumMoney([balance, change]).toFixed(2);

  books.accounts = books.accounts.map(it =>
    it.accountNumber === account
      ? {
          ...it,
          accountBalance: changed(it.accountBalance),
          availableBalance: changed(it.availableBalance),
        }
      : it,
  );
  books.creditCards = books.creditCards.map(it =>
    it.cardNumber === account
      ? { ...it, availableBalance: sumMoney([it.availableBalance, change]) }
      : it,
  );
  books.entries = [
    {
      account,
      transaction: {
        transactionId: `S${books.nextNumber()}`,
        transactionType: type,
        transactionAmount: moved,
        transactionDate: bankDay(),
        transactionDesc: description,
      },
    },
    ...books.entries,
  ];
}
