/*
 * Holds wording for the customer as plain constants, grouped where texts belong to one kind of
 * message. Nearly all are fixed; the one for a refused login gets its phone number from the bank's
 * details when the module loads. The constant assertions make the groups read-only for the type
 * checker, but freeze nothing at run time.
 */
import { bank, writtenNumber } from '../links/bank';

/**
 * The words of serverError also stand in rsaModalTexts as a separate text, so a change here
 * doesn't reach that dialog.
 */
export const errorMessages = {
  accountDisabled: 'Your profile is now disabled. Please visit our website to reset your password.',
  loginNotAllowed: `You are not permitted to log in. Please contact customer care at  ${writtenNumber(bank.customerCareNumber)} for assistance.`,
  invalidUsernameAndPassword: 'Invalid username or password.',
  logout: 'You have been logged out.',
  duplicateNickname: 'The nickname is already in use, please try another.',
  invalidAccountNumber: 'This account is invalid or cannot be added as a beneficiary.',
  noInternet: 'You seem to have lost your internet connection. Please reconnect to continue.',
  paymentNotAllowed:
    'Payments to this merchant using a Credit Card are not allowed. Please select a different source account.',
  serverError: 'We have encountered an error. We apologize for the inconvenience while we fix it.',
} as const;

/**
 * Holds the errorMessages object itself, not a copy, so both names give the same words.
 */
export const toastMessages = {
  errorMessages,
  successMessages: {
    beneficiaryAdded: 'Your beneficiary has been successfully added.',
    billPayeeAdded: 'Your payee has been successfully added.',
    mobileTopUpRecipientAdded: 'Your recipient has been successfully added.',
  },
  toggleCardStatusUpdated: 'Status Updated',
  creditCardReported: 'Card Reported',
} as const;

/**
 * A transaction that seemed to fail may have gone through, and repeating it could move the money
 * twice.
 */
export const checkBalanceAdvice =
  'Please check your account balance to confirm that the transaction was not completed before reattempting.';
/** For those who are refused because of their own sign-up, whose last answer never reached them. */
export const loginAdvice =
  'If you have signed up before, log in with the username and password that you chose then.';
export const noPayeesMessage = 'There are no payees to display.\nPull to refresh or add a payee.';
/**
 * Kept apart from noPayeesMessage, so that a failed load isn't taken for an empty list.
 */
export const payeesFailedMessage =
  'There was an error getting your payees.\nPull to refresh to try again.';
export const spinnerText = 'One moment please';
export const portfolioBalance = 'Portfolio Balance';
export const beforeWeBeginTRNTitle = 'TRN / ID';
export const beforeWeBeginDebitCardTitle = 'Debit Card';
/**
 * This title names the feature as a whole; the three after it each name the action that can't be
 * done.
 */
export const autoPayUnavailableTitle = 'Auto-Payment Unavailable';
export const autoPayAddUnavailableTitle = 'Auto-Payment Add Unavailable';
export const autoPayEditDeleteUnavailableTitle = 'Auto-Payment Edit/Delete Unavailable';
export const autoPayViewHistoryUnavailableTitle = 'Auto-Payment History View Unavailable';
