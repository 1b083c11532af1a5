/*
 * Maps a receipt type to the thunks that carry the customer on from it: start another transaction,
 * go back to the accounts, or clear what the finished one left behind. The entries that navigate
 * and also dispatch move the router first and then send their actions without waiting for them, so
 * a slow accounts request does not hold the screen back. Because the table is a Record over
 * SceneReceiptType, a new receipt type does not compile until it has an entry here.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { formEvents } from '@/shared/events/formEvents';
import type { SceneReceiptType } from '@/shared/types/receipts';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { clearOpenNewAccountState } from '@/state/actions/newAccount/newAccount';
import { clearBillPayment, payAnotherBill } from '@/state/actions/payments/billPayment';
import { getRecurringBillPayments } from '@/state/actions/payments/recurringBillPayments';
import { clearMobileTopUp } from '@/state/actions/topUp/topUp';
import { cancelTransfer, makeAnotherTransfer } from '@/state/actions/transfers/transfer';
import type { Thunk } from '@/state/thunk';

type FollowUps = {
  /**
   * Optional because some flows have nothing to repeat: liveChat leaves it out, so a caller must
   * check for it before offering the choice.
   */
  readonly makeAnotherTransaction?: Thunk;
  readonly backToAccounts: Thunk;
  /** Forgets the finished transaction. */
  readonly cleanupFunction: Thunk;
};

/** Quick Send shows an account, and what is begun there, without the home below it. */
const backToAccounts: Thunk = dispatch => {
  // The accounts are asked for again after the move, so that balances changed by the transaction
  // are not left as they were.
  router.popTo(sceneNames.ACCOUNT_LISTING, sceneNames.LOGIN);
  dispatch(getAccounts());
};

/** Where each flow goes on from its receipt. */
export const followUps: Readonly<Record<SceneReceiptType, FollowUps>> = {
  transfer: {
    makeAnotherTransaction: dispatch => {
      router.popTo(
        sceneNames.TRANSFER_ACCOUNTS_LISTING,
        sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK,
      );
      // Repeating has its own action, distinct from the cancelTransfer that the cleanup sends, so
      // the two are not interchangeable.
      dispatch(makeAnotherTransfer());
      dispatch(getAccounts());
    },
    backToAccounts,
    cleanupFunction: dispatch => dispatch(cancelTransfer()),
  },
  billPayment: {
    makeAnotherTransaction: dispatch => {
      router.popTo(sceneNames.BILL_PAYMENT, sceneNames.BILL_PAYMENT_NO_BACK);
      dispatch(payAnotherBill());
      dispatch(getAccounts());
    },
    backToAccounts,
    cleanupFunction: dispatch => dispatch(clearBillPayment()),
  },
  autoPayment: {
    makeAnotherTransaction: () => router.popTo(sceneNames.ADD_RECURRING_BILL_PAYMENT),
    // Goes where the shared backToAccounts goes but requests no accounts; putting the shared thunk
    // here would add that request.
    backToAccounts: () => router.popTo(sceneNames.ACCOUNT_LISTING, sceneNames.LOGIN),
    cleanupFunction: dispatch => {
      // This form is reached by name through an event, so the string must stay equal to the name
      // the form goes by.
      formEvents.reset('addRecurringBillPayment');
      dispatch(getRecurringBillPayments());
    },
  },
  mobileTopUp: {
    makeAnotherTransaction: dispatch => {
      router.popTo(sceneNames.MOBILE_TOP_UP);
      dispatch(getAccounts());
    },
    backToAccounts,
    cleanupFunction: dispatch => dispatch(clearMobileTopUp()),
  },
  newAccountOpening: {
    makeAnotherTransaction: dispatch => {
      // Pushed, where the other flows pop back: the chooser is laid on top of the scenes already
      // there.
      router.push(sceneNames.NEW_ACCOUNT_CHOOSE_BANK_ACCOUNT);
      // Whoever cancels the next one finds this one at home.
      dispatch(getAccounts());
    },
    backToAccounts,
    cleanupFunction: dispatch => dispatch(clearOpenNewAccountState()),
  },
  liveChat: { backToAccounts: () => router.popToTop(), cleanupFunction: () => {} },
};
