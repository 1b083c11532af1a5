/*
 * Draws the auto-payments from the store in a list whose cards the caller provides. Opening the
 * list, pulling it and pressing Retry all dispatch the same load, and its progress comes back
 * through the shared state. Entries already there stay visible under a spinner while they reload;
 * without any, `NoSeries` tells whether the list is loading, has failed or is really empty.
 */
import { type ReactElement, useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Spinner } from '@/components/Spinner';
import { spacing } from '@/shared/theme/theme';
import type { RecurringPayment } from '@/shared/types/payments';
import { getRecurringBillPayments } from '@/state/actions/payments/recurringBillPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';

type Props = {
  readonly drawCard: (series: RecurringPayment) => ReactElement;
  /**
   * Called on a pull, before the reload starts, but not on Retry.
   */
  readonly onPull?: () => void;
};

/** The customer's auto-payments, loaded anew whenever the list opens. */
export function SeriesList({ drawCard, onPull }: Props) {
  const dispatch = useAppDispatch();
  const { isFetching, recurringPayments } = useAppSelector(state => state.recurringBillPayments);
  // The thunk returns nothing, as it must here: React would take a returned value for the effect's
  // cleanup.
  useEffect(() => dispatch(loadUnlessLoading), [dispatch]);

  function refresh() {
    onPull?.();
    void dispatch(getRecurringBillPayments());
  }

  // A series without an id is keyed by its place in the list.
  return (
    <FlatList
      data={recurringPayments}
      keyExtractor={(series, place) => String(series.reqId ?? place)}
      renderItem={({ item }) => drawCard(item)}
      ListHeaderComponent={
        isFetching && recurringPayments.length > 0 ? <Spinner style={styles.loader} /> : undefined
      }
      ListEmptyComponent={NoSeries}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
      contentContainerStyle={[styles.cards, recurringPayments.length === 0 && styles.empty]}
    />
  );
}

/**
 * A load that is already under way serves this list too, so opening it starts no second one.
 */
const loadUnlessLoading: Thunk = (dispatch, getState) => {
  if (!getState().recurringBillPayments.isFetching) void dispatch(getRecurringBillPayments());
};

function NoSeries() {
  const dispatch = useAppDispatch();
  const { isFetching, error } = useAppSelector(state => state.recurringBillPayments);

  // Asked before the error, so that a retry shows its progress and not the last failure.
  if (isFetching)
    return <EmptyState noMarginTop isFetching isFetchingText="Loading Auto-Payments" />;
  if (error) {
    return (
      <EmptyState
        noMarginTop
        image={images.errorFetchingData}
        primaryText="Unable To Retrieve Your Auto-Payments"
        button={{ text: 'Retry', onPress: () => dispatch(getRecurringBillPayments()) }}
      />
    );
  }
  return (
    <EmptyState
      noMarginTop
      image={images.noResultsFound}
      primaryText="No Auto-Payment Found"
      secondaryText="Please Set-Up New Auto-Payment"
    />
  );
}

/**
 * `empty` is added only when there are no entries, to centre the message in the full height.
 */
const styles = StyleSheet.create({
  cards: { padding: spacing.medium },
  empty: { flexGrow: 1, justifyContent: 'center' },
  loader: { marginBottom: spacing.medium },
});
