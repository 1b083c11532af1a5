/*
 * Turns a receipt record into titled lines of text. Which property the record carries decides its
 * kind, and a list function for that kind names the entries in the order of display. A last pass
 * drops the entries without a value and makes strings of the rest. So the list functions can hand
 * on a missing value as it is, and the order of their arrays is the order of the rows.
 */
import { date, dateTimeFormats } from '@/shared/dates/dates';
import { formatMoney, formatSum } from '@/shared/money/money';
import { truncateString } from '@/shared/texts/masks';
import { toTitleWords } from '@/shared/texts/strings';
import type {
  AutoPaymentReceipt,
  NewAccountReceipt,
  PaymentReceipt,
  ReceiptRecord,
  TopUpReceipt,
} from '@/shared/types/receipts';

export type ReceiptRow = { readonly title: string; readonly data: string };

/**
 * A number is let in here and becomes a string in `knownRows`. A 0 stays and gives "0", as that
 * pass drops just undefined, null and the empty string.
 */
type Entry = readonly [title: string, data: string | number | null | undefined];

/** What a receipt lists, from top to bottom. */
export const getReceiptRows = (record: ReceiptRecord) => knownRows(listEntries(record));

/** What isn't known has no row. */
export const knownRows = (entries: readonly Entry[]): ReceiptRow[] =>
  entries.flatMap(([title, data]) =>
    data === undefined || data === null || data === '' ? [] : [{ title, data: String(data) }],
  );

/**
 * The first property that matches wins, and what matches none is taken for a payment or top-up. A
 * new kind of record therefore needs its check above the last return.
 */
function listEntries(record: ReceiptRecord): readonly Entry[] {
  if ('liveChatMessage' in record) return [];
  if ('newAccountOpening' in record) return listNewAccount(record);
  if ('recurringPayment' in record) return listAutoPayment(record);
  return listPayment(record);
}

/**
 * A top-up shares this list, with its own entries put in between 'To' and 'For'. `transactionDate`
 * feeds two rows, of which 'At' falls away when the date holds no time. The fee is compared with
 * undefined, so that a fee of 0 is still formatted.
 */
function listPayment(record: PaymentReceipt | TopUpReceipt): readonly Entry[] {
  const { currency, transactionFee: fee, transactionDate, transactionPostDate } = record;
  return [
    ['From', nameParty(record.source)],
    ['To', nameParty(record.destination)],
    ...('cost' in record ? listTopUp(record) : []),
    ['For', toTitleWords(record.remarks)],
    ['Fee', fee === undefined ? undefined : formatSum(currency, fee)],
    ['Submitted', formatDay(transactionDate)],
    ['At', formatTime(transactionDate)],
    ['Post Date', formatDay(transactionPostDate)],
    ['Transaction ID', record.transactionId],
    ['Reference ID', record.finacleTransactionId],
  ];
}

/**
 * The dollar sign is fixed for the amount, while the cost is formatted with the record's currency.
 */
const listTopUp = ({ destination, amount, currency, cost }: TopUpReceipt): readonly Entry[] => [
  ['Phone Number', destination.accountNumber],
  ['Service Provider', destination.serviceProvider],
  ['Top-Up Amount', `$${formatMoney(amount)}`],
  ['Cost (incl. GCT)', formatSum(currency, cost)],
];

const listNewAccount = ({ newAccountOpening: account }: NewAccountReceipt): readonly Entry[] => [
  ['Account Type', account.accountType],
  ['Account Number', account.accountNumber],
  ['Application Number', account.referenceNumber],
  ['Branch', account.branch],
];

/**
 * The dates go out as they come, without the formatting that a payment's dates get.
 */
const listAutoPayment = ({ recurringPayment: payment }: AutoPaymentReceipt): readonly Entry[] => [
  ['Payee', payment.payee],
  ['Amount', formatSum(payment.currency, payment.amount)],
  ['Frequency', payment.frequency],
  ['No. of Installments', payment.noOfInstallments],
  ['Start Date', payment.startDate],
  ['End Date', payment.endDate],
];

/**
 * A missing or empty number leaves the name alone, without empty brackets behind it.
 */
function nameParty({ accountName, accountNumber }: PaymentReceipt['source']): string {
  return accountNumber ? `${accountName} (${truncateString(accountNumber)})` : accountName;
}

type Moment = PaymentReceipt['transactionDate'] | undefined;

/**
 * A missing moment is handed back unformatted, and `knownRows` then drops its row.
 */
const formatDay = (moment: Moment) => moment && date(moment).format(dateTimeFormats.date.full);

// A day without a time would read as midnight.
const formatTime = (moment: Moment) =>
  moment?.includes(':') ? date(moment).format(dateTimeFormats.time.short) : undefined;
