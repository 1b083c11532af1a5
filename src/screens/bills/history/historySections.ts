import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import { formatKnownMoney } from '@/shared/money/money';
import { isCard, numberOf } from '@/shared/products/accounts';
import { decoded } from '@/shared/texts/decoded';
import { truncateString } from '@/shared/texts/masks';
import { toTitleCase } from '@/shared/texts/strings';
import type { Account } from '@/shared/types/accounts';
import type { PastPayment } from '@/shared/types/payments';
import { withNumber } from '../accountNames';

/** A past payment as its card and its receipt tell it. */
export type ShownPayment = PastPayment & {
  /** Its place in the whole history, which no filter changes. */
  readonly key: string;
  readonly accountLabel: string;
  readonly sum: string;
};

type Section = { readonly key: string; readonly data: ShownPayment[] };

/** The payments of one status, or all, under their days and in the bank's order. */
export function historySections(
  payments: readonly PastPayment[],
  accounts: readonly Account[],
  status: string | undefined,
): readonly Section[] {
  // Reading a date is slow, and a day has several payments.
  const dates = new Set(payments.map(payment => payment.date));
  const names = new Map(Array.from(dates, day => [day, nameDay(day)]));
  const days = new Map<string, ShownPayment[]>();
  for (const [place, payment] of payments.entries()) {
    if (status && payment.statusMsg !== status) continue;
    const day = names.get(payment.date) ?? '';
    const shown = days.get(day) ?? [];
    shown.push(show(payment, place, accounts));
    days.set(day, shown);
  }
  return Array.from(days, ([key, data]) => ({ key, data }));
}

const nameDay = (day: string) => formatDay(day, dateTimeFormats.date.extended) ?? day;

const show = (payment: PastPayment, place: number, accounts: readonly Account[]): ShownPayment => ({
  ...payment,
  key: `${place}_${payment.transactionId}`,
  payeeNickname: decoded(payment.payeeNickname),
  accountLabel: nameAccount(payment.accNo, accounts),
  sum: [payment.txnCurrency, formatKnownMoney(payment.amountPaid)].filter(Boolean).join(' '),
});

function nameAccount(accNo: string, accounts: readonly Account[]): string {
  const account = accounts.find(held => numberOf(held) === accNo);
  if (!account) return truncateString(accNo);
  const name = isCard(account) ? toTitleCase(account.productName) : account.accountType;
  return withNumber(name, account);
}
