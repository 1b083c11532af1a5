/*
 * Shows the auto-payments as cards that carry their own EDIT and DELETE buttons, along with the
 * button that sets up a new one. The entries, the reload spinner, the empty state and the pull to
 * refresh come from `useSeriesList`; this code adds the cards and the actions. Nothing is chosen
 * beforehand, as a button acts on the series of its own card.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Card } from '@/components/accountCard/Card';
import { AddButton } from '@/components/buttons/AddButton';
import { Button } from '@/components/buttons/Button';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { palette } from '@/shared/theme/palette';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { RecurringPayment } from '@/shared/types/payments';
import { useAppDispatch } from '@/state/hooks';
import {
  checkEditDelete,
  deleteRecurringPayment,
  logDeletePress,
  navigateToAddRecurringBillPaymentScreen,
  navigateToEditRecurringBillPaymentScreen,
} from '../seriesActions';
import { nameOfSeries, seriesCard } from './seriesCard';
import { useSeriesList } from './useSeriesList';

/** The auto-payments, each with its own buttons, under the way to a new one. */
export function RecurringBillPaymentComponent() {
  const dispatch = useAppDispatch();
  const list = useSeriesList();
  // In large text the button scrolls with the list, for which it would leave no room.
  const isTextLarge = useIsTextLarge();
  // Made once and placed in one of two spots, above the list or in its header, depending on the
  // text size.
  const addButton = (
    <AddButton
      text="Set-Up Auto-Payment"
      onPress={() => dispatch(navigateToAddRecurringBillPaymentScreen())}
    />
  );

  return (
    <>
      {!isTextLarge && <View style={styles.add}>{addButton}</View>}
      <FlatList
        data={list.entries}
        keyExtractor={list.keyOf}
        renderItem={({ item }) => <RecurringBillPaymentCardComponent series={item} />}
        ListHeaderComponent={
          <>
            {isTextLarge && addButton}
            {list.header}
          </>
        }
        ListEmptyComponent={list.empty}
        refreshControl={list.refreshControl}
        contentContainerStyle={styles.cards}
      />
    </>
  );
}

function RecurringBillPaymentCardComponent({ series }: { readonly series: RecurringPayment }) {
  const dispatch = useAppDispatch();
  // The buttons read the same on all cards, so their spoken labels add this name to tell them
  // apart.
  const name = nameOfSeries(series);

  async function edit() {
    // The form opens only after the check has agreed.
    if (!(await dispatch(checkEditDelete()))) return;
    await dispatch(navigateToEditRecurringBillPaymentScreen(series));
  }

  async function remove() {
    // Without an id the press does nothing and isn't logged either.
    if (!series.reqId) return;
    // Logged before the check, so a press counts even if the check then refuses it.
    logDeletePress();
    if (await dispatch(checkEditDelete())) await dispatch(deleteRecurringPayment(series));
  }

  // `as const` keeps 'small' a literal type; as a plain string it might not fit the button's
  // sizes.
  const small = { size: 'small', containerStyle: styles.button } as const;
  return (
    <Card
      {...seriesCard(series, 'asWritten')}
      secondaryCardBottomLeft={
        <>
          <Button
            {...small}
            text="EDIT"
            aria-label={`EDIT ${name}`}
            variant="secondary"
            onPress={edit}
          />
          <Button
            {...small}
            text="DELETE"
            aria-label={`DELETE ${name}`}
            variant="destructive"
            onPress={remove}
          />
        </>
      }
    />
  );
}

/**
 * `flexGrow` lets the content fill the list, so that the empty state has the full height to stand
 * in.
 */
const styles = StyleSheet.create({
  add: {
    paddingTop: PAGE_MARGIN,
    paddingHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderBottomColor: palette.grey.e0e0e0,
  },
  cards: { flexGrow: 1, padding: PAGE_MARGIN },
  button: { minHeight: 44 },
});
