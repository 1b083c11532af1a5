import { snackbarDuration } from '@/shared/overlays';
import { errorMessages, toastMessages } from '@/shared/texts/texts';
import type { Action } from '../action';
import { actionTypes } from '../actionTypes';
import type { AppState } from '../rootReducer';
import { selectTransferFault } from './transferFault';

/** Ends the message of a failed access code that only customer care can help with. */
export const emailErrorAppend = '. Please contact customer care for further assistance.';

const billpaymentLimitError =
  'Unable to process. You may have exceeded your payment limit or there was an error submitting your request.';

export type ErrorMessage = {
  readonly message: string;
  /** Milliseconds; infinite for what stays until its cause is gone. */
  readonly duration: number;
  /** Takes the cause away once the time is over. */
  readonly dismiss?: Action | undefined;
  readonly action?: 'callCustomerCare' | 'resetPassword' | 'dismiss' | undefined;
};

type Row = Omit<ErrorMessage, 'message' | 'action'> & {
  readonly read: (state: AppState, scene?: string) => string | false | null | undefined;
  readonly actionFor?: (message: string) => ErrorMessage['action'] | false;
};

const { MEDIUM, LONG, INDEFINITE } = snackbarDuration;
const clearedBy = (type: string) => ({ dismiss: { type } });
const beneficiaryCleared = clearedBy(actionTypes.CLEAR_BENEFICIARY);
const cardCleared = clearedBy(actionTypes.CLEAR_TOGGLE_CREDIT_CARD_STATUS);
const payeeCleared = clearedBy(actionTypes.Payees.CLEAR);

/** After these, the login's error is told by a dialog. */
const toldByDialog: readonly string[] = [
  actionTypes.INVALID_PASSWORD,
  actionTypes.INVALID_PASSWORD_BIOMETRIC,
];

/** The most pressing first. */
const rows: readonly Row[] = [
  {
    read: ({ global }) => !global.isDeviceOnline && errorMessages.noInternet,
    duration: INDEFINITE,
  },
  {
    read: ({ global }) => global.serverError && errorMessages.serverError,
    duration: MEDIUM,
    ...clearedBy(actionTypes.CLEAR_SERVER_ERROR),
  },
  {
    read: ({ accessCode }) => accessCode.error,
    duration: LONG,
    ...clearedBy(actionTypes.AccessCode.CLEAR),
    actionFor: message => message.includes(emailErrorAppend) && 'callCustomerCare',
  },
  {
    read: ({ securitySetup }) => securitySetup.error,
    duration: MEDIUM,
    ...clearedBy(actionTypes.RequestHardToken.CLEAR),
  },
  {
    read: ({ auth }) => !toldByDialog.includes(auth.state) && auth.error,
    duration: MEDIUM,
    ...clearedBy(actionTypes.CLEAR_LOGIN_ERROR),
    actionFor: message => message === errorMessages.accountDisabled && 'resetPassword',
  },
  {
    read: ({ beneficiaries }) => beneficiaries.error,
    duration: MEDIUM,
    ...beneficiaryCleared,
    actionFor: () => 'dismiss',
  },
  {
    read: ({ beneficiaries }) =>
      beneficiaries.isAdded && toastMessages.successMessages.beneficiaryAdded,
    duration: MEDIUM,
    ...beneficiaryCleared,
  },
  {
    read: ({ manageCreditCard }) =>
      manageCreditCard.state === actionTypes.TOGGLE_CREDIT_CARD_STATUS_SUCCESS &&
      toastMessages.toggleCardStatusUpdated,
    duration: MEDIUM,
    ...cardCleared,
  },
  {
    read: ({ manageCreditCard }) =>
      manageCreditCard.state === actionTypes.REPORT_LOST_OR_STOLEN_SUCCESS &&
      toastMessages.creditCardReported,
    duration: MEDIUM,
    ...cardCleared,
  },
  {
    read: ({ managePayees }) =>
      managePayees.state === actionTypes.Payees.Delete.SUCCESS &&
      'Payee has been deleted successfully.',
    duration: MEDIUM,
    ...payeeCleared,
  },
  {
    read: ({ managePayees }) =>
      managePayees.state === actionTypes.Payees.UPDATE.SUCCESS &&
      'Payee has been updated successfully.',
    duration: MEDIUM,
    ...payeeCleared,
  },
  { read: selectTransferFault, duration: INDEFINITE },
  {
    read: ({ billPayment }) => Boolean(billPayment.error) && billpaymentLimitError,
    duration: LONG,
    ...clearedBy(actionTypes.CLEAR_BILL_PAYMENT_ERROR),
  },
];

/** What the customer must hear of first, on this scene: a failure, or that something worked. */
export function getErrors(state: AppState, scene?: string): ErrorMessage | undefined {
  for (const { read, duration, dismiss, actionFor } of rows) {
    const message = read(state, scene);
    if (message) return { message, duration, dismiss, action: actionFor?.(message) || undefined };
  }
  return undefined;
}

/** What takes away each of the messages that are shown or wait for their turn. */
export const selectDismissals = (state: AppState): Action[] =>
  rows.flatMap(({ read, dismiss }) => (dismiss && read(state) ? [dismiss] : []));
