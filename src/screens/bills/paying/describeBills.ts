/*
 * Words the bills for the customer to confirm. Each bill becomes a paragraph of payee, amount and
 * source, and the total, if there is one, closes the list. The payment bar uses the same wording
 * for its total.
 */
import { formatSum, unbroken } from '@/shared/money/money';
import { numberOf } from '@/shared/products/accounts';
import { nameAmong } from '@/shared/products/payees';
import { lastFourOf } from '@/shared/texts/masks';
import { toTitleCase } from '@/shared/texts/strings';
import type { BillPayee } from '@/shared/types/payments';
import type { Bill } from '@/state/actions/payments/submitBillPayment';
import { kindOf } from '../accountNames';
import type { BillsCheck } from './checkBills';

export const describeTotal = ({ currency, amount }: NonNullable<BillsCheck['total']>) =>
  `TOTAL PAYMENT:  ${unbroken(formatSum(currency, amount).trim())}`;

const describeBill = ({ payee, source, amount }: Bill, payees: readonly BillPayee[]) => [
  `Bill: ${nameAmong(payees, payee)}`,
  `Amount: ${unbroken(formatSum(source.currency, amount))}`,
  `From: ${toTitleCase(kindOf(source))} (${lastFourOf(numberOf(source))})`,
];

/** What the customer confirms: a paragraph for each bill, and their total. */
export function describeBills(
  { bills, total }: BillsCheck,
  payees: readonly BillPayee[],
  dayLine: string,
) {
  // Without bills the first paragraph falls back to an empty list, and the day line still stands.
  // Two bills with a total give three paragraphs, of four lines, three lines and one.
  const [first = [], ...others] = bills.map(bill => describeBill(bill, payees));
  return [[dayLine, ...first], ...others, ...(total ? [[describeTotal(total)]] : [])];
}
