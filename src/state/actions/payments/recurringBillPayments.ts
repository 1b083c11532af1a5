import type { BankApi } from '@/networkRequests/BankApi';
import { statusOf } from '@/shared/errors';
import { PopupModal, type PopupModalData, PopupSnackbar } from '@/shared/overlays';
import type { RecurringPayment, RecurringPaymentOrder } from '@/shared/types/payments';
import { type Action, creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { sendOrder } from '../MoneyOutcome';

const types = actionTypes.RecurringBillPayments;

/** Loads the active auto-payments. Their lists tell of a failure. */
export const getRecurringBillPayments = load(types.GetRecurringBillPayments, api =>
  api.getRecurringBillPayments(),
);

const clearRecurringBillPayments = creator(types.CLEAR_RECURRING_BILL_PAYMENTS);
const removeRecurringBillPayment = creator<number>(types.REMOVE_RECURRING_BILL_PAYMENT);
const listRecurringBillPaymentAs = creator<RecurringPayment>(
  types.EditRecurringBillPayment.SUCCESS,
);

const issue = 'There was an issue submitting your request.';
const exists = 'An auto-payment already exists for this payee.';

/** An order that stands all the same does no harm: the bank refuses a second one. */
const refusedBy = ['400', '401', '403', '404', '409'];

const uncertainty: PopupModalData = {
  header: 'Sorry, An Error Has Occurred',
  body: 'Please check your auto-payments to see whether this was carried out before reattempting.',
  yesButtonText: 'Okay',
  mustBeRead: true,
};

/** An order for an auto-payment. It reports every failure, and returns whether the bank took it. */
function seriesOrder<Arguments extends readonly unknown[]>(
  call: (api: BankApi, ...values: Arguments) => Promise<void>,
  refusals: Readonly<Record<string, string>> = {},
) {
  return (...values: Arguments): Thunk<Promise<boolean>> =>
    async dispatch => {
      const manner = { loader: true, explained: refusedBy };
      const reply = await dispatch(sendOrder(api => call(api, ...values), manner));
      const reload = () => void dispatch(getRecurringBillPayments());
      if (reply.status === 'refused') {
        const refusal = refusals[statusOf(reply.refusal)] ?? `${issue} Please try again.`;
        PopupSnackbar.refuse(refusal);
        // The bank may know of a series that isn't listed here, or no longer of one that is.
        reload();
      } else if (reply.status === 'uncertain') {
        dispatch(clearRecurringBillPayments());
        // Whoever has read this looks at the list, which must say what the bank says then.
        PopupModal.show({ ...uncertainty, onDismiss: reload });
      }
      return reply.status === 'answered';
    };
}

export const addRecurringBillPayment = seriesOrder(
  (api, order: RecurringPaymentOrder) => api.addRecurringBillPayment(order),
  { 409: exists },
);

/** An order about one series, and what the list shows of it until the bank tells of it anew. */
const seriesChange =
  (
    order: Thunk<Promise<boolean>>,
    listing: Action,
    success: string,
    duration?: number,
  ): Thunk<Promise<boolean>> =>
  async dispatch => {
    if (!(await dispatch(order))) return false;
    PopupSnackbar.show(success, duration);
    dispatch(listing);
    void dispatch(getRecurringBillPayments());
    return true;
  };

const sendTerms = seriesOrder(
  (api, reqId: number, order: RecurringPaymentOrder) => api.editRecurringBillPayment(reqId, order),
  { 409: exists, 404: `${issue} Auto-Payment was not found.` },
);

export const editRecurringBillPayment = (
  reqId: number,
  order: RecurringPaymentOrder,
  changed: RecurringPayment,
) =>
  seriesChange(
    sendTerms(reqId, order),
    listRecurringBillPaymentAs(changed),
    'Auto-Payment has been updated successfully.',
    PopupSnackbar.Duration.MEDIUM,
  );

const sendCancellation = seriesOrder((api, reqId: number) => api.cancelRecurringBillPayment(reqId));

export const cancelRecurringBillPayment = (reqId: number) =>
  seriesChange(
    sendCancellation(reqId),
    removeRecurringBillPayment(reqId),
    'Auto-Payment was successfully deleted.',
  );
