import { sumMoney } from '@/shared/money/money';
import { isOverBalance, keyOf } from '@/shared/products/accounts';
import type { Bill } from '@/state/actions/payments/submitBillPayment';
import type { PaymentDetail } from '@/state/slices/payments/billPayment';

export type BillsCheck = {
  /** What would be sent. */
  readonly bills: readonly Bill[];
  readonly problem: 'overBalance' | 'noSource' | 'nothingToPay' | undefined;
  /** The first line that its source can't cover. */
  readonly overdrawnIndex: number | undefined;
  /** Several currencies have none. */
  readonly total: { readonly currency: string; readonly amount: number } | undefined;
};

/** What the form's lines come to, and why they can't be paid yet. A line counts once it has a payee. */
export function checkBills(lines: readonly PaymentDetail[]): BillsCheck {
  const withPayee = lines.filter(line => line.destinationAccount);
  const overdrawnIndex = withPayee.find(line => isOverdrawn(line, withPayee))?.index;
  const counted = withPayee.filter(({ index }) => index <= (overdrawnIndex ?? index));

  const amount = sumMoney(counted.map(line => line.amount));
  const [currency, otherCurrency] = new Set(
    counted.flatMap(line => line.sourceAccount?.currency ?? []),
  );
  const firstCurrency = amount === 0 ? lines[0]?.sourceAccount?.currency : undefined;

  return {
    bills: lines.flatMap(({ destinationAccount: payee, sourceAccount: source, amount }) =>
      payee && source && amount ? [{ payee, source, amount }] : [],
    ),
    problem: overdrawnIndex === undefined ? findGap(counted) : 'overBalance',
    overdrawnIndex,
    total: otherCurrency ? undefined : { currency: currency ?? firstCurrency ?? '', amount },
  };
}

function isOverdrawn(line: PaymentDetail, lines: readonly PaymentDetail[]): boolean {
  const { sourceAccount: source } = line;
  if (!source || !line.amount) return false;
  const drawn = lines
    .filter(({ index }) => index <= line.index)
    .filter(({ sourceAccount }) => sourceAccount && keyOf(sourceAccount) === keyOf(source));
  return isOverBalance(sumMoney(drawn.map(({ amount }) => amount)), source);
}

function findGap(lines: readonly PaymentDetail[]): BillsCheck['problem'] {
  if (!lines.some(line => line.amount)) return 'nothingToPay';
  return lines.some(lacksSource) ? 'noSource' : undefined;
}

/** Whether nothing but the source keeps a bill from being paid. */
export const lacksSource = ({
  destinationAccount,
  sourceAccount,
  amount,
}: PaymentDetail): boolean => Boolean(destinationAccount && amount && !sourceAccount);
