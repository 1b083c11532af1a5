import type { BankApi } from '@/networkRequests/BankApi';
import { logEvent } from '@/shared/analytics/analytics';
import { isEmptyError, statusOf } from '@/shared/errors';
import { PopupSnackbar, snackbarDuration } from '@/shared/overlays';
import { isTopUpMerchant } from '@/shared/products/payees';
import type { BillPayeeChanges, NewBillPayee } from '@/shared/types/payments';
import type { RequestGroup } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { type Outcome, request } from '../request';

const { Add, UPDATE, Delete } = actionTypes.Payees;

const rejections = ['400', '404', '409'];
const serverFaults = ['500', '502'];

/** A change to the payees. It raises the server error after no answer, and after the given statuses. */
function payeeChange<Change>(
  group: RequestGroup,
  call: (api: BankApi, change: Change) => Promise<void>,
  serverErrors = [...rejections, ...serverFaults],
) {
  const send = request(group, call, { loader: true, sensitive: true });
  return (change: Change): Thunk<Promise<Outcome<void>>> =>
    async dispatch => {
      const outcome = await dispatch(send(change));
      if (outcome.ok || outcome.reason !== 'failed') return outcome;

      const { error } = outcome;
      if (isEmptyError(error) || serverErrors.includes(statusOf(error))) dispatch(serverError());
      return outcome;
    };
}

const sendNewPayee = payeeChange(
  Add,
  (api, payee: NewBillPayee) => api.addBillPayee(payee),
  serverFaults,
);

/** Adds a payee or a top-up recipient and tells how it went. The caller reloads the list it shows. */
export const addPayee =
  (payee: NewBillPayee): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(sendNewPayee(payee));
    if (outcome.ok) {
      const isRecipient = isTopUpMerchant(payee.merchantId);
      PopupSnackbar.show(
        `Your ${isRecipient ? 'recipient' : 'payee'} has been successfully added.`,
        snackbarDuration.MEDIUM,
      );
      logEvent(isRecipient ? 'MOBILE_TOP_UP_RECIPIENT_ADDED' : 'ADD_BILL_PAYEE_SUCCESS');
    } else if (rejections.includes(statusOf(outcome.error))) {
      PopupSnackbar.show('Invalid merchant details.', snackbarDuration.MEDIUM);
    }
    return outcome;
  };

/** The app's snack bar tells of its success, as of a deletion's. */
export const updatePayee = payeeChange(UPDATE, (api, payee: BillPayeeChanges) =>
  api.updatePayee(payee),
);

export const deletePayee = payeeChange(Delete, (api, payeeId: number) => api.deletePayee(payeeId));
