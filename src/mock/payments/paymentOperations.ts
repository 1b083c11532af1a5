/*
 * Carries out bill payments and mobile top-ups on the shared `books` and answers with the payment
 * history. `pay` does the work for one line: it debits the paying account, credits the customer's
 * own card where there is one, and records the payment. For bills, the amount of the first line
 * may instead call up a challenge, a refusal or a sample result, all before any money moves. The
 * history joins the recorded payments with the generated ones of `pastPayments`.
 */
import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import { date } from '@/shared/dates/dates';
import type { PaymentLine, PaymentResult } from '@/shared/types/payments';
import { bankDay } from '../bankClock';
import type { Books } from '../books';
import { challengedAmounts, handleRsaExceptions } from '../challenges';
import { accountNumbers } from '../customer';
import { currencyOf, enter } from '../ledger';
import { type Refusal, refuse } from '../refusals';
import { exchange, topUpCost } from '../tools/fxRates';
import { historyDay, pastPayments } from './pastPayments';

/**
 * Number keys turn into property names, so an amount of 4.03 finds '4.03', and 4.00 finds '4'.
 */
const refusedAmounts: Readonly<Record<string, Refusal>> = {
  0.09: 'empty',
  4: 400,
  4.03: 'paymentNotAllowed',
  5: 500,
  5.02: 502,
};

const sampleLines = {
  electricity: ['JPSC1', 200, '58213041'],
  telephone: ['DIGICEL', 300, '58213042'],
  water: ['NWCJ1', 100, '58213043'],
} as const;

function sample(
  line: keyof typeof sampleLines,
  status: PaymentResult['status'],
  txnCode: string,
  errorMsg: string | null = null,
): PaymentResult {
  // The bank's second id drops the first two digits: '58213041' gives 'JM213041'.
  const [payeeNickname, amount, txnId] = sampleLines[line];
  return {
    payeeNickname,
    status,
    amount,
    txnId,
    finacleTxnId: `JM${txnId.slice(2)}`,
    currency: 'JMD',
    accNo: accountNumbers.chequing,
    txnCode,
    errorMsg,
  };
}

/**
 * The message here is the text 'null', not the null that successful payments carry.
 */
const failed = sample('telephone', 'Failed', '002', 'null');
const pending = sample('water', 'Pending', '001', 'Unable to process this transaction.');

/** Outcomes that are made to order; no money moves. */
const sampleResults: Readonly<Record<string, readonly PaymentResult[]>> = {
  0.1: [sample('electricity', 'Success', '000'), failed, pending],
  0.11: [sample('electricity', 'Failed', '000'), sample('water', 'Success', '000')],
  0.2: [pending],
  0.21: [failed, pending],
};

export function paymentOperations(books: Books, caller: Caller) {
  /** Where the payee is one of the customer's own cards, the money arrives there. */
  function creditOwnCard({ payeeId, amount }: PaymentLine, currency: string) {
    // The payee must belong to CCCT as well as match the id; other billers get no credit entry.
    // Just the first field is read, in the form in which `fieldMapping` stored it.
    const payee = books.payees.find(it => it.payeeId === payeeId && it.bnfId === 'CCCT');
    const cardNumber = payee?.merchantFieldMappings[0]?.merchantFieldValue;
    if (!cardNumber) return;
    enter(books, {
      account: cardNumber,
      type: 'C',
      amount: exchange(amount, currency, currencyOf(books, cardNumber), currency),
      description: 'ZAV ONLINE PAYMENT RECEIVED',
    });
  }

  /** `cost` is what the line's amount comes to in the currency of the account that pays. */
  function pay(line: PaymentLine, currency: string, cost = line.amount): PaymentResult {
    // Only the debit uses `cost`. The card credit, the history and the result all take `amount` in
    // `currency`. Bills pass no cost, as their currency is already that of the paying account.
    const { accountNumber, amount, payeeNickname } = line;
    enter(books, {
      account: accountNumber,
      type: 'D',
      amount: cost,
      description: `ZAV ONLINE BILL PAYMENT ${payeeNickname.toUpperCase()}`,
    });
    creditOwnCard(line, currency);

    const transactionId = books.nextNumber();
    const finacleTxnId = `JM${books.nextNumber()}`;
    // Goes in front, because the history lists the newest payment first.
    books.payments = [
      {
        accNo: accountNumber,
        amountPaid: amount,
        date: bankDay({}, historyDay),
        finacleTxnId,
        payeeNickname,
        periodEndingDate: null,
        status: 'SUC',
        statusMsg: 'Success',
        transactionId,
        txnCurrency: currency,
      },
      ...books.payments,
    ];
    return {
      payeeNickname,
      status: 'Success',
      amount,
      txnId: String(transactionId),
      finacleTxnId,
      currency,
      accNo: accountNumber,
      txnCode: '000',
      errorMsg: null,
    };
  }

  const sourceCurrencyOf = (line: PaymentLine) => currencyOf(books, line.accountNumber);

  return {
    submitPayment: async lines => {
      // The first line decides for the whole batch. An empty batch counts as 0, which has neither
      // a refusal nor a sample result.
      const amount = lines[0]?.amount ?? 0;
      handleRsaExceptions(challengedAmounts[amount] ?? '', caller);
      refuse(refusedAmounts, amount);
      // A sample replaces the real work: 0.1 answers with three results, however many lines were
      // sent.
      return sampleResults[amount] ?? lines.map(line => pay(line, sourceCurrencyOf(line)));
    },
    // No amount is special here. The line names its own currency, so the cost is worked out in
    // that of the paying account.
    submitMobileTopUp: async lines =>
      lines.map(line =>
        pay(line, line.txnCurrency, topUpCost(line.amount, sourceCurrencyOf(line))),
      ),
    getBillPaymentHistory: async (fromDate, endDate) => {
      // Looks at the start alone: a period that begins more than seven months ago is empty, even
      // if it ends today.
      if (date(fromDate).isBefore(date().subtract({ months: 7 }))) return [];
      // Recorded payments belong to the present, so they appear only when the period reaches the
      // current bank day.
      const isLatest = date(endDate).isSameOrAfter(bankDay());
      return [...(isLatest ? books.payments : []), ...pastPayments(fromDate, endDate)];
    },
  } satisfies Partial<BankApi>;
}
