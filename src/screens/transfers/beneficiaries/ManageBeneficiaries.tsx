import { useState } from 'react';
import { images } from '@/assets/images/images';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { Container } from '@/components/Container';
import { EmptyState } from '@/components/EmptyState';
import { ManagedList } from '@/components/manage/ManagedList';
import { Tabs } from '@/components/Tabs';
import { getDestinationId, nicknameOf } from '@/shared/products/transfers';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { onDeleteBeneficiary, openEditBeneficiary } from './changeBeneficiary';

/** The beneficiaries at this bank and at others. The menu starts their loads as it opens this. */
export function ManageBeneficiaries() {
  const ownBank = useAppSelector(state => state.ownBankBeneficiaries);
  const otherBanks = useAppSelector(state => state.beneficiaries);
  const [index, setIndex] = useState(0);
  // The record itself, so that a reloaded list begins without a choice.
  const [chosen, setChosen] = useState<AnyBeneficiary>();

  const tab = (title: string, beneficiaries: readonly AnyBeneficiary[], isFetching: boolean) => ({
    key: title,
    title,
    content: (
      <Beneficiaries
        beneficiaries={beneficiaries}
        isFetching={isFetching}
        chosen={chosen}
        onChoose={setChosen}
      />
    ),
  });

  function handleIndexChange(next: number) {
    setChosen(undefined);
    setIndex(next);
  }

  return (
    <Container>
      <Tabs
        tabs={[
          tab('ZAV', ownBank.beneficiaries, ownBank.isFetching),
          tab('OTHER BANK', otherBanks.otherBeneficiaries, otherBanks.isFetching),
        ]}
        index={index}
        onIndexChange={handleIndexChange}
      />
    </Container>
  );
}

type BeneficiariesProps = {
  readonly beneficiaries: readonly AnyBeneficiary[];
  readonly isFetching: boolean;
  readonly chosen: AnyBeneficiary | undefined;
  readonly onChoose: (beneficiary: AnyBeneficiary) => void;
};

function Beneficiaries({ beneficiaries, isFetching, chosen, onChoose }: BeneficiariesProps) {
  const dispatch = useAppDispatch();
  const shown = isFetching ? [] : [...beneficiaries].sort(byNickname);

  return (
    <ManagedList
      entries={shown}
      keyOf={beneficiary => String(getDestinationId(beneficiary))}
      renderCard={(beneficiary, choice) => (
        <BeneficiaryCard beneficiary={beneficiary} {...choice} />
      )}
      empty={
        <EmptyState
          isFetching={isFetching}
          image={images.noResultsFound}
          primaryText="There are no beneficiaries to display."
        />
      }
      isSelected={beneficiary => beneficiary === chosen}
      onSelect={onChoose}
      onEdit={beneficiary => dispatch(openEditBeneficiary(beneficiary))}
      onDelete={beneficiary => dispatch(onDeleteBeneficiary(beneficiary))}
    />
  );
}

// `localeCompare` would set up the phone's alphabet anew for every pair.
const alphabet = new Intl.Collator();

const byNickname = (a: AnyBeneficiary, b: AnyBeneficiary) =>
  alphabet.compare(nicknameOf(a), nicknameOf(b));
