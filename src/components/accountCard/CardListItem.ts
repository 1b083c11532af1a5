import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { formatMoney, isKnown, unknownFigure } from '@/shared/money/money';

/** One row of a card's list. */
export type CardListItem = {
  readonly label: string;
  readonly value: string | number | null | undefined;
  /** Makes the value money. */
  readonly currency?: string;
  /** Shows the value as it is, also where it reads as a date. */
  readonly number?: boolean;
  /** The colour of a money value. */
  readonly valueColor?: string | undefined;
};

type ShownValue = { readonly text: string; readonly spoken: string };

/** A row's value as it is read by eye and by ear. */
export function getValue({ label, value, currency, number }: CardListItem): ShownValue {
  if (currency) {
    if (!isKnown(value)) return { text: unknownFigure, spoken: `${label} is unknown` };
    const money = formatMoney(value);
    const sign = label === 'Current Balance' && Number(value) > 0 ? '+' : '';
    return { text: `${currency} ${sign}${money}`, spoken: `${label} is ${money} ${currency}` };
  }
  const plain = String(value ?? '');
  const day = number ? null : formatDay(value, dateTimeFormats.date.medium);
  const text = day ?? plain;
  return { text, spoken: `${label} is ${text}` };
}
