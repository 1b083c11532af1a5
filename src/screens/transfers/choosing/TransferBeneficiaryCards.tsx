import type { ReactNode } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { EmptyState } from '@/components/EmptyState';
import { ListHeading } from '@/components/ListHeading';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { getDestinationId, isSameDestination, nicknameOf } from '@/shared/products/transfers';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { shorten, toTitleCase } from '@/shared/texts/strings';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import {
  getBeneficiaryDetails,
  getOtherBeneficiaryDetails,
} from '@/state/actions/beneficiaries/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { chooseDestination } from './choices';
import { groupByFirstLetterInNickName } from './groupByFirstLetterInNickName';

type Props = { readonly isOtherBank: boolean; readonly header: ReactNode };

/** The beneficiaries at this bank or at others, under their initials. */
export function TransferBeneficiaryCards({ isOtherBank, header }: Props) {
  const dispatch = useAppDispatch();
  const beneficiaries = useAppSelector(state =>
    isOtherBank ? state.beneficiaries.otherBeneficiaries : state.ownBankBeneficiaries.beneficiaries,
  );
  const isFetching = useAppSelector(
    state => (isOtherBank ? state.beneficiaries : state.ownBankBeneficiaries).isFetching,
  );
  const reload = () =>
    isOtherBank ? dispatch(getOtherBeneficiaryDetails()) : dispatch(getBeneficiaryDetails());

  return (
    <SectionList
      sections={groupByFirstLetterInNickName<AnyBeneficiary>(beneficiaries)}
      keyExtractor={beneficiary => String(getDestinationId(beneficiary))}
      renderSectionHeader={({ section: { key, data } }) => (
        <ListHeading title={key} count={data.length} />
      )}
      renderItem={({ item }) => <BeneficiaryChoice beneficiary={item} />}
      // A screenful: each initial counts as two rows.
      initialNumToRender={24}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={
        <>
          {header}
          <AccountsRetryCard />
        </>
      }
      ListEmptyComponent={isFetching ? undefined : NoBeneficiaries}
      refreshControl={
        <PullToRefresh refreshing={isFetching && beneficiaries.length === 0} onRefresh={reload} />
      }
      contentContainerStyle={styles.cards}
    />
  );
}

const NoBeneficiaries = () => (
  <EmptyState
    image={images.noResultsFound}
    primaryText="There are no beneficiaries to display."
    secondaryText="Please add a new beneficiary."
    noMarginTop
  />
);

const longestName = 25;

function BeneficiaryChoice({ beneficiary }: { readonly beneficiary: AnyBeneficiary }) {
  const dispatch = useAppDispatch();
  const isSelected = useAppSelector(({ transfer }) =>
    isSameDestination(transfer.destinationAccount, beneficiary),
  );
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
