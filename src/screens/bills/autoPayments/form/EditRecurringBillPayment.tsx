import { EditButtons } from '@/components/manage/EditButtons';
import { usePassedProps } from '@/navigation/sceneContext';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import type { BillPayee, RecurringPayment, RecurringPaymentOrder } from '@/shared/types/payments';
import { editRecurringBillPayment } from '@/state/actions/payments/recurringBillPayments';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { selectBillPayees, selectBillSources } from '@/state/selectors/billPayment';
import type { Thunk } from '@/state/thunk';
import { acceptPairing } from '../../acceptPairing';
import { deleteRecurringPayment, logDeletePress } from '../seriesActions';
import { SeriesForm } from './SeriesForm';
import { payeesOf, valuesOf } from './SeriesValues';
import { useSeriesForm } from './useSeriesForm';
import { withTerms } from './withTerms';

/** Changes the terms of an auto-payment, or ends it. */
export function EditRecurringBillPayment() {
  const dispatch = useAppDispatch();
  const edited = usePassedProps(sceneNames.EDIT_RECURRING_BILL_PAYMENT).recurringBillPayment;
  const sources = useAppSelector(selectBillSources);
  const listed = useAppSelector(selectBillPayees);
  const series = useSeriesForm(
    formConstants.editRecurringBillPayment,
    valuesOf(edited, sources, listed),
  );
  const { form, payee, getOrder } = series;
  const { reqId } = edited;
  const isOffline = useIsOffline();

  function update() {
    const order = getOrder();
    if (!order || !reqId) return undefined;
    const changed = withTerms(edited, form.values, order);
    return dispatch(updateSeries(reqId, order, changed));
  }

  async function remove() {
    const hasLeft = watchScene();
    logDeletePress();
    if ((await dispatch(deleteRecurringPayment(edited))) && !hasLeft()) router.pop();
  }

  return (
    <SeriesForm
      series={series}
      payeeField={{
        name: 'payee',
        label: 'Payee',
        isDisabled: true,
        format: () => edited.trqd.payeeNickname,
        hint: payee ? undefined : explainMissingPayee(edited, listed),
      }}
      acceptSource={account => acceptPairing(payee, account)}
      footer={
        <EditButtons
          canUpdate={!isOffline && Boolean(getOrder() && reqId) && !form.isPristine}
          onUpdate={update}
          onDelete={remove}
        />
      }
    />
  );
}

function explainMissingPayee(series: RecurringPayment, payees: readonly BillPayee[]) {
  if (!series.trqd.payeeNickname) {
    return 'This auto-payment has no next payment, so it can only be deleted.';
  }
  return payeesOf(series, payees).length > 1
    ? 'Several of your payees have this nickname, so this auto-payment can only be deleted.'
    : 'This payee is no longer among your payees.';
}

const updateSeries =
  (reqId: number, order: RecurringPaymentOrder, changed: RecurringPayment): Thunk<Promise<void>> =>
  async dispatch => {
    const hasLeft = watchScene();
    logEvent('Update_Recurring_Payment_Button_Pressed');
    dismissKeyboard();
    const isChanged = await dispatch(editRecurringBillPayment(reqId, order, changed));
    if (isChanged && !hasLeft()) router.pop();
  };
