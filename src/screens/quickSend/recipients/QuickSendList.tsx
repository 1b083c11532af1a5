import { type ReactElement, useRef } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { EmptyState } from '@/components/EmptyState';
import { color, PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { Beneficiary } from '@/shared/types/transfers';
import { useAppSelector } from '@/state/hooks';
import { selectRecipient } from './draft';
import type { RecipientList } from './recipientLists';

type Props = {
  /** Scrolls with the lists, which would have no room under it on a small phone. */
  readonly form: ReactElement;
  readonly lists: readonly RecipientList[];
  readonly hasQuery: boolean;
  readonly onCardPress: (beneficiary: Beneficiary) => void;
};

export function QuickSendList({ form, lists, hasQuery, onCardPress }: Props) {
  const list = useRef<SectionList<Beneficiary, RecipientList>>(null);
  const recipient = useAppSelector(selectRecipient);

  function choose(beneficiary: Beneficiary) {
    onCardPress(beneficiary);
    // Whoever sends sees to whom and how much.
    list.current?.getScrollResponder()?.scrollTo({ y: 0 });
  }

  return (
    <SectionList
      ref={list}
      sections={lists}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section: { key, data } }) => (
        <Text role="heading" style={styles.heading}>
          {key} <Text style={text.body.secondary.grey}>• {data.length}</Text>
        </Text>
      )}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <BeneficiaryCard
            beneficiary={item}
            isSelected={item === recipient}
            onPress={() => choose(item)}
          />
        </View>
      )}
      ListHeaderComponent={form}
      ListEmptyComponent={<NoRecipients hasQuery={hasQuery} />}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
}

function NoRecipients({ hasQuery }: Pick<Props, 'hasQuery'>) {
  const isFetching = useAppSelector(
    state => state.quickSend.isEnabled === null || state.ownBankBeneficiaries.isFetching,
  );
  return (
    <View style={styles.empty}>
      <EmptyState
        noMarginTop
        image={images.noResults}
        primaryText={hasQuery ? 'No match found' : 'There are no beneficiaries to display.'}
        isFetching={isFetching && !hasQuery}
        isFetchingText="Loading your recipients..."
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: color.light },
  heading: {
    ...text.body.primary.grey,
    ...text.decoration.bold,
    padding: PAGE_MARGIN,
    paddingBottom: 10,
  },
  card: { paddingHorizontal: PAGE_MARGIN },
  empty: { paddingVertical: 30 },
});
