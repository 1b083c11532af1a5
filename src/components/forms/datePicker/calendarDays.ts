import { type DateValue, date, dateTimeFormats } from '@/shared/dates/dates';
import { color } from '@/shared/theme/theme';

/** Anything that a date can be read from; what can't be read counts as none. */
export type DateInput = DateValue | string | null | undefined;

export type Mark = {
  readonly marked: boolean;
  readonly dotColor?: string;
  readonly selected?: boolean;
  readonly selectedColor?: string;
  readonly startingDay?: boolean;
  readonly endingDay?: boolean;
};

type MarkedDates = Readonly<Record<string, Mark>>;

export type CalendarRange = {
  readonly placeholder?: string | undefined;
  readonly startingDay?: DateInput;
  readonly endingDay?: DateInput;
  readonly minDate?: DateInput;
  readonly maxDate?: DateInput;
};

/** "2024-03-05", or nothing. */
export const dayOf = (value: DateInput): string | undefined =>
  (value && date(value).format(dateTimeFormats.date.default)) || undefined;

/** "2024-03" */
export const monthOf = (day: string) => day.slice(0, 7);

export const daysOf = (month: string): readonly string[] =>
  Array.from(
    { length: date(`${month}-01`).add({ months: 1 }).subtract({ days: 1 }).day },
    (_, position) => `${month}-${String(position + 1).padStart(2, '0')}`,
  );

/** Days of one range replace its earlier start or end, and keep everything else. */
export function addMarkedDate(
  value: DateInput,
  marks: MarkedDates,
  { isStartingDay = false, isEndingDay = false },
): MarkedDates {
  const day = dayOf(value);
  if (!day) return marks;
  const kept = Object.entries(marks).filter(
    ([, mark]) => !(isStartingDay && mark.startingDay) && !(isEndingDay && mark.endingDay),
  );
  return {
    ...Object.fromEntries(kept),
    [day]: {
      selected: true,
      marked: true,
      selectedColor: color.special.darkBlue,
      startingDay: isStartingDay,
      endingDay: isEndingDay,
    },
  };
}

export function marksOf({ startingDay, endingDay }: CalendarRange, today: string): MarkedDates {
  const marks = { [today]: { marked: true, dotColor: color.special.blue } };
  const withStart = addMarkedDate(startingDay, marks, { isStartingDay: true });
  return addMarkedDate(endingDay, withStart, { isEndingDay: true });
}

/**
 * The days that can be chosen. Two pickers with the placeholders "From" and "To" bound each other, but
 * neither is bound by its own day.
 */
export function boundsOf(range: CalendarRange, today: string) {
  const start = range.placeholder === 'From' ? undefined : range.startingDay;
  const end = range.placeholder === 'To' ? undefined : range.endingDay;
  return {
    minDate: dayOf(range.minDate) ?? dayOf(start),
    maxDate: dayOf(range.maxDate) ?? dayOf(end) ?? today,
  };
}
