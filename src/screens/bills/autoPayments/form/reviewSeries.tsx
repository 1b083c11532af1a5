import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formatSum } from '@/shared/money/money';
import { PopupModal } from '@/shared/overlays';
import type { Account } from '@/shared/types/accounts';
import type { RecurringPaymentOrder } from '@/shared/types/payments';
import { addRecurringBillPayment } from '@/state/actions/payments/recurringBillPayments';
import type { Thunk } from '@/state/thunk';
import { kindOf, withNumber } from '../../accountNames';
import { Review } from '../../Review';
import type { SeriesValues } from './SeriesValues';
import { scheduleOf } from './schedule';

const note =
  'Auto-Payment will be applied to FUTURE payments. Any current unpaid bills must be paid using One-time payment.';

/** Shows the series, orders it once it is confirmed, and opens its receipt. */
export const reviewSeries =
  (values: SeriesValues, source: Account, order: RecurringPaymentOrder): Thunk<Promise<void>> =>
  async dispatch => {
    const { payee, frequency } = values;
    const { amount, txnCurrency: currency } = order;
    const schedule = scheduleOf(values);
    const lines = Object.entries({
      'Payee Nickname': payee,
      From: withNumber(kindOf(source), source),
      Amount: formatSum(currency, amount),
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
    });
    if (!isConfirmed || !(await dispatch(addRecurringBillPayment(order)))) return;

    logEvent('Add_Recurring_Payment_Success');
    const recurringPayment = { payee, frequency, amount, currency, ...schedule };
    router.push(sceneNames.TRANSACTION_SUMMARY, {
      transactionType: 'autoPayment',
      summaryData: [{ status: 'Success', recurringPayment }],
    });
    logEvent('Add_Recurring_Payment_Summary');
  };
