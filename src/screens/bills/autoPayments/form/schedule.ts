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

const getExpectedEndDate = (values: SeriesValues) =>
  Number(values.installments) < 1 ? null : getPaymentDay(values, Number(values.installments));

function getPaymentDay({ startDate, frequency }: SeriesValues, count: number) {
  const step = frequencyCalled(frequency)?.step;
  if (!startDate || !step) return null;
  // In one step, so that a short month on the way doesn't shorten the last day.
  const [length, unit] = step;
  return startDate.add({ [unit]: length * (count - 1) });
}

function getExpectedNumberOfInstallments(values: SeriesValues, end: DateValue) {
  const longestStep = frequencyCalled(values.frequency)?.days;
  if (!values.startDate || !longestStep) return null;
  // So many fit in any case; from there on the calendar is asked.
  let count = Math.floor(end.difference(values.startDate, null, 'days') / longestStep);
  while (getPaymentDay(values, count + 1)?.isSameOrBefore(end)) count += 1;
  return count;
}

/** The series in one sentence, once all of it is known. */
export function summarize(values: SeriesValues): string | undefined {
  const { startDate, endDate, noOfInstallments } = scheduleOf(values);
  if (!endDate || !noOfInstallments) return undefined;
  return `Your ${values.frequency.toLowerCase()} bill payment will be paid ${noOfInstallments} times starting ${startDate}, to ${endDate}.`;
}
