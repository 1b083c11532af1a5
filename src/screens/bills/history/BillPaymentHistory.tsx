import { useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Button } from '@/components/buttons/Button';
import { EmptyState } from '@/components/EmptyState';
import { ListHeading } from '@/components/ListHeading';
import { Page } from '@/components/Page';
import { Separator } from '@/components/Separator';
import { Spinner } from '@/components/Spinner';
import { dateTimeFormats } from '@/shared/dates/dates';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { BillPaymentHistoryFilter } from './BillPaymentHistoryFilter';
import { historySections, type ShownPayment } from './historySections';
import { PastPaymentCard } from './PastPaymentCard';
import { type HistoryState, useHistory } from './useHistory';
import { usePaymentSharing } from './usePaymentSharing';

/** The bills that were paid, the latest first. */
export function BillPaymentHistory() {
  const history = useHistory();
  const sharing = usePaymentSharing();
  const bankAccounts = useAppSelector(state => state.finacleAccounts.allAccounts);
  const creditCards = useAppSelector(state => state.primeAccounts.creditCards);
  const [status, setStatus] = useState<string>();
  const [expandedKey, setExpandedKey] = useState<string>();
  const [listHeight, setListHeight] = useState(0);
  const list = useRef<SectionList<ShownPayment, { key: string }>>(null);

  const sections = historySections(history.payments, [...bankAccounts, ...creditCards], status);

  // Few payments have one status, so their list would never be long enough and load the whole past.
  const loadMore = () => !status && history.loadMore();

  function filter(next: string | undefined) {
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
    setStatus(next);
  }

  return (
    <Page>
      <BillPaymentHistoryFilter status={status} onChange={filter} />
      <SectionList<ShownPayment, { key: string }>
        ref={list}
        sections={sections}
        renderSectionHeader={({ section }) => (
          <ListHeading title={section.key} style={styles.day} />
        )}
        renderItem={({ item }) => (
          <PastPaymentCard
            payment={item}
            isExpanded={item.key === expandedKey}
            onExpand={isExpanded => setExpandedKey(isExpanded ? item.key : undefined)}
            isSharing={item.key === sharing.payment?.key}
            onShare={() => sharing.share(item)}
          />
        )}
        ListFooterComponent={
          <ListEnd
            history={history}
            hasRows={sections.length > 0}
            isFiltered={status !== undefined}
          />
        }
        onEndReached={loadMore}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
        // Rows that don't fill the list can't be scrolled to their end.
        onContentSizeChange={(_, height) => height <= listHeight && loadMore()}
        stickySectionHeadersEnabled
        showsVerticalScrollIndicator={false}
      />
      {sharing.copy}
    </Page>
  );
}

type ListEndProps = {
  readonly history: HistoryState;
  readonly hasRows: boolean;
  readonly isFiltered: boolean;
};

function ListEnd({ history, hasRows, isFiltered }: ListEndProps) {
  const { phase, firstDay } = history;
  if (phase === 'loading') return <Spinner size="large" style={styles.end} />;
  if (phase === 'hasMore' && isFiltered) {
    return (
      <View style={styles.end}>
        <Button
          text={`Show Payments Before ${firstDay.format(dateTimeFormats.date.medium)}`}
          variant="secondary"
          width="100%"
          onPress={history.loadMore}
        />
      </View>
    );
  }
  if (phase !== 'failed') return null;
  return (
    <View style={styles.end}>
      {hasRows && <Separator />}
      <EmptyState
        noMarginTop={hasRows}
        image={hasRows ? undefined : images.errorFetchingData}
        primaryText="Unable To Retrieve Your Bill Payments"
        button={{ text: 'Retry', onPress: history.retry }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: PAGE_MARGIN },
  end: { padding: PAGE_MARGIN },
});
