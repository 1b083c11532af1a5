import type { NewAccountReceipt, PaymentReceipt, ReceiptRecord } from '@/shared/types/receipts';
import { getNextSteps } from './nextSteps';
import { getReceiptTitle, readStatus } from './receiptKinds';
import { getReceiptRows } from './receiptRows';

const payment: PaymentReceipt = {
  status: 'Success',
  amount: 12_500,
  currency: 'JMD',
  source: { accountName: 'Jane Brown', accountNumber: '404815162342' },
  destination: { accountName: 'Water Commission' },
  transactionDate: '2026-01-05 15:07:42.120',
};

const list = (record: ReceiptRecord) =>
  getReceiptRows(record).map(({ title, data }) => `${title}: ${data}`);

test.each<[string, ReceiptRecord, string[]]>([
  [
    'a bill',
    payment,
    [
      'From: Jane Brown (•••2342)',
      'To: Water Commission',
      'Submitted: Monday, Jan 5, 2026',
      'At: 3:07 PM',
    ],
  ],
  [
    'a transfer that waits, with everything',
    {
      ...payment,
      destination: { accountName: 'Marlon Reid', accountNumber: '404800112233' },
      remarks: 'thanks for lunch',
      transactionFee: 0,
      transactionPostDate: '2026-01-06',
      transactionId: 70012345,
      finacleTransactionId: 'S48151623',
    },
    [
      'From: Jane Brown (•••2342)',
      'To: Marlon Reid (•••2233)',
      'For: Thanks For Lunch',
      'Fee: JMD 0.00',
      'Submitted: Monday, Jan 5, 2026',
      'At: 3:07 PM',
      'Post Date: Tuesday, Jan 6, 2026',
      'Transaction ID: 70012345',
      'Reference ID: S48151623',
    ],
  ],
  [
    'a request of which only the day is known, without a note or number',
    { ...payment, remarks: '', transactionDate: '2026-01-05', transactionId: '' },
    ['From: Jane Brown (•••2342)', 'To: Water Commission', 'Submitted: Monday, Jan 5, 2026'],
  ],
  [
    'a top-up',
    {
      ...payment,
      amount: 500,
      cost: 575,
      destination: {
        accountName: 'Marlon',
        accountNumber: '18765550142',
        serviceProvider: 'Digicel',
      },
      transactionDate: null,
    },
    [
      'From: Jane Brown (•••2342)',
      'To: Marlon (•••0142)',
      'Phone Number: 18765550142',
      'Service Provider: Digicel',
      'Top-Up Amount: $500.00',
      'Cost (incl. GCT): JMD 575.00',
    ],
  ],
  [
    'an auto-payment without an end',
    {
      status: 'Success',
      recurringPayment: {
        payee: 'Water Commission',
        amount: 12_500,
        currency: 'JMD',
        frequency: 'Every Month',
        noOfInstallments: null,
        startDate: 'Jan 5, 2026',
        endDate: '',
      },
    },
    [
      'Payee: Water Commission',
      'Amount: JMD 12,500.00',
      'Frequency: Every Month',
      'Start Date: Jan 5, 2026',
    ],
  ],
  [
    'an application',
    {
      status: 'Pending',
      newAccountOpening: {
        accountType: 'Savings',
        branch: 'Half Way Tree',
        referenceNumber: 'A-77',
      },
    },
    ['Account Type: Savings', 'Application Number: A-77', 'Branch: Half Way Tree'],
  ],
])('%s lists what is known', (_, record, rows) => {
  expect(list(record)).toEqual(rows);
});

type Account = Partial<NewAccountReceipt['newAccountOpening']>;
const funding = 'Fund your new account';

test.each<[string, Account, string]>([
  ['still to be opened', { minimumOpeningBalance: 1000 }, 'A ZAV representative will contact you'],
  [
    'opened',
    { accountNumber: '4048', minimumOpeningBalance: 1000, maxDaysToFundAccount: 30 },
    `${funding} with a minimum of JMD 1,000.00. This must be done within 30 days`,
  ],
  [
    'without a time limit',
    { accountNumber: '4048', minimumOpeningBalance: 1000 },
    `${funding} with a minimum of JMD 1,000.00.`,
  ],
  [
    'without a minimum',
    { accountNumber: '4048', maxDaysToFundAccount: 30 },
    `${funding}. This must be done within 30 days`,
  ],
  ['with neither', { accountNumber: '4048' }, ''],
])('next steps of an account %s', (_, account, words) => {
  const steps = getNextSteps({ accountType: '', branch: '', currency: 'JMD', ...account });
  const { beginning = '', minimum = '', end = '' } = steps ?? {};
  expect(beginning + minimum + end).toContain(words);
  expect(steps === undefined).toBe(words === '');
});

test.each([
  ['billPayment', 'Failed', 'Failed', 'Payment Failed'],
  ['billPayment', 'ACCEPTED?', 'Pending', 'Payment is Being Processed'],
  ['transfer', 'Ok', 'Success', 'Successfully Sent!'],
  ['mobileTopUp', 'Pending', 'Pending', 'Top-Up is Being Processed'],
] as const)('%s with the status "%s" is shown as %s', (type, told, status, title) => {
  expect(readStatus(type, told)).toBe(status);
  expect(getReceiptTitle(type, status)).toBe(title);
});
