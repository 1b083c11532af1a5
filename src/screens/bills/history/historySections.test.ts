import { account, visa } from '@tests/samples';
import type { PastPayment } from '@/shared/types/payments';
import { historySections } from './historySections';

const payment = (date: string, accNo: string, changes: Partial<PastPayment> = {}): PastPayment => ({
  date,
  accNo,
  amountPaid: 1200,
  txnCurrency: 'JMD',
  payeeNickname: 'Light',
  status: 'SUC',
  statusMsg: 'Success',
  transactionId: 1,
  finacleTxnId: 'JM1',
  periodEndingDate: null,
  ...changes,
});

const payments = [
  payment('July 06, 2023', '500123456'),
  payment('last week', '999990000', { statusMsg: 'Failed' }),
  payment('July 6, 2023', visa.cardNumber, { txnCurrency: null }),
];

const list = (status?: string) =>
  historySections(payments, [account('500123456'), visa], status).map(({ key, data }) => [
    key,
    ...data.map(({ accountLabel, sum }) => `${accountLabel} ${sum}`),
  ]);

test('payments stand under their days, each with what paid it', () => {
  expect(list()).toEqual([
    [
      'Thursday, July 6, 2023',
      'SAVINGS (•••3456) JMD 1,200.00',
      'Zav Visa Gold (•••8814) 1,200.00',
    ],
    ['last week', '•••0000 JMD 1,200.00'],
  ]);
});

test('a filter leaves no day without payments', () => {
  expect(list('Failed')).toEqual([['last week', '•••0000 JMD 1,200.00']]);
});
