import { useState } from 'react';
import { Card } from '@/components/accountCard/Card';
import { DualButtons } from '@/components/DualButtons';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  checkEditDelete,
  deleteRecurringPayment,
  logDeletePress,
  navigateToEditRecurringBillPaymentScreen,
} from '../seriesActions';
import { SeriesList } from './SeriesList';
import { seriesCard } from './seriesCard';

/** The auto-payments to choose one from, to edit or to delete it. */
export function ManageRecurringBillPayment() {
  const dispatch = useAppDispatch();
  const [chosenId, setChosenId] = useState<number>();
  const chosen = useAppSelector(({ recurringBillPayments }) =>
    recurringBillPayments.recurringPayments.find(({ reqId }) => reqId && reqId === chosenId),
  );

  async function edit() {
    if (!chosen || !dispatch(checkEditDelete())) return;
    setChosenId(undefined);
    await dispatch(navigateToEditRecurringBillPaymentScreen(chosen));
  }

  async function remove() {
    if (!chosen || !dispatch(checkEditDelete())) return;
    logDeletePress();
    if (await dispatch(deleteRecurringPayment(chosen))) setChosenId(undefined);
  }

  return (
    <>
      <SeriesList
        onPull={() => setChosenId(undefined)}
        drawCard={series => (
          <Card
            {...seriesCard(series, 'short')}
            separatorOpacity={0}
            isSelected={series === chosen}
            fullPress
            touchable
            onPress={() => setChosenId(series.reqId)}
          />
        )}
      />
      <DualButtons
        leftButton={{ text: 'EDIT', isDisabled: !chosen, onPress: edit }}
        rightButton={{
          text: 'DELETE',
          variant: 'destructive',
          isDisabled: !chosen,
          onPress: remove,
        }}
      />
    </>
  );
}
