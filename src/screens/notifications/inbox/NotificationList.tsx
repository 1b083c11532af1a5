/*
 * Draws one tab of the inbox in one of two shapes: a scrolling list of cards, or a note on why
 * there are none. The caller owns the entries, the filter and the selection; nothing is kept here,
 * and each card comes from renderCard. isEmpty chooses the shape first, so the loading and failure
 * notes can only show while there is nothing to list.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import type { NotificationListType } from '@/shared/constants';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { CARD_GAP, PAGE_MARGIN } from '@/shared/theme/theme';

type Loading = {
  readonly listType: NotificationListType;
  readonly isFetching: boolean;
  readonly hasFailed: boolean;
  readonly onRetry: () => void;
};

type Props<Entry> = Loading & {
  /** Whether the customer has none at all, whatever a filter leaves to be shown. */
  readonly isEmpty: boolean;
  readonly shown: readonly Entry[];
  readonly renderCard: (entry: Entry) => ReactElement;
  /**
   * Takes the place of the cards when shown is empty although isEmpty is false, as when a filter
   * lets nothing pass. The filters stay below it, so the customer can still choose another one.
   */
  readonly noMatch?: ReactElement | undefined;
  /** Stays at the foot while the cards scroll. */
  readonly filters?: ReactNode;
};

/** One tab of the inbox: its cards, or why there are none. A failed reload leaves the old cards. */
export function NotificationList<Entry extends { readonly id: number }>({
  isEmpty,
  shown,
  renderCard,
  noMatch,
  filters,
  ...loading
}: Props<Entry>) {
  return (
    <View role="group" aria-label={`Now viewing list of ${loading.listType}`} style={styles.tab}>
      {isEmpty ? (
        <ScrollView contentContainerStyle={styles.nothing}>
          <NoEntries {...loading} />
        </ScrollView>
      ) : (
        <>
          <FlatList
            testID={accessibilityLabels.notificationsListPage.notficationCards}
            data={shown}
            keyExtractor={entry => String(entry.id)}
            renderItem={({ item }) => renderCard(item)}
            ListEmptyComponent={noMatch}
            initialNumToRender={8}
            windowSize={7}
            contentContainerStyle={styles.cards}
          />
          {filters}
        </>
      )}
    </View>
  );
}

function NoEntries({ listType, isFetching, hasFailed, onRetry }: Loading) {
  const list = listType.toLowerCase();
  // Tested before the failure: while a retry is under way the loading state shows, even if the
  // last error is still set.
  if (isFetching) return <EmptyState isFetching />;
  // A failed load must not be told as an empty inbox, so "You have no ..." needs both flags to be
  // false.
  if (!hasFailed) {
    return (
      <EmptyState image={images.noResultsFound} primaryText={`You have no ${list} right now!`} />
    );
  }
  return (
    <RetryState
      primaryText={`Sorry, we could not get your ${list} right now.`}
      secondaryText="Please try again later."
      onRetry={onRetry}
    />
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  nothing: { paddingBottom: 20 },
  cards: { padding: PAGE_MARGIN, gap: CARD_GAP },
});
