import {
  formatMoney,
  isKnown,
  numberWithCommas,
  toFixed,
  unknownFigure,
} from '@/shared/money/money';

/** Figures arrive as decimal texts, and as empty ones where the bank has left them out. */
const whereKnown = (format: (figure: string) => string) => (figure: string) =>
  isKnown(figure) ? format(figure) : unknownFigure;

/** Whole units stay whole, parts of units show two decimals. */
export const quantity = whereKnown(units =>
  units.includes('.') ? formatMoney(units) : numberWithCommas(units),
);

export const gainOrLoss = whereKnown(
  amount => `${amount.includes('-') ? '-' : '+'} ${formatMoney(amount)}`,
);

/** An average is cut after the cents, not rounded. */
export const average = whereKnown(amount => formatMoney(toFixed(amount, 2)));
