/*
 * Lays edited terms over a listed series and leaves its other fields, such as its id, as they
 * were. Where no count or frequency code can be found, the listed one stays.
 */
import { date, dateTimeFormats } from '@/shared/dates/dates';
import type { RecurringPayment, RecurringPaymentOrder } from '@/shared/types/payments';
import { frequencyCalled } from '../frequencies';
import { fromToday, type SeriesValues } from './SeriesValues';
import { scheduleOf } from './schedule';

/** The series as the bank will list it, for whoever changes it once more before that list has come. */
export function withTerms(
  series: RecurringPayment,
  values: SeriesValues,
  { accountNumber, amount, txnCurrency }: RecurringPaymentOrder,
): RecurringPayment {
  const { startDate, endDate, noOfInstallments } = scheduleOf(fromToday(values));
  return {
    ...series,
    endDate: asListed(endDate),
    totalNoOfInstances: noOfInstallments ?? series.totalNoOfInstances,
    pmtFreq: frequencyCalled(values.frequency)?.code ?? series.pmtFreq,
    trqd: {
      ...series.trqd,
      accNo: accountNumber,
      amountPaid: amount,
      txnCurrency,
      date: asListed(startDate),
    },
  };
}

/**
 * Reads the day back by the format in which `scheduleOf` wrote it, so the two must change
 * together. No day becomes an empty text.
 */
const asListed = (day: string | null) =>
  (day && date(day, dateTimeFormats.date.medium).format('MMMM dd, yyyy')) ?? '';
