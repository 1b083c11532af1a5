/*
 * Lists beneficiaries in sections by initial and makes the tapped one the transfer's destination.
 * `useBeneficiaries` supplies those of the wanted kind with their loading state, and
 * `groupByFirstLetterInNickName` turns them into the sections. The cards compare themselves with
 * the destination in the store, so the selection isn't kept here. The caller's `header` scrolls
 * along above the card for retrying the accounts.
 */
import type { ReactNode } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { ListHeading } from '@/components/ListHeading';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { getDestinationId, isSameDestination, nicknameOf } from '@/shared/products/transfers';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { shorten, toTitleCase } from '@/shared/texts/strings';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectTransferDestination } from '@/state/selectors/transfer';
import { NoBeneficiaries } from '../NoBeneficiaries';
import { useBeneficiaries } from '../useBeneficiaries';
import { chooseDestination } from './choices';
import { groupByFirstLetterInNickName } from './groupByFirstLetterInNickName';

/**
 * The header may be `false`, which renders nothing.
 */
type Props = { readonly isOtherBank: boolean; readonly header: ReactNode };

/** The beneficiaries at this bank or at others, under their initials. */
export function TransferBeneficiaryCards({ isOtherBank, header }: Props) {
  const { beneficiaries, isFetching, reload } = useBeneficiaries(isOtherBank);

  // Keys have to be strings, so a numeric id such as 7 becomes `'7'`. The empty text is held back
  // while the list loads, and the spinner shows only as long as there is nothing to see, so a
  // reload over listed beneficiaries runs without it.
  return (
    <SectionList
      sections={groupByFirstLetterInNickName<AnyBeneficiary>(beneficiaries)}
      keyExtractor={beneficiary => String(getDestinationId(beneficiary))}
      renderSectionHeader={({ section: { key, data } }) => (
        <ListHeading title={key} count={data.length} />
      )}
      renderItem={({ item }) => <BeneficiaryChoice beneficiary={item} />}
      // A screenful: each initial counts as two rows.
      initialNumToRender={18}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={
        <>
          {header}
          <AccountsRetryCard />
        </>
      }
      ListEmptyComponent={
        isFetching ? undefined : (
          <NoBeneficiaries
            isOtherBank={isOtherBank}
            advice="Please add a new beneficiary."
            noMarginTop
          />
        )
      }
      refreshControl={
        <PullToRefresh refreshing={isFetching && beneficiaries.length === 0} onRefresh={reload} />
      }
      contentContainerStyle={styles.cards}
    />
  );
}

/**
 * Counted in characters. `shorten` also gets one less than this, so the two limits move together
 * when this one is changed.
 */
const longestName = 25;

function BeneficiaryChoice({ beneficiary }: { readonly beneficiary: AnyBeneficiary }) {
  const dispatch = useAppDispatch();
  // Asks the store for a plain yes or no, so that choosing another beneficiary renders only the
  // cards whose answer changes.
  const isSelected = useAppSelector(state =>
    isSameDestination(selectTransferDestination(state), beneficiary),
  );
  // Put in title case before it is shortened, so the limit applies to the text as it is shown.
  const name = toTitleCase(nicknameOf(beneficiary));

  return (
    <BeneficiaryCard
      testID={accessibilityLabels.beneficiaryCard.name}
      beneficiary={beneficiary}
      title={shorten(name, longestName, longestName - 1)}
      isSelected={isSelected}
      onPress={() => dispatch(chooseDestination(beneficiary))}
    />
  );
}

const styles = StyleSheet.create({
  cards: { padding: PAGE_MARGIN },
});
