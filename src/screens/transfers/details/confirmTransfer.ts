/*
 * Takes a transfer from the button to the receipt. The draft is gathered once into an order, and
 * that same order is shown, sent and written on the receipt, so changes made to the draft
 * meanwhile do not slip in. Nothing is sent before the customer agrees, and nothing is logged or
 * counted unless the bank's outcome is "done". The records kept on the phone come last and are not
 * waited for.
 */
import { confirmPayment } from '@/components/dialogs/confirmPayment';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { date, dateTimeFormats } from '@/shared/dates/dates';
import { PopupModal } from '@/shared/overlays';
import { accountNumberOf, isOwnAccount } from '@/shared/products/transfers';
import { updateTransferFrequency } from '@/shared/storage/frequentBeneficiaries';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { toTitleCase } from '@/shared/texts/strings';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { initiateTransfer } from '@/state/actions/transfers/initiateTransfer';
import type { AppState } from '@/state/rootReducer';
import { selectCustomerName } from '@/state/selectors/customerName';
import { selectIsQuickSendAnothers } from '@/state/selectors/quickSend';
import { includeFee, selectTransfer, selectTransferDestination } from '@/state/selectors/transfer';
import type { Thunk } from '@/state/thunk';
import { describeTransfer, type TransferOrder } from './describeTransfer';

const methodMissing = {
  header: 'Please Select a Transfer Method',
  body: 'Please select RTGS or ACH as a transfer method in order to proceed with your transaction.',
  yesButtonText: 'OKAY',
};

/** Asks the customer, sends what they were shown, and opens the receipt if the bank confirms it. */
export const confirmTransfer = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Taken before the question, so that the answer applies to exactly these values.
  const order = selectOrder(getState());
  if (!order) {
    dismissKeyboard();
    return PopupModal.show(methodMissing);
  }
  if (!(await confirmPayment([describeTransfer(order)]))) return;

  const { transfer, destination } = order;
  // The day, or its last hour for other banks, may have passed while the question stood open.
  if (selectTransfer(getState())?.effectiveDate !== transfer.effectiveDate) {
    // Starts over with a new order, before anything is sent. If the dialog said Monday and the
    // transfer would now go on Tuesday, the customer is asked again with Tuesday. A draft that no
    // longer gives a transfer also differs, and ends in the message above.
    return dispatch(confirmTransfer());
  }
  const outcome = await dispatch(initiateTransfer(transfer));
  // Any other outcome stops here, without a receipt or a count.
  if (outcome.status !== 'done') return;

  // Uses the order and not the current draft, so the receipt tells what was sent.
  const receipt = writeReceipt(order, selectCustomerName(getState()));
  router.push(sceneNames.TRANSACTION_SUMMARY, {
    transactionType: 'transfer',
    summaryData: [{ ...receipt, transactionId: outcome.transactionId }],
  });
  logEvent(transfer.destinationType);
  // Not awaited: the receipt is already opening and does not depend on this write.
  void storeDataToAsyncStorage('hasDoneTransaction', true);
  // Own accounts are not counted, nor are beneficiaries while the Quick Send list is another
  // customer's.
  if (!isOwnAccount(destination) && !selectIsQuickSendAnothers(getState()))
    void updateTransferFrequency(transfer.destinationType, destination);
};

/**
 * All or nothing: without a transfer, a source or a destination there is no order. The fee is not
 * part of that test, so a fee of 0 still gives one.
 */
function selectOrder(state: AppState): TransferOrder | undefined {
  const { sourceAccount: source } = state.transfer;
  const destination = selectTransferDestination(state);
  const transfer = selectTransfer(state);
  return transfer && source && destination
    ? { transfer, source, destination, fee: includeFee(state) }
    : undefined;
}

function writeReceipt(
  { transfer, destination, fee }: TransferOrder,
  customerName: string,
): PaymentReceipt {
  const now = bankNow().format(dateTimeFormats.currentDateTimeFormat);
  // Only a day still ahead is put on the receipt as the posting date; otherwise that field stays
  // undefined.
  const postsLater = date(transfer.effectiveDate).isAfter(now);
  // The bank writes an account's purpose right behind its holder: "MARLON BENNETT/SCHOOL FEES".
  const name = isOwnAccount(destination)
    ? destination.accountName.replaceAll('/', ' / ')
    : destination.beneficiaryName;

  // A fee of 0 becomes undefined, so the receipt carries no fee at all rather than a zero.
  return {
    status: 'Success',
    amount: transfer.amount,
    currency: transfer.transferCurrency,
    source: {
      accountName: toTitleCase(customerName),
      accountNumber: transfer.fromAccountNumber,
    },
    destination: { accountName: toTitleCase(name), accountNumber: accountNumberOf(destination) },
    remarks: transfer.remarks,
    transactionDate: now,
    transactionPostDate: postsLater ? transfer.effectiveDate : undefined,
    transactionFee: fee || undefined,
  };
}
