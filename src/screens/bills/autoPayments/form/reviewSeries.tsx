/*
 * Takes a filled-in form to an ordered series: a list in doubt is loaded, the payee is checked
 * against it, the terms are put to the customer, and only a confirmed order is sent. Each of these
 * steps can end the flow, and then no receipt opens. The payees and the listed series are read
 * from the state when they are needed, not handed in, so the check sees what the load has just
 * brought.
 */
import { Review } from '@/components/dialogs/Review';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { formatSum, unbroken } from '@/shared/money/money';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { nameAmong } from '@/shared/products/payees';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import { behindLoader } from '@/state/actions/global/loader';
import { known } from '@/state/actions/load';
import { look } from '@/state/actions/look';
import {
  addRecurringBillPayment,
  getRecurringBillPayments,
} from '@/state/actions/payments/recurringBillPayments';
import { selectBillPayees } from '@/state/selectors/billPayment';
import type { Thunk } from '@/state/thunk';
import { kindOf, withNumber } from '../../accountNames';
import { newSeriesProblem } from './newSeriesProblem';
import { fromToday, orderOf, type SeriesValues } from './SeriesValues';
import { scheduleOf } from './schedule';

const note =
  'Auto-Payment will be applied to FUTURE payments. Any current unpaid bills must be paid using One-time payment.';

/** Whether this payee may have a new series; if not, the customer is told why. */
export const acceptNewSeries =
  (payee: BillPayee): Thunk<boolean> =>
  (_, getState) => {
    const { recurringPayments } = getState().recurringBillPayments;
    // The state is read at the call, so after a wait for the list this must be dispatched again
    // rather than its earlier answer kept.
    const problem = newSeriesProblem(payee, selectBillPayees(getState()), recurringPayments);
    if (problem) PopupSnackbar.refuse(problem);
    return !problem;
  };

/** Shows the series, orders it once it is confirmed, and opens its receipt. */
export const reviewSeries =
  (typed: SeriesValues, payee: BillPayee, source: Account): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Only one that may stand already is waited for. Without the list the bank refuses a second one.
    if (getState().recurringBillPayments.isInDoubt) {
      // Taken before the wait begins, so that a slow answer opens no dialog over a scene the
      // customer has since turned to.
      const hasLeft = watchScene();
      await dispatch(behindLoader(look(known(getRecurringBillPayments))));
      if (hasLeft()) return;
    }
    if (!dispatch(acceptNewSeries(payee))) return;

    // `typed` itself stays as it was, because the check after the dialog starts from it once more.
    const values = fromToday(typed);
    const order = orderOf(values, payee, source);
    if (!order) return;
    const name = nameAmong(selectBillPayees(getState()), payee);
    const { frequency } = values;
    const { amount, txnCurrency: currency } = order;
    const schedule = scheduleOf(values);
    // A value that is null or empty gives no line, so a schedule without an end shows neither that
    // title nor a blank.
    const lines = Object.entries({
      'Payee Nickname': name,
      From: withNumber(kindOf(source), source),
      Amount: unbroken(formatSum(currency, amount)),
      Frequency: frequency,
      'No. of Installments': schedule.noOfInstallments,
      'Start Date': schedule.startDate,
      'End Date': schedule.endDate,
    }).flatMap(([title, value]) => (value ? `${title}: ${value}` : []));

    dismissKeyboard();
    const isConfirmed = await PopupModal.confirm({
      header: 'Review & Confirm',
      body: <Review paragraphs={[lines]} note={note} />,
      yesButtonText: 'Confirm',
      noButtonText: 'Cancel',
      deliberate: true,
    });
    if (!isConfirmed) return;
    // Midnight may have passed while the question stood open, and nothing begins yesterday.
    if (orderOf(fromToday(typed), payee, source)?.startDate !== order.startDate) {
      // The whole round runs again from the typed values: the payee is checked anew, and the
      // customer confirms the dates that will really be sent.
      return dispatch(reviewSeries(typed, payee, source));
    }
    // A falsy result ends it here, before the success is logged or a receipt opened.
    if (!(await dispatch(addRecurringBillPayment(order)))) return;

    logEvent('Add_Recurring_Payment_Success');
    // The receipt gets the very schedule that was confirmed, not one worked out again.
    const recurringPayment = { payee: name, frequency, amount, currency, ...schedule };
    router.push(sceneNames.TRANSACTION_SUMMARY, {
      transactionType: 'autoPayment',
      summaryData: [{ status: 'Success', recurringPayment }],
    });
    logEvent('Add_Recurring_Payment_Summary');
  };
