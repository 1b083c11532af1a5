/*
 * Lists the auto-payments with one of them chosen at a time, and hands the chosen one to be edited
 * or deleted. Both ways first wait for `checkEditDelete` and stop if it refuses.
 */
import { useState } from 'react';
import { Card } from '@/components/accountCard/Card';
import { ManagedList } from '@/components/manage/ManagedList';
import type { RecurringPayment } from '@/shared/types/payments';
import { useAppDispatch } from '@/state/hooks';
import {
  checkEditDelete,
  deleteRecurringPayment,
  logDeletePress,
  navigateToEditRecurringBillPaymentScreen,
} from '../seriesActions';
import { seriesCard } from './seriesCard';
import { useSeriesList } from './useSeriesList';

/** The auto-payments to choose one from, to edit or to delete it. */
export function ManageRecurringBillPayment() {
  const dispatch = useAppDispatch();
  // Holds a `reqId`. A series without one never counts as chosen, or with nothing chosen two
  // undefined ids would match.
  const [chosenId, setChosenId] = useState<number>();
  // A pull to refresh gives up the choice.
  const list = useSeriesList(() => setChosenId(undefined));

  async function edit(series: RecurringPayment) {
    if (!(await dispatch(checkEditDelete()))) return;
    setChosenId(undefined);
    await dispatch(navigateToEditRecurringBillPaymentScreen(series));
  }

  async function remove(series: RecurringPayment) {
    if (!(await dispatch(checkEditDelete()))) return;
    logDeletePress();
    // The choice is dropped only once the deletion has succeeded; otherwise the card stays chosen
    // for another try.
    if (await dispatch(deleteRecurringPayment(series))) setChosenId(undefined);
  }

  return (
    <ManagedList
      {...list}
      renderCard={(series, choice) => (
        <Card
          {...seriesCard(series, 'short')}
          {...choice}
          separatorOpacity={0}
          fullPress
          touchable
        />
      )}
      isSelected={({ reqId }) => Boolean(reqId) && reqId === chosenId}
      onSelect={series => setChosenId(series.reqId)}
      onEdit={edit}
      onDelete={remove}
    />
  );
}
