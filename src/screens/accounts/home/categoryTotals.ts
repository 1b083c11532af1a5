import { homeCurrency } from '@/shared/money/currencies';
import {
  type Amount,
  formatLargeNumber,
  formatMoney,
  isKnown,
  sumMoney,
  unknownFigure,
} from '@/shared/money/money';
import { joinStringsWithBullet } from '@/shared/texts/strings';

/** What every kind of account may tell of its worth. */
type Holding = {
  readonly currency?: string;
  readonly accountBalance?: Amount;
  readonly availableBalance?: Amount;
  readonly portfolioAmount?: Amount;
};

/** A zero balance gives way to the next one. */
function worthOf({ accountBalance, availableBalance, portfolioAmount }: Holding): Amount {
  const told = [accountBalance, availableBalance, portfolioAmount].filter(isKnown).map(Number);
  return told.find(Boolean) ?? told[0];
}

const currencyOf = (account: Holding) => account.currency || homeCurrency;

const mainCurrencies = ['USD', homeCurrency];

function byCurrency(a: string, b: string): number {
  const rank = mainCurrencies.indexOf(b) - mainCurrencies.indexOf(a);
  return rank || a.localeCompare(b);
}

/** The totals of a category's accounts, currency by currency; large ones are shortened beside others. */
export function getCategorySubtitle(accounts: readonly Holding[]): string {
  const currencies = [...new Set(accounts.map(currencyOf))].sort(byCurrency);
  const areSeveral = currencies.length > 1;
  // Lines end between totals; one alone may be wider than a line, and then parts from its currency.
  const space = areSeveral ? '\u00a0' : ' ';
  return joinStringsWithBullet(
    currencies.map(currency => {
      const parts = accounts.filter(account => currencyOf(account) === currency).map(worthOf);
      return `${currency}${space}${formatTotal(parts, areSeveral)}`;
    }),
  );
}

/** A total is unknown where one of its parts is. */
function formatTotal(parts: readonly Amount[], mayShorten: boolean): string {
  if (!parts.every(isKnown)) return unknownFigure;
  const total = sumMoney(parts);
  return mayShorten && total > 100_000 ? formatLargeNumber(total) : formatMoney(total, true);
}
