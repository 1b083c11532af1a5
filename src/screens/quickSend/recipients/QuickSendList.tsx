import { type ReactElement, useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { isPressingOn } from '@/components/buttons/finger';
import { EmptyState } from '@/components/EmptyState';
import { ListHeading } from '@/components/ListHeading';
import { RetryState } from '@/components/RetryState';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { Beneficiary } from '@/shared/types/transfers';
import { updateQuickSendBeneficiaries } from '@/state/actions/beneficiaries/quickSendCopy';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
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
    // It meant the keypad's "Send", or a recipient who stood here before the list jumped.
    if (isPressingOn()) return;
    onCardPress(beneficiary);
    // Whoever sends sees to whom and how much.
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
  }

  return (
    <SectionList
      ref={list}
      sections={lists}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section: { key, data } }) => (
        <ListHeading title={key} count={data.length} style={styles.inset} />
      )}
      renderItem={({ item }) => (
        <View style={styles.inset}>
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
      // Each key of the search replaces all rows that are drawn, so few are held in reserve.
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

function NoRecipients({ hasQuery }: Pick<Props, 'hasQuery'>) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(state => state.ownBankBeneficiaries.error !== null);
  const isFetching = useAppSelector(
    state => state.quickSend.isEnabled === null || state.ownBankBeneficiaries.isFetching,
  );
  return (
    <View style={styles.empty}>
      {hasFailed && !hasQuery ? (
        <RetryState
          noMarginTop
          primaryText="Unable To Retrieve Your Beneficiaries"
          onRetry={() => dispatch(updateQuickSendBeneficiaries())}
        />
      ) : (
        <EmptyState
          noMarginTop
          image={images.noResults}
          primaryText={hasQuery ? 'No match found' : 'There are no beneficiaries to display.'}
          isFetching={isFetching && !hasQuery}
          isFetchingText="Loading your recipients..."
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: PAGE_MARGIN },
  empty: { paddingVertical: 30 },
});
