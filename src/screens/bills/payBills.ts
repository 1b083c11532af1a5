import { confirmPayment } from '@/components/dialogs/confirmPayment';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { type Bill, submitBillPayment } from '@/state/actions/payments/submitBillPayment';
import type { Thunk } from '@/state/thunk';
import { writeReceipt } from './writeReceipt';

type Payment = {
  readonly bills: readonly Bill[];
  /** What the customer confirms, given the line that tells the day. */
  readonly describe: (dayLine: string) => readonly (readonly string[])[];
  readonly isCardBill?: boolean;
};

/** Asks the customer, sends what they were shown, and opens the receipts if the bank took any bill. */
export const payBills =
  ({ bills, describe, isCardBill = false }: Payment): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const nameToday = () => bankNow().format(dateTimeFormats.date.full);
    const today = nameToday();
    if (!(await confirmPayment(describe(`On: ${today}`)))) return;
    // Midnight may have passed while the question stood open.
    if (nameToday() !== today) return dispatch(payBills({ bills, describe, isCardBill }));

    const outcome = await dispatch(submitBillPayment(bills));
    if (outcome.status !== 'done') return;

    router.push(sceneNames.TRANSACTION_SUMMARY, {
      transactionType: 'billPayment',
      summaryData: outcome.results.map(result => writeReceipt(getState(), result, bills)),
      canRepeat: !isCardBill,
    });
    if (isCardBill) logEvent('Pay_Credit_Card_Bill_Success');
    logEvent('BILL_PAYMENT');
  };
