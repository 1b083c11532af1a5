/*
 * Draws the last step of a transfer: the form and, below it, the button that starts the
 * confirmation. Both depend on the draft in the store, so the screen takes no props. What the
 * customer changes in the form reaches the button through the store, as a new problem or none.
 */
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Page } from '@/components/Page';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { useAppDispatch, useAppSelector, useIsOffline } from '@/state/hooks';
import { selectTransferDestination, selectTransferSource } from '@/state/selectors/transfer';
import { confirmTransfer } from './confirmTransfer';
import { TransferDetailsForm } from './TransferDetailsForm';
import { selectTransferProblem } from './transferProblem';

/** A transfer's last step: how much, by which way, and what for. */
export function TransactionDetails() {
  const dispatch = useAppDispatch();
  const source = useAppSelector(selectTransferSource);
  const destination = useAppSelector(selectTransferDestination);
  // Undefined lets the customer go on, 'fault' takes the button away, and another problem leaves
  // it in view but disabled. Being offline disables it too.
  const problem = useAppSelector(selectTransferProblem);
  const isOffline = useIsOffline();

  // The form takes both parties as given, so it is left out while either is missing.
  return (
    <Page>
      {source && destination && <TransferDetailsForm source={source} destination={destination} />}
      {problem !== 'fault' && (
        <NextPageButton
          text="Next"
          accessibilityHint={accessibilityHints.NEXT_BUTTON}
          withSeparator
          isDisabled={isOffline || problem !== undefined}
          onSubmit={() => dispatch(confirmTransfer())}
        />
      )}
    </Page>
  );
}
