import type { BillPayee, RecurringPayment } from '@/shared/types/payments';

/** Why a payee can't have a new series. Each has one at most. */
export function newSeriesProblem(
  { payeeId, payeeNickname }: BillPayee,
  payees: readonly BillPayee[],
  series: readonly RecurringPayment[],
): string | undefined {
  // An order names its payee by the id alone, which credit cards may share.
  if (payees.filter(payee => payee.payeeId === payeeId).length > 1) {
    return 'An auto-payment could pay another of your cards. Please use One-time payment.';
  }

  // The list names payees by nickname alone, so of two namesakes with one series either may be free.
  const running = series.filter(({ trqd }) => trqd.payeeNickname === payeeNickname);
  const namesakes = payees.filter(payee => payee.payeeNickname === payeeNickname);
  return running.length > 0 && running.length >= namesakes.length
    ? 'This payee already has an active auto-payment configured.'
    : undefined;
}
