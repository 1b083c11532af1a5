/*
 * Loads a credit card's details, reads its status from the store and turns that into one button:
 * retry, wait, or block and unblock. Pressing the last only opens a dialog, which is given the
 * serial number.
 */
import { useEffect, useEffectEvent } from 'react';
import { images } from '@/assets/images/images';
import { BlockSwitch } from '@/components/accountCard/BlockSwitch';
import { CardButton } from '@/components/buttons/CardButton';
import { Spinner } from '@/components/Spinner';
import { CreditCardState } from '@/shared/constants';
import { getCreditCardDetails } from '@/state/actions/accounts/accountDetails';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Blocks the card and lifts its block, once the bank has told how it stands. */
export function BlockControl({ serialNumber }: { readonly serialNumber: string }) {
  const dispatch = useAppDispatch();
  const load = () => dispatch(getCreditCardDetails(serialNumber));
  // As an effect event it may be left out of the dependencies, so the details are asked for once,
  // on mount.
  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);

  const details = useAppSelector(state => state.accountTransactions);
  const isChanging = useAppSelector(state => state.manageCreditCard.isFetching);
  // The details in the store may belong to another account. Their status then counts as unknown,
  // and the button waits instead of showing the wrong card's block.
  const status =
    details.accountKey === serialNumber ? details.creditCardBalances?.status : undefined;

  // Tested before the missing status: a load that failed without one would otherwise show the
  // spinner for good.
  if (!details.isFetching && !isChanging && details.error) {
    return <CardButton buttonText="Retry" size="MEDIUM" onPress={load} />;
  }
  if (details.isFetching || isChanging || !status) {
    return (
      <CardButton
        buttonText="Please Wait.."
        size="MEDIUM"
        leftIcon={images.creditCardBlocking}
        rightComponent={<Spinner />}
      />
    );
  }

  const isBlocked = status === CreditCardState.Blocked;
  const ask = () =>
    void dispatch(
      toggleActiveModal(isBlocked ? 'UnblockCreditCard' : 'BlockCreditCard', { serialNumber }),
    );
  return (
    <CardButton
      buttonText={isBlocked ? 'Unblock' : 'Block'}
      size="MEDIUM"
      leftIcon={images.creditCardBlocking}
      rightComponent={<BlockSwitch isBlocked={isBlocked} onPress={ask} />}
      onPress={ask}
    />
  );
}
