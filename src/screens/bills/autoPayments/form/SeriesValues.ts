import type { FormErrors } from '@/components/forms/messages';
import { bankToday } from '@/shared/dates/bankTime';
import { type DateValue, readDay, toBankDay } from '@/shared/dates/dates';
import { convertStringToFloat, formatMoney } from '@/shared/money/money';
import { isCard, keyOf, numberOf } from '@/shared/products/accounts';
import { payeeKey } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee, RecurringPayment, RecurringPaymentOrder } from '@/shared/types/payments';
import { frequencyCalled, frequencyCoded } from '../frequencies';

/** An auto-payment as its form holds it. */
export type SeriesValues = {
  /** The key of the payee. */
  payee: string;
  /** The key of the source. */
  account: string;
  amount: string;
  /** The amount's, and so the source's. */
  currency: string;
  frequency: string;
  startDate: DateValue | null;
  endPeriod: '' | 'Installments' | 'End Date';
  installments: string;
  endDate: DateValue | null;
};

export const noValues: SeriesValues = {
  payee: '',
  account: '',
  amount: '',
  currency: '',
  frequency: '',
  startDate: null,
  endPeriod: '',
  installments: '',
  endDate: null,
};

/** The bank's list names a series' payee by nickname alone, which may fit several, or none any more. */
export const payeesOf = ({ trqd }: RecurringPayment, payees: readonly BillPayee[]) =>
  payees.filter(({ payeeNickname }) => payeeNickname === trqd.payeeNickname);

/** A series goes on from its next payment, but from no day that is past. */
export function valuesOf(
  series: RecurringPayment,
  sources: readonly Account[],
  payees: readonly BillPayee[],
): SeriesValues {
  const { trqd: next } = series;
  const [payee, ...namesakes] = payeesOf(series, payees);
  const source = sources.find(account => numberOf(account) === next.accNo);
  const nextDay = readDay(next.date);
  return {
    payee: payee && namesakes.length === 0 ? payeeKey(payee) : '',
    account: source ? keyOf(source) : '',
    amount: formatMoney(next.amountPaid),
    currency: next.txnCurrency || (source?.currency ?? ''),
    frequency: frequencyCoded(series.pmtFreq)?.text ?? '',
    startDate: nextDay.isAfter(bankToday()) ? nextDay : bankToday(),
    endPeriod: 'Installments',
    installments: String(series.totalNoOfInstances ?? ''),
    endDate: null,
  };
}

export function validate(values: SeriesValues): FormErrors {
  const { endPeriod } = values;
  return {
    amount: amountProblem(values.amount),
    endPeriod: endPeriod ? undefined : 'End period is required',
    installments: endPeriod === 'Installments' ? countProblem(values.installments) : undefined,
    endDate: endPeriod === 'End Date' && !values.endDate ? 'End date is required' : undefined,
  };
}

function amountProblem(typed: string) {
  const amount = convertStringToFloat(typed);
  if (amount === null) return 'Amount is required';
  return amount < 1 ? 'Amount must be greater than or equal to 1' : undefined;
}

function countProblem(typed: string) {
  if (!typed) return 'Required';
  if (Number(typed) < 1) return 'Installments must be greater than or equal to 1';
  return Number(typed) > 10_000 ? 'Installments must be less than or equal to 10000' : undefined;
}

/** As the bank can take them now: a form that was left open over midnight may begin, or end, yesterday. */
export function fromToday({ startDate, endDate, ...values }: SeriesValues): SeriesValues {
  const today = bankToday();
  const notPast = (day: DateValue | null) => (day?.isBefore(today) ? today : day);
  return { ...values, startDate: notPast(startDate), endDate: notPast(endDate) };
}

/** What goes to the bank; nothing while the payee, the source or the frequency is unknown. */
export function orderOf(
  values: SeriesValues,
  payee: BillPayee | undefined,
  source: Account | undefined,
): RecurringPaymentOrder | undefined {
  const frequency = frequencyCalled(values.frequency);
  if (!payee || !source || !frequency) return undefined;

  const { endPeriod, endDate } = values;
  return {
    accountNumber: numberOf(source),
    amount: convertStringToFloat(values.amount) ?? 0,
    endDate: endPeriod === 'End Date' && endDate ? toBankDay(endDate) : null,
    frequency: frequency.key,
    noOfInstances: endPeriod === 'Installments' ? Number(values.installments) : null,
    payeeId: payee.payeeId,
    serno: isCard(source) ? source.serialNumber : null,
    startDate: toBankDay(values.startDate ?? bankToday()),
    txnCurrency: values.currency,
  };
}
