/*
 * Defines the dialogs that ask before a flow, a session or a chat is given up, and what "Yes" then
 * does. Most are built by `question`, which takes the action as its last argument; the actions
 * above the list move the router, clear the flow's data in the store and log the event. Several
 * choose their way by the scene stack, so they must look at it before they change it. Where the
 * customer lands on the list of accounts, the accounts are often loaded again.
 */
import { type SceneName, sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { transactionTypes } from '@/shared/constants';
import type { DialogName } from '@/shared/dialogNames';
import { formEvents } from '@/shared/events/formEvents';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { clearLiveChatStates } from '@/state/actions/liveChat/liveChat';
import { clearOpenNewAccountState } from '@/state/actions/newAccount/newAccount';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { clearBillPayment } from '@/state/actions/payments/billPayment';
import { endSession, logout } from '@/state/actions/session/logout';
import { clearSecuritySignUpState } from '@/state/actions/signUp/securitySetup';
import {
  clearAddMobileTopUpRecipient,
  clearMobileTopUp,
  logCancelAddMobileTopUpRecipientEvent,
  logCancelMobileTopUpEvent,
} from '@/state/actions/topUp/topUp';
import { cancelTransfer } from '@/state/actions/transfers/transfer';
import type { CatalogueEntry } from '../CatalogueEntry';

type LeaveAction = NonNullable<CatalogueEntry['yesButtonAction']>;

/** Asks before a flow is given up; the other button goes on with it. */
const question = (
  name: DialogName,
  header: string,
  matter: string,
  yesButtonAction?: LeaveAction,
): CatalogueEntry => ({
  name,
  header,
  body: `Are you sure you want to cancel ${matter}?`,
  yesButtonText: 'Yes',
  yesButtonAction,
  noButtonText: 'No',
});

/**
 * For flows that take up one scene and whose data needs no clearing from here.
 */
const goBack: LeaveAction = ({ router }) => router.pop();

/** Back to the list that the flow was opened from, or one scene where it was opened elsewhere. */
const backTo =
  (scene: SceneName): LeaveAction =>
  ({ router }) =>
    router.has(scene) ? router.popTo(scene) : router.pop();

/**
 * The kind of transaction is read first and kept, as it decides both what is cleared and which
 * event is logged. Whatever is not a transfer is treated as a bill payment. Only the matching data
 * is cleared: cancelling a transfer leaves chosen bills as they are.
 */
const cancelTransaction: LeaveAction = ({ dispatch, getState, router }) => {
  const isTransfer = getState().global.transactionType === transactionTypes.transfer;
  dispatch(getAccounts());
  router.popToTop();
  dispatch(isTransfer ? cancelTransfer() : clearBillPayment());
  logEvent(isTransfer ? 'CANCEL_TRANSFER_SUCCESS' : 'CANCEL_BILL_PAYMENT');
};

/**
 * The event is dispatched before the clearing, so that it can still see the top-up being
 * cancelled. The recipient is cleared as well, because one may have been half entered on the way.
 */
const cancelMobileTopUp: LeaveAction = ({ dispatch, router }) => {
  dispatch(logCancelMobileTopUpEvent());
  dispatch(clearMobileTopUp());
  dispatch(clearAddMobileTopUpRecipient());
  router.popToTop();
  dispatch(getAccounts());
};

const cancelAddBeneficiary: LeaveAction = ({ dispatch, router }) => {
  // Asked before the pop, since afterwards the scene below is already the current one. Accounts
  // are loaded again only if the customer lands on their list; coming from the list of
  // beneficiaries, they are not.
  if (router.getPreviousRoute() === sceneNames.ACCOUNT_LISTING) dispatch(getAccounts());
  router.pop();
  logEvent('CANCEL_ADD_BENEFICIARY');
  formEvents.reset('beneficiary');
};

/** Back to where the payee was to be used. */
const cancelAddPayee: LeaveAction = ({ dispatch, router }) => {
  // The scene beneath the form tells where the payee was wanted, and each case returns there. The
  // first two return at once, so they neither load anything nor log the event.
  switch (router.getPreviousRoute()) {
    case sceneNames.SELECT_MERCHANT:
      // One pop would end on the choice of merchant, which belongs to the same flow. From home,
      // payees, merchant and form this leaves the first two scenes.
      return router.popToIndex(2);
    case sceneNames.ACCOUNT_DETAILS:
      return router.pop();
    case sceneNames.MANAGE_PAYEES:
    case sceneNames.BILL_PAYMENT:
    case sceneNames.BILL_PAYMENT_NO_BACK:
      // These scenes list payees or pick one, so the payees are loaded again after the return.
      router.pop();
      dispatch(getBillPayees());
      return;
    default:
      // For a form opened from elsewhere, such as the settings, the customer goes all the way to
      // the top, and this alone logs the cancellation.
      router.popToTop();
      dispatch(getAccounts());
      logEvent('CANCEL_ADD_PAYEE');
  }
};

/**
 * Logged before the recipient is cleared, and only one scene is closed: the top-up beneath it goes
 * on and keeps its own data.
 */
const cancelAddRecipient: LeaveAction = ({ dispatch, router }) => {
  dispatch(logCancelAddMobileTopUpRecipientEvent());
  router.pop();
  dispatch(clearAddMobileTopUpRecipient());
};

/**
 * Shared by the sign-up and the security setup dialogs, which may be raised with or without a
 * logged-in customer.
 */
const cancelEnrolment: LeaveAction = ({ dispatch, router }) => {
  // Must run before any navigation, as it names the scene on which the customer gave up. A current
  // route called "SignUpExample" would be logged as "Sign_Up_Cancelled_Example".
  logEvent(`Sign_Up_Cancelled_${router.getCurrentRoute()?.replace('SignUp', '')}`);
  // A customer who changes the token is logged in, and stays so.
  if (router.has(sceneNames.ACCOUNT_LISTING)) {
    router.popTo(sceneNames.ACCOUNT_LISTING);
    dispatch(clearSecuritySignUpState());
  } else {
    // Without that list there is no place in the app to go back to, so the whole session is ended.
    dispatch(endSession());
  }
};

/**
 * Goes forward, not back: a closing summary with the thanks is pushed on top of the chat. The
 * message travels with the scene as its parameters, so clearing the chat afterwards does not touch
 * it.
 */
const endLiveChat: LeaveAction = ({ dispatch, router }) => {
  router.push(sceneNames.TRANSACTION_SUMMARY, {
    transactionType: 'liveChat',
    summaryData: [
      {
        liveChatMessage:
          'Thank you for chatting with us today.\nWe would love your feedback on your interaction with the agent.',
        status: 'Success',
      },
    ],
  });
  dispatch(clearLiveChatStates());
  logEvent('Live_Chat_User_Ended_Chat');
};

/** Asked before the customer gives something up. */
export const leavingAFlow: readonly CatalogueEntry[] = [
  {
    name: 'Logout',
    header: 'Log Out',
    body: 'Are you sure you want to log out?',
    yesButtonText: 'Yes',
    // No navigation here, unlike in the flows below: what follows is left to `logout`.
    yesButtonAction: ({ dispatch }) => dispatch(logout()),
    noButtonText: 'Cancel',
  },
  question('CancelTransactionModal', 'Cancel Transaction', 'this transaction', cancelTransaction),
  question('CancelPayment', 'Cancel Payment', 'this payment'),
  question('CancelMobileTopUpModal', 'Cancel Mobile Top-Up', 'this transaction', cancelMobileTopUp),
  question(
    'CancelAddBeneficiary',
    'Cancel Adding New Beneficiary',
    'adding a new beneficiary',
    cancelAddBeneficiary,
  ),
  question(
    'CancelEditBeneficiary',
    'Cancel Updating Beneficiary',
    'updating this beneficiary',
    backTo(sceneNames.MANAGE_BENEFICIARIES),
  ),
  question('CancelAddPayee', 'Cancel Adding New Payee', 'adding a new payee', cancelAddPayee),
  question(
    'CancelEditPayee',
    'Cancel Updating Payee',
    'updating this payee',
    backTo(sceneNames.MANAGE_BILL_PAY),
  ),
  question(
    'CancelAddMobileTopUpRecipient',
    'Cancel Adding New Recipient',
    'adding a new recipient',
    cancelAddRecipient,
  ),
  question(
    'CancelEditMobileTopUpRecipient',
    'Cancel Updating Recipient',
    'updating this recipient',
    backTo(sceneNames.MANAGE_MOBILE_TOP_UP_RECIPIENTS),
  ),
  question('CancelManageProfileUpdate', 'Cancel Updating Profile', 'updating your profile', goBack),
  question(
    'CancelAddRecurringPaymentModal',
    'Cancel Creating Auto-Payment',
    'creating an auto-payment',
    ({ router }) => {
      // Closes one scene and then logs; no data is cleared from here.
      router.pop();
      logEvent('Add_Recurring_Payment_Cancel');
    },
  ),
  question(
    'CancelEditRecurringBillPayment',
    'Cancel Updating Auto-Payment',
    'updating this auto-payment',
    goBack,
  ),
  question(
    'CancelNewAccountOpeningModal',
    'Cancel Opening New Bank Account?',
    'opening a new bank account',
    ({ dispatch, router }) => {
      // The flow may span several scenes, so it goes to the top and not one step back, and then
      // drops what was entered for the new account.
      router.popToTop();
      dispatch(clearOpenNewAccountState());
    },
  ),
  {
    ...question(
      'CancelSignUpModal',
      'Cancel Sign Up',
      'Signing up for the mobile app',
      cancelEnrolment,
    ),
    noButtonText: 'Cancel',
  },
  {
    name: 'CancelSecuritySetupModal',
    header: 'Cancel Security Setup?',
    body: 'Are you sure you want to cancel? You are required to complete this process before logging in.',
    yesButtonText: 'Yes, Cancel',
    yesButtonAction: cancelEnrolment,
    noButtonText: 'Dismiss',
  },
  {
    name: 'EndLiveChat',
    header: 'Chat In Progress',
    body: 'Are you sure you want to end your chat?',
    yesButtonText: 'YES',
    yesButtonAction: endLiveChat,
    noButtonText: 'NO',
  },
  {
    name: 'FileAlreadyExistModal',
    header: 'File Already Exists',
    body: 'The file you selected already exists on device, are you sure you want to download it again',
    yesButtonText: 'Yes',
    noButtonText: 'No',
  },
];
