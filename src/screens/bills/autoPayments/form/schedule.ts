import { bankToday } from '@/shared/dates/bankTime';
import { type DateValue, dateTimeFormats } from '@/shared/dates/dates';
import { frequencyCalled } from '../frequencies';
import type { SeriesValues } from './SeriesValues';

/** When a series pays, as it is shown. What doesn't follow from the form yet is null. */
type Schedule = {
  readonly startDate: string;
  readonly endDate: string | null;
  readonly noOfInstallments: number | null;
};

const asShown = (day: DateValue | null) => day?.format(dateTimeFormats.date.medium) ?? null;

/** The customer gives either the number of payments or the last day; the other one is expected. */
export function scheduleOf(values: SeriesValues): Schedule {
  const isCounted = values.endPeriod === 'Installments';
  const endDate = values.endPeriod === 'End Date' ? values.endDate : null;
  return {
    startDate: asShown(values.startDate ?? bankToday()) ?? '',
    endDate: asShown(isCounted ? getExpectedEndDate(values) : endDate),
    noOfInstallments: isCounted
      ? Number(values.installments) || null
      : endDate && getExpectedNumberOfInstallments(values, endDate),
  };
}

function getExpectedEndDate({ startDate, frequency, installments }: SeriesValues) {
  const step = frequencyCalled(frequency)?.step;
  if (!startDate || !step || Number(installments) < 1) return null;
  // In one step, so that a short month on the way doesn't shorten the last day.
  const [count, unit] = step;
  return startDate.add({ [unit]: count * (Number(installments) - 1) });
}

function getExpectedNumberOfInstallments({ startDate, frequency }: SeriesValues, end: DateValue) {
  const period = frequencyCalled(frequency)?.days;
  if (!startDate || !period) return null;
  // Rounded, as a day lacks an hour where the clocks change.
  const days = Math.round(end.difference(startDate, null, 'days'));
  return Math.floor(days / period) + 1;
}

/** The series in one sentence, once all of it is known. */
export function summarize(values: SeriesValues): string | undefined {
  const { startDate, endDate, noOfInstallments } = scheduleOf(values);
  if (!endDate || !noOfInstallments) return undefined;
  return `Your ${values.frequency.toLowerCase()} bill payment will be paid ${noOfInstallments} times starting ${startDate}, to ${endDate}.`;
}
