import type { DurationLike } from 'luxon';
import { type DateValue, date, dateTimeFormats } from '@/shared/dates/dates';

/** Ten in the morning of a working day, when everything is open: today, or the Friday before. */
export function bankTime(): DateValue {
  const today = date().startOf('day');
  return today.subtract({ days: Math.max(0, today.weekday - 5) }).set({ hour: 10 });
}

/** The day that is so far from the bank's today, as text. */
export const bankDay = (
  distance: DurationLike = {},
  format: string = dateTimeFormats.date.default,
): string => bankTime().add(distance).format(format) ?? '';

/** The bank's month ends, from the last one back. */
export const monthEnd = (monthsAgo: number): DateValue =>
  bankTime().set({ day: 1 }).subtract({ months: monthsAgo }).subtract({ days: 1 });
