import { Review } from '@/components/dialogs/Review';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import type { RecurringPayment } from '@/shared/types/payments';
import { requireFeature } from '@/state/actions/configuration/features';
import { behindLoader } from '@/state/actions/global/loader';
import { known } from '@/state/actions/load';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import {
  cancelRecurringBillPayment,
  getRecurringBillPayments,
} from '@/state/actions/payments/recurringBillPayments';
import type { Thunk } from '@/state/thunk';
import { payeesOf } from './form/SeriesValues';
import { nameOfSeries } from './lists/seriesCard';

export const navigateToAddRecurringBillPaymentScreen =
  (): Thunk<Promise<void>> => async dispatch => {
    if (!(await dispatch(requireFeature('autoPayAdd', 'AutoPayAddFeatureUnavailable')))) return;
    logEvent('Add_Recurring_Payment_Bill_Payment');
    // The form refuses payees that have a series already.
    void dispatch(known(getRecurringBillPayments));
    router.push(sceneNames.ADD_RECURRING_BILL_PAYMENT);
  };

/** Whether series can be edited and deleted at present; if not, the customer is told. */
export const checkEditDelete = () =>
  requireFeature('autoPayEditDelete', 'AutoPayEditDeleteFeatureUnavailable');

export const navigateToEditRecurringBillPaymentScreen =
  (recurringBillPayment: RecurringPayment): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    logEvent('Edit_Recurring_Payment_Button_Pressed');
    // The form needs the payee's id, and an older list lacks who was added elsewhere.
    if (payeesOf(recurringBillPayment, getState().billPayee.billPayeeAccounts).length === 0) {
      const hasLeft = watchScene();
      const payees = await dispatch(behindLoader(getBillPayees()));
      if (!payees.ok || hasLeft()) return;
    }
    router.push(sceneNames.EDIT_RECURRING_BILL_PAYMENT, { recurringBillPayment });
  };

export const logDeletePress = () => logEvent('Delete_Recurring_Payment_Button_Pressed');

/** Asks the customer, and answers whether the series is gone. */
export const deleteRecurringPayment =
  (series: RecurringPayment): Thunk<Promise<boolean>> =>
  async dispatch => {
    if (!series.reqId) return false;
    const remaining = series.totalNoOfInstances - series.noOfInstancesProccessed;
    const count = remaining > 0 ? `${remaining} ` : '';
    const question = [
      'Are you sure you want to delete ',
      { bold: nameOfSeries(series) },
      ' series?',
    ];
    const isConfirmed = await PopupModal.confirm({
      header: 'Delete Auto-Payment',
      body: (
        <Review
          paragraphs={[[question]]}
          note={`Please Note: The remaining ${count}payments will not be made.`}
        />
      ),
      yesButtonText: 'Yes',
      noButtonText: 'No',
      deliberate: true,
    });
    return isConfirmed && dispatch(cancelRecurringBillPayment(series.reqId));
  };
