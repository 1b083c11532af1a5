import { homeCurrency } from '@/shared/money/currencies';
import { type Amount, formatLargeNumber, formatMoney, sumMoney } from '@/shared/money/money';
import { joinStringsWithBullet } from '@/shared/texts/strings';

/** What every kind of account may tell of its worth. */
type Holding = {
  readonly currency?: string;
  readonly accountBalance?: Amount;
  readonly availableBalance?: Amount;
  readonly portfolioAmount?: Amount;
};

/** A zero balance gives way to the next one. */
const worthOf = ({ accountBalance, availableBalance, portfolioAmount }: Holding): Amount =>
  [accountBalance, availableBalance, portfolioAmount].map(Number).find(Boolean);

const mainCurrencies = ['USD', homeCurrency];

function byCurrency([a]: readonly [string, number], [b]: readonly [string, number]): number {
  const rank = mainCurrencies.indexOf(b) - mainCurrencies.indexOf(a);
  return rank || a.localeCompare(b);
}

/** The totals of a category's accounts, currency by currency; large ones are shortened beside others. */
export function getCategorySubtitle(accounts: readonly Holding[]): string {
  const totals = new Map<string, number>();
  for (const account of accounts) {
    const currency = account.currency || homeCurrency;
    totals.set(currency, sumMoney([totals.get(currency), worthOf(account)]));
  }

  const isShort = (total: number) => totals.size > 1 && total > 100_000;
  // Lines end between totals; one alone may be wider than a line, and then parts from its currency.
  const space = totals.size > 1 ? '\u00a0' : ' ';
  return joinStringsWithBullet(
    [...totals].sort(byCurrency).map(([currency, total]) => {
      return `${currency}${space}${isShort(total) ? formatLargeNumber(total) : formatMoney(total, true)}`;
    }),
  );
}
