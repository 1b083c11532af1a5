import { date } from '@/shared/dates/dates';
import type { RecurringPayment, RecurringPaymentOrder } from '@/shared/types/payments';
import { bankDay } from '../bankClock';
import { accountNumbers } from '../customer';

const longDate = 'MMMM dd, yyyy';

type Schedule = Pick<RecurringPayment, 'reqId' | 'totalNoOfInstances' | 'pmtFreq'> & {
  readonly requestDate: string;
  readonly endDate: string;
  readonly nextDate: string;
};

const autoPayment = (
  { reqId, requestDate, totalNoOfInstances, endDate, pmtFreq, nextDate }: Schedule,
  payment: Pick<RecurringPayment['trqd'], 'payeeNickname' | 'txnCurrency' | 'accNo' | 'amountPaid'>,
): RecurringPayment => ({
  reqId,
  txnStatus: 'ACT',
  requestDate,
  totalNoOfInstances,
  noOfInstancesProccessed: 0,
  endDate,
  pmtFreq,
  trqd: { ...payment, date: nextDate, status: 'PEN', statusMsg: 'Pending' },
});

/** Set up, ending and next due so many days from today. The nicknames are those of payees. */
const standing: readonly [
  reqId: number,
  days: readonly [setUp: number, end: number, next: number],
  payments: number,
  frequency: string,
  amount: number,
  payeeNickname: string,
][] = [
  [12582075, [-3, 7, 3], 5, 'D', 52, 'NWC'],
  [12582074, [-3, 16, 2], 3, 'W', 1000, 'JPS'],
  [12581775, [-5, 186, 3], 184, 'D', 10, 'DIGICEL'],
  [12581774, [-5, 12, 11], 2, 'D', 10, 'JPS 14 HOPE RD'],
  [12581776, [-1, 104, 103], 2, 'D', 3500, 'Car Loan'],
];

export const autoPayments = (): RecurringPayment[] =>
  standing.map(([reqId, days, totalNoOfInstances, pmtFreq, amountPaid, payeeNickname]) => {
    const [requestDate = '', endDate = '', nextDate = ''] = days.map(distance =>
      bankDay({ days: distance }, longDate),
    );
    return autoPayment(
      { reqId, requestDate, totalNoOfInstances, endDate, pmtFreq, nextDate },
      { payeeNickname, txnCurrency: 'JMD', accNo: accountNumbers.chequing, amountPaid },
    );
  });

const frequencies: Readonly<Record<string, readonly [code: string, interval: object]>> = {
  daily: ['D', { days: 1 }],
  weekly: ['W', { weeks: 1 }],
  monthly: ['M', { months: 1 }],
  quarterly: ['Q', { months: 3 }],
  halfYearly: ['HY', { months: 6 }],
  yearly: ['Y', { years: 1 }],
};

/** The series that an order makes: until its last day, or for its number of payments. */
export function orderedAutoPayment(
  reqId: number,
  order: RecurringPaymentOrder,
  payeeNickname: string,
): RecurringPayment {
  const [pmtFreq, interval] = frequencies[order.frequency] ?? ['M', { months: 1 }];
  let last = date(order.startDate);
  let totalNoOfInstances = 1;
  const goesOn = () =>
    order.endDate === null
      ? totalNoOfInstances < (order.noOfInstances ?? 1)
      : last.add(interval).isSameOrBefore(order.endDate);
  while (goesOn()) {
    last = last.add(interval);
    totalNoOfInstances += 1;
  }

  return autoPayment(
    {
      reqId,
      requestDate: bankDay({}, longDate),
      totalNoOfInstances,
      endDate: (order.endDate === null ? last : date(order.endDate)).format(longDate) ?? '',
      pmtFreq,
      nextDate: date(order.startDate).format(longDate) ?? '',
    },
    {
      payeeNickname,
      txnCurrency: order.txnCurrency,
      accNo: order.accountNumber,
      amountPaid: order.amount,
    },
  );
}
