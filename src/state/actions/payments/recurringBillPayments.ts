import type { BankApi } from '@/networkRequests/BankApi';
import { isEmptyError, statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { RecurringPaymentOrder } from '@/shared/types/payments';
import { creator, type RequestGroup } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { request } from '../request';

const types = actionTypes.RecurringBillPayments;

/** Loads the active auto-payments. Their lists tell of a failure. */
export const getRecurringBillPayments = load(types.GetRecurringBillPayments, api =>
  api.getRecurringBillPayments(),
);

const removeRecurringBillPayment = creator<number>(types.REMOVE_RECURRING_BILL_PAYMENT);

const issue = 'There was an issue submitting your request.';
const exists = 'An auto-payment already exists for this payee.';

/** A change to the auto-payments. It tells of every failure, and answers whether it was made. */
function seriesChange<Arguments extends readonly unknown[]>(
  group: RequestGroup,
  call: (api: BankApi, ...values: Arguments) => Promise<void>,
  refusals: Readonly<Record<string, string>> = {},
) {
  const send = request(group, call, { loader: true, serverError: 'empty' });
  return (...values: Arguments): Thunk<Promise<boolean>> =>
    async dispatch => {
      const outcome = await dispatch(send(...values));
      if (!outcome.ok && !isEmptyError(outcome.error)) {
        const refusal = refusals[statusOf(outcome.error)] ?? `${issue} Please try again.`;
        PopupSnackbar.show(refusal, PopupSnackbar.Duration.MEDIUM);
      }
      return outcome.ok;
    };
}

export const addRecurringBillPayment = seriesChange(
  types.AddRecurringBillPayment,
  (api, order: RecurringPaymentOrder) => api.addRecurringBillPayment(order),
  { 409: exists },
);

export const editRecurringBillPayment = seriesChange(
  types.EditRecurringBillPayment,
  (api, reqId: number, order: RecurringPaymentOrder) => api.editRecurringBillPayment(reqId, order),
  { 409: exists, 404: `${issue} Auto-Payment was not found.` },
);

const sendCancellation = seriesChange(types.CancelRecurringBillPayment, (api, reqId: number) =>
  api.cancelRecurringBillPayment(reqId),
);

/** Ends a series, which leaves the list at once. */
export const cancelRecurringBillPayment =
  (reqId: number): Thunk<Promise<boolean>> =>
  async dispatch => {
    if (!(await dispatch(sendCancellation(reqId)))) return false;
    PopupSnackbar.show('Auto-Payment was successfully deleted.');
    dispatch(removeRecurringBillPayment(reqId));
    void dispatch(getRecurringBillPayments());
    return true;
  };
