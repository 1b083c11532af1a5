/*
 * Runs a bill payment from question to receipt in one thunk. The `describe` callback turns the day
 * line into the paragraphs of the dialog, the confirmed bills go to `submitBillPayment`, and each
 * result in its outcome becomes one receipt on the summary screen. The steps are awaited in turn,
 * so nothing is sent before the customer agrees, and a status other than 'done' ends the thunk
 * without opening the summary or logging an event.
 */
import { Review } from '@/components/dialogs/Review';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { PopupModal } from '@/shared/overlays';
import { type Bill, submitBillPayment } from '@/state/actions/payments/submitBillPayment';
import type { Thunk } from '@/state/thunk';
import { writeReceipt } from './writeReceipt';

type Payment = {
  readonly bills: readonly Bill[];
  /** What the customer confirms, given the line that tells the day. */
  readonly describe: (dayLine: string) => readonly (readonly string[])[];
  /**
   * Left out, it counts as false. True withholds `canRepeat` from the summary and logs the card
   * event before the general one.
   */
  readonly isCardBill?: boolean;
};

const note = 'Note: Once you press the Submit button, you CANNOT undo this payment.';

/** Asks the customer, sends what they were shown, and opens the receipts if the bank took any bill. */
export const payBills =
  ({ bills, describe, isCardBill = false }: Payment): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const today = bankNow().format(dateTimeFormats.date.full);
    dismissKeyboard();
    const isConfirmed = await PopupModal.confirm({
      header: 'Confirm & Submit',
      body: <Review paragraphs={describe(`On: ${today}`)} note={note} />,
      yesButtonText: 'Submit',
      noButtonText: 'Cancel',
    });
    if (!isConfirmed) return;

    const outcome = await dispatch(submitBillPayment(bills));
    if (outcome.status !== 'done') return;

    // `getState()` is called here, after the submission, so the receipts are written from the
    // state that the payment left behind.
    router.push(sceneNames.TRANSACTION_SUMMARY, {
      transactionType: 'billPayment',
      summaryData: outcome.results.map(result => writeReceipt(getState(), result, bills)),
      canRepeat: !isCardBill,
    });
    if (isCardBill) logEvent('Pay_Credit_Card_Bill_Success');
    logEvent('BILL_PAYMENT');
  };
