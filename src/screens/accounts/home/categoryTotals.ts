import { formatLargeNumber, formatMoney } from '@/shared/money/money';
import { joinStringsWithBullet } from '@/shared/texts/strings';

type Amount = string | number | null | undefined;

/** What every kind of account may tell of its worth. */
type Holding = {
  readonly currency?: string;
  readonly accountBalance?: Amount;
  readonly availableBalance?: Amount;
  readonly portfolioAmount?: Amount;
};

/** Whole cents: sums of many decimals would drift. A zero balance gives way to the next one. */
function centsOf({ accountBalance, availableBalance, portfolioAmount }: Holding): number {
  const amounts = [accountBalance, availableBalance, portfolioAmount].map(Number);
  return Math.round((amounts.find(Boolean) ?? 0) * 100);
}

const mainCurrencies = ['USD', 'JMD'];

function byCurrency([a]: readonly [string, number], [b]: readonly [string, number]): number {
  const rank = mainCurrencies.indexOf(b) - mainCurrencies.indexOf(a);
  return rank || a.localeCompare(b);
}

/** The totals of a category's accounts, currency by currency; large ones are shortened beside others. */
export function getCategorySubtitle(accounts: readonly Holding[]): string {
  const totals = new Map<string, number>();
  for (const account of accounts) {
    const currency = account.currency || 'JMD';
    totals.set(currency, (totals.get(currency) ?? 0) + centsOf(account));
  }

  const isShort = (total: number) => totals.size > 1 && total > 100_000;
  return joinStringsWithBullet(
    [...totals].sort(byCurrency).map(([currency, cents]) => {
      const total = cents / 100;
      // No line ends inside a total.
      return `${currency}\u00a0${isShort(total) ? formatLargeNumber(total) : formatMoney(total, true)}`;
    }),
  );
}
