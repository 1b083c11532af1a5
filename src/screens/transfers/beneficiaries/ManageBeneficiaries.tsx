/*
 * Shows two tabs of beneficiaries, each a list whose entries can be selected, edited or deleted.
 * The parent holds the open tab and one selection shared by both lists. Each list fetches its own
 * records through `useBeneficiaries`, sorts them by nickname and reports a selection upwards.
 * Editing and deleting are dispatched from the list itself.
 */
import { useState } from 'react';
import { BeneficiaryCard } from '@/components/accounts/BeneficiaryCard';
import { Container } from '@/components/Container';
import { ManagedList } from '@/components/manage/ManagedList';
import { Tabs } from '@/components/Tabs';
import { getDestinationId, nicknameOf } from '@/shared/products/transfers';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import { useAppDispatch } from '@/state/hooks';
import { NoBeneficiaries } from '../NoBeneficiaries';
import { useBeneficiaries } from '../useBeneficiaries';
import { onDeleteBeneficiary, openEditBeneficiary } from './changeBeneficiary';

/** The beneficiaries at this bank and at others. The menu starts their loads as it opens this. */
export function ManageBeneficiaries() {
  const [index, setIndex] = useState(0);
  // The record itself, so that a reloaded list begins without a choice.
  const [chosen, setChosen] = useState<AnyBeneficiary>();

  // Both tabs get the same selection, though a record can only match in the list that holds it.
  const tab = (title: string, isOtherBank: boolean) => ({
    key: title,
    title,
    content: <Beneficiaries isOtherBank={isOtherBank} chosen={chosen} onChoose={setChosen} />,
  });

  function handleIndexChange(next: number) {
    // A selection belongs to the tab it was made in, so changing tabs drops it and coming back
    // starts without one.
    setChosen(undefined);
    setIndex(next);
  }

  return (
    <Container>
      <Tabs
        tabs={[tab('ZAV', false), tab('OTHER BANK', true)]}
        index={index}
        onIndexChange={handleIndexChange}
      />
    </Container>
  );
}

type BeneficiariesProps = {
  readonly isOtherBank: boolean;
  /**
   * Compared by identity, so it has to be the listed object and not a copy with equal fields.
   */
  readonly chosen: AnyBeneficiary | undefined;
  readonly onChoose: (beneficiary: AnyBeneficiary) => void;
};

function Beneficiaries({ isOtherBank, chosen, onChoose }: BeneficiariesProps) {
  const dispatch = useAppDispatch();
  const { beneficiaries, isFetching } = useBeneficiaries(isOtherBank);
  // During a load the list is emptied, which brings up `NoBeneficiaries` with its loading state
  // instead of old cards. The spread is needed because `sort` works in place and would reorder the
  // hook's own array.
  const shown = isFetching ? [] : [...beneficiaries].sort(byNickname);

  return (
    <ManagedList
      entries={shown}
      keyOf={beneficiary => String(getDestinationId(beneficiary))}
      renderCard={(beneficiary, choice) => (
        <BeneficiaryCard beneficiary={beneficiary} {...choice} />
      )}
      empty={<NoBeneficiaries isOtherBank={isOtherBank} />}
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
