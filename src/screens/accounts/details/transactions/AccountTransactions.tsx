/*
 * Places the filter header on top and, when there is nothing to list and no fetch is running, a
 * message beneath it. A failed fetch gets an error with a retry, a fetch without results an empty
 * state. Props that the component doesn't pick out go on to the header unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import type { PressHandler } from '@/components/buttons/useSinglePress';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { getHeightPercentage } from '@/shared/theme/layout';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { AccountTransactionsHeader } from './AccountTransactionsHeader';
import type { FilterCriterion } from './TransactionListItem';

type Props = {
  readonly accountCurrency: string;
  readonly isCreditCard: boolean;
  /** Before any filter. */
  readonly isListEmpty: boolean;
  /**
   * While this is true no message shows, so a list that is still loading isn't taken for an empty
   * one.
   */
  readonly isFetching: boolean;
  /**
   * Has no effect here while the list holds transactions.
   */
  readonly hasFailed: boolean;
  readonly updateListFilter: (criterion: FilterCriterion) => void;
  readonly retryFetchingTransactions: PressHandler;
};

/** Stands above the transactions: how to filter them, or why there are none. */
export function AccountTransactions({
  isCreditCard,
  isListEmpty,
  isFetching,
  hasFailed,
  retryFetchingTransactions,
  ...header
}: Props) {
  // Serves the empty state, where a credit card gets no button. After a failure the retry is there
  // for both kinds of account.
  const retry = { text: 'Retry', onPress: retryFetchingTransactions };

  return (
    <View style={styles.area}>
      <AccountTransactionsHeader {...header} />
      {isListEmpty && !isFetching && (
        <View style={styles.empty}>
          {hasFailed ? (
            <RetryState
              noMarginTop
              primaryText="Unable To Retrieve Your Transactions"
              onRetry={retryFetchingTransactions}
            />
          ) : (
            <EmptyState
              noMarginTop
              image={images.noResultsFound}
              primaryText="No Transactions Found"
              button={isCreditCard ? undefined : retry}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: PAGE_MARGIN, paddingBottom: 10 },
  empty: { paddingVertical: getHeightPercentage(20) },
});
