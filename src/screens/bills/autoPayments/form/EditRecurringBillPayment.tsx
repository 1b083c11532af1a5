import { EditButtons } from '@/components/manage/EditButtons';
import { usePassedProps } from '@/navigation/sceneContext';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import { PopupSnackbar } from '@/shared/overlays';
import type { RecurringPaymentOrder } from '@/shared/types/payments';
import { behindLoader } from '@/state/actions/global/loader';
import {
  editRecurringBillPayment,
  getRecurringBillPayments,
} from '@/state/actions/payments/recurringBillPayments';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { selectBillSources } from '@/state/selectors/billPayment';
import type { Thunk } from '@/state/thunk';
import { acceptPairing } from '../../acceptPairing';
import { deleteRecurringPayment, logDeletePress } from '../seriesActions';
import { SeriesForm } from './SeriesForm';
import { valuesOf } from './SeriesValues';
import { useSeriesForm } from './useSeriesForm';

/** Changes the terms of an auto-payment, or ends it. */
export function EditRecurringBillPayment() {
  const dispatch = useAppDispatch();
  const edited = usePassedProps(sceneNames.EDIT_RECURRING_BILL_PAYMENT).recurringBillPayment;
  const sources = useAppSelector(selectBillSources);
  const series = useSeriesForm(formConstants.editRecurringBillPayment, valuesOf(edited, sources));
  const { form, payee, order } = series;
  const { reqId } = edited;
  const isOffline = useIsOffline();
  const isPayeeGone = useAppSelector(
    ({ billPayee }) => !payee && !billPayee.isFetching && !billPayee.error,
  );

  async function remove() {
    logDeletePress();
    if (await dispatch(deleteRecurringPayment(edited))) router.pop();
  }

  return (
    <SeriesForm
      series={series}
      payeeField={{
        name: 'payee',
        label: 'Payee',
        isDisabled: true,
        hint: isPayeeGone ? 'This payee is no longer among your payees.' : undefined,
      }}
      acceptSource={account => acceptPairing(payee, account)}
      footer={
        <EditButtons
          canUpdate={!isOffline && Boolean(order && reqId) && !form.isPristine}
          onUpdate={() => order && reqId && dispatch(updateSeries(reqId, order))}
          onDelete={remove}
        />
      }
    />
  );
}

const updateSeries =
  (reqId: number, order: RecurringPaymentOrder): Thunk<Promise<void>> =>
  async dispatch => {
    logEvent('Update_Recurring_Payment_Button_Pressed');
    dismissKeyboard();
    if (!(await dispatch(editRecurringBillPayment(reqId, order)))) return;

    const reload = await dispatch(behindLoader(getRecurringBillPayments()));
    if (!reload.ok && reload.reason === 'cancelled') return;
    PopupSnackbar.show(
      'Auto-Payment has been updated successfully.',
      PopupSnackbar.Duration.MEDIUM,
    );
    router.pop();
  };
