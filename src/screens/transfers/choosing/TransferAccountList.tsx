/*
 * Lays out one step of choosing for a transfer: a list that fills the screen, with the button to
 * go on beneath it. `listType` picks accounts or beneficiaries, and `selectionType` picks the
 * button, for a source leads to the destinations and a destination to the transfer's details. The
 * lists and the buttons don't speak to each other directly: a tap on a card changes `transfer` in
 * the store, and the button reads it from there.
 */
import { StyleSheet, View } from 'react-native';
import { AddButton } from '@/components/buttons/AddButton';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { AccountType, ListType } from '@/shared/constants';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { palette } from '@/shared/theme/palette';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { useAppDispatch, useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import { currencyMismatch, selectDestinationFault } from '@/state/selectors/transferFault';
import { listOf, openAddBeneficiary, openTransactionDetails } from './choices';
import { TransferAccountCards } from './TransferAccountCards';
import { TransferBeneficiaryCards } from './TransferBeneficiaryCards';

/**
 * Without a `selectionType` the list is for a destination, so only the step for the source has to
 * name it.
 */
type Props = { readonly listType: ListType; readonly selectionType?: AccountType };

/** Accounts or beneficiaries to choose one from, and the way on. */
export function TransferAccountList({ listType, selectionType = 'destination' }: Props) {
  const isOfAccounts = listType === 'account';
  return (
    <View
      role="group"
      aria-label={`TRANSFER, ${isOfAccounts ? 'FROM' : 'TO'} SCREEN`}
      style={styles.list}
    >
      {isOfAccounts ? (
        <TransferAccountCards selectionType={selectionType} />
      ) : (
        <Beneficiaries listType={listType} />
      )}
      {selectionType === 'source' ? <NextToDestinations /> : <NextToDetails listType={listType} />}
    </View>
  );
}

/**
 * Accounts have been branched off by the caller, so whatever isn't `otherBeneficiary` here is a
 * beneficiary at this bank.
 */
function Beneficiaries({ listType }: Props) {
  const dispatch = useAppDispatch();
  const isOtherBank = listType === 'otherBeneficiary';
  const canAdd = useIsFeatureAvailable(isOtherBank ? 'addOtherBeneficiary' : 'addBeneficiary');
  // In large text the button scrolls with the list, for which it would leave no room.
  const isTextLarge = useIsTextLarge();
  // Is `false` when adding isn't available, which React renders as nothing, so it can be handed on
  // as the list's header without a further check.
  const addButton = canAdd && (
    <AddButton
      text="Add New Beneficiary"
      accessibilityHint={accessibilityHints.NEW_BENEFICIARY}
      onPress={() => dispatch(openAddBeneficiary(listType))}
    />
  );

  return (
    <>
      {canAdd && !isTextLarge && <View style={styles.add}>{addButton}</View>}
      <TransferBeneficiaryCards isOtherBank={isOtherBank} header={isTextLarge && addButton} />
    </>
  );
}

function NextToDestinations() {
  // Any chosen source will do here; whether it suits the destination can be judged only in the
  // next step.
  const hasSource = useAppSelector(({ transfer }) => transfer.sourceAccount !== null);
  return (
    <NextPageButton
      text="Next"
      withSeparator
      isDisabled={!hasSource}
      onSubmit={() => router.push(sceneNames.TRANSFER_ACCOUNTS_LISTING)}
    />
  );
}

function NextToDetails({ listType }: Props) {
  const dispatch = useAppDispatch();
  const destination = useAppSelector(({ transfer }) => transfer.destinationAccount);
  const fault = useAppSelector(selectDestinationFault);
  // A currency mismatch takes the button away altogether, while another fault only disables it.
  // The return has to stay below the hooks, which must run in the same order on each render.
  if (fault === currencyMismatch) return null;

  // The lists share one destination in the store. An own account chosen under `account` therefore
  // leaves the button disabled under `beneficiary`, where no card is seen to be selected.
  const isChosenHere = destination !== null && listOf(destination) === listType;
  return (
    <NextPageButton
      text="Next"
      withSeparator
      isDisabled={!isChosenHere || fault !== undefined}
      onSubmit={() => dispatch(openTransactionDetails())}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  add: {
    paddingTop: PAGE_MARGIN,
    paddingHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderBottomColor: palette.grey.e0e0e0,
  },
});
