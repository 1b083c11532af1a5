import { homeCurrency } from '@/shared/money/currencies';
import { convertToDifferentCurrency, type Exchange } from '@/shared/money/exchange';
import { roundToCents } from '@/shared/money/money';
import { isOverBalance } from '@/shared/products/accounts';
import type { BankAccount } from '@/shared/types/accounts';
import type { FxRate } from '@/shared/types/tools';

export type CardPayment = {
  /** In the card's currency. */
  readonly amount: number;
  readonly cardCurrency: string;
  readonly source: BankAccount | undefined;
  readonly rates: readonly FxRate[];
};

export type CardPaymentProblem = 'noSource' | 'noExchange' | 'noRate' | 'noAmount' | 'overBalance';

/** The bank exchanges only between Jamaican dollars and another currency. */
export const isJMDCrossCurrencyTransaction = (card: string, source: string | undefined): boolean =>
  Boolean(card && source) && (card === homeCurrency) !== (source === homeCurrency);

export const exchangeOf = ({ amount, cardCurrency, source, rates }: CardPayment): Exchange => ({
  amount,
  rates,
  currencies: [cardCurrency, source?.currency ?? ''],
  sourceCurrency: source?.currency ?? '',
  transferCurrency: cardCurrency,
});

/** What leaves the source, in its own currency, or why nothing can. */
export function checkCardPayment(
  payment: CardPayment,
): { readonly payable: number } | { readonly problem: CardPaymentProblem } {
  const { amount, cardCurrency, source } = payment;
  if (!source) return { problem: 'noSource' };

  const isExchange = isJMDCrossCurrencyTransaction(cardCurrency, source.currency);
  const areBothKnown = Boolean(cardCurrency && source.currency);
  if (!isExchange && areBothKnown && cardCurrency !== source.currency) {
    return { problem: 'noExchange' };
  }

  const value = isExchange ? convertToDifferentCurrency(exchangeOf(payment))?.value : amount;
  if (value === undefined) return { problem: 'noRate' };
  const payable = roundToCents(value);
  if (payable === 0) return { problem: 'noAmount' };
  return isOverBalance(payable, source) ? { problem: 'overBalance' } : { payable };
}
