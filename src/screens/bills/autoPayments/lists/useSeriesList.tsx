import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { Spinner } from '@/components/Spinner';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { spacing } from '@/shared/theme/theme';
import type { RecurringPayment } from '@/shared/types/payments';
import { getRecurringBillPayments } from '@/state/actions/payments/recurringBillPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';

/** What both lists of auto-payments are made of. They are loaded anew whenever one opens. */
export function useSeriesList(onPull?: () => void) {
  const dispatch = useAppDispatch();
  const { isFetching, recurringPayments } = useAppSelector(state => state.recurringBillPayments);
  useEffect(() => dispatch(loadUnlessLoading), [dispatch]);

  function refresh() {
    onPull?.();
    void dispatch(getRecurringBillPayments());
  }

  const isReloading = isFetching && recurringPayments.length > 0;
  return {
    entries: recurringPayments,
    keyOf: (series: RecurringPayment) => String(series.reqId ?? recurringPayments.indexOf(series)),
    header: isReloading ? <Spinner style={styles.loader} /> : null,
    empty: (
      <View style={styles.empty}>
        <NoSeries />
      </View>
    ),
    refreshControl: <PullToRefresh onRefresh={refresh} />,
  };
}

const loadUnlessLoading: Thunk = (dispatch, getState) => {
  if (!getState().recurringBillPayments.isFetching) void dispatch(getRecurringBillPayments());
};

function NoSeries() {
  const dispatch = useAppDispatch();
  const { isFetching, error } = useAppSelector(state => state.recurringBillPayments);

  if (isFetching)
    return <EmptyState noMarginTop isFetching isFetchingText="Loading Auto-Payments" />;
  if (error) {
    return (
      <RetryState
        noMarginTop
        primaryText="Unable To Retrieve Your Auto-Payments"
        onRetry={() => dispatch(getRecurringBillPayments())}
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

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center' },
  loader: { marginBottom: spacing.medium },
});
