/*
 * Supplies the parts of a list of auto-payments, while the caller draws the cards and the list
 * itself. A load starts on opening, on a pull and on Retry, and its outcome is read from the
 * store. Known entries stay in place during a reload, with a spinner above them.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { Spinner } from '@/components/Spinner';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { spacing } from '@/shared/theme/theme';
import type { RecurringPayment } from '@/shared/types/payments';
import { getRecurringBillPayments } from '@/state/actions/payments/recurringBillPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** What both lists of auto-payments are made of. They are loaded anew whenever one opens. */
export function useSeriesList(onPull?: () => void) {
  const dispatch = useAppDispatch();
  const { isFetching, recurringPayments } = useAppSelector(state => state.recurringBillPayments);
  // `void` keeps the load's result from React, which would take it for the effect's cleanup.
  useEffect(() => void dispatch(getRecurringBillPayments()), [dispatch]);

  function refresh() {
    onPull?.();
    void dispatch(getRecurringBillPayments());
  }

  const isReloading = isFetching && recurringPayments.length > 0;
  return {
    entries: recurringPayments,
    // The fallback finds a series by identity, so it needs the very object from `entries`; a copy
    // would give -1.
    keyOf: (series: RecurringPayment) => String(series.reqId ?? recurringPayments.indexOf(series)),
    header: isReloading ? <Spinner style={styles.loader} /> : null,
    empty: <NoSeries />,
    refreshControl: <PullToRefresh onRefresh={refresh} />,
  };
}

function NoSeries() {
  const dispatch = useAppDispatch();
  // An error goes first, then loading. A list in doubt counts as loading, so that "No Auto-Payment
  // Found" is said only of a list that is known to be empty.
  const { isFetching, isInDoubt, error } = useAppSelector(state => state.recurringBillPayments);

  if (error) {
    return (
      <RetryState
        primaryText="Unable To Retrieve Your Auto-Payments"
        onRetry={() => dispatch(getRecurringBillPayments())}
      />
    );
  }
  if (isFetching || isInDoubt) {
    return <EmptyState isFetching isFetchingText="Loading Auto-Payments" />;
  }
  return (
    <EmptyState
      image={images.noResultsFound}
      primaryText="No Auto-Payment Found"
      secondaryText="Please Set-Up New Auto-Payment"
    />
  );
}

const styles = StyleSheet.create({
  loader: { marginBottom: spacing.medium },
});
