import type { sceneNames } from '@/routing/sceneNames';
import type { SceneParams } from '@/routing/sceneParams';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { longText } from './longText';

type Params = SceneParams[typeof sceneNames.TRANSACTION_SUMMARY];

const payment: PaymentReceipt = {
  status: 'Success',
  amount: 12_500,
  currency: 'JMD',
  source: { accountName: 'Jane Brown', accountNumber: '404815162342' },
  destination: { accountName: 'National Water Commission' },
  transactionDate: '2026-01-05 15:07:42.120',
  transactionId: '70012345',
  finacleTransactionId: 'S48151623',
};

export const transfer: PaymentReceipt = {
  ...payment,
  destination: { accountName: 'Marlon Reid', accountNumber: '404800112233' },
  remarks: 'thanks for lunch today',
};

/** Receipts of every kind. */
export const receiptSamples: Readonly<Record<string, Params>> = {
  Transfer: { transactionType: 'transfer', summaryData: [transfer] },
  'Everything, very long': {
    transactionType: 'transfer',
    summaryData: [
      {
        ...transfer,
        status: 'Pending',
        amount: 1_234_567_890.12,
        source: { accountName: longText, accountNumber: '404815162342' },
        destination: { accountName: longText, accountNumber: '404800112233' },
        remarks: longText,
        transactionFee: 0,
        transactionPostDate: '2026-09-30',
      },
    ],
  },
  Bills: {
    transactionType: 'billPayment',
    summaryData: [
      payment,
      { ...payment, status: 'Pending', destination: { accountName: longText } },
      { ...payment, status: 'Failed', amount: 999_999_999.99, finacleTransactionId: undefined },
    ],
  },
  'Card bill': { transactionType: 'billPayment', summaryData: [payment], canRepeat: false },
  'Top-up': {
    transactionType: 'mobileTopUp',
    summaryData: [
      {
        ...payment,
        amount: 500,
        cost: 575,
        destination: {
          accountName: 'Marlon',
          accountNumber: '18765550142',
          serviceProvider: 'Digicel',
        },
      },
    ],
  },
  'Auto-payment': {
    transactionType: 'autoPayment',
    summaryData: [
      {
        status: 'Success',
        recurringPayment: {
          payee: 'National Water Commission',
          amount: 12_500,
          currency: 'JMD',
          frequency: 'Every Month',
          noOfInstallments: 12,
          startDate: 'Jan 5, 2026',
        },
      },
    ],
  },
  'New account': {
    transactionType: 'newAccountOpening',
    summaryData: [
      {
        status: 'Success',
        newAccountOpening: {
          accountType: 'Regular Savings',
          branch: 'Half Way Tree',
          accountNumber: '404815162342',
          minimumOpeningBalance: 1000,
          maxDaysToFundAccount: 30,
          currency: 'JMD',
        },
      },
    ],
  },
  Application: {
    transactionType: 'newAccountOpening',
    summaryData: [
      {
        status: 'Pending',
        newAccountOpening: {
          accountType: 'Regular Savings',
          branch: 'Half Way Tree',
          referenceNumber: 'A-20260105-77',
        },
      },
    ],
  },
  'Live chat': {
    transactionType: 'liveChat',
    summaryData: [
      {
        status: 'Success',
        liveChatMessage:
          'Thank you for chatting with us today.\nWe would love your feedback on your interaction with the agent.',
      },
    ],
  },
};
