import { formatMoney, numberWithCommas, toFixed } from '@/shared/money/money';

/** Figures arrive as decimal texts; a missing one counts as none. */
type Figure = string | undefined;

/** Whole units stay whole, parts of units show two decimals. */
export const quantity = (units: Figure): string =>
  units?.includes('.') ? formatMoney(units) : String(numberWithCommas(units ?? ''));

export const gainOrLoss = (amount: Figure): string =>
  `${amount?.includes('-') ? '-' : '+'} ${formatMoney(amount)}`;

/** An average is cut after the cents, not rounded. */
export const average = (amount: Figure): string => formatMoney(toFixed(amount, 2));
