/*
 * Lists the saved top-up recipients as cards to choose from, below a button that adds another.
 * When there are none, a second component tells loading, failure and a truly empty list apart by
 * the state of the payees in the store. Choosing and adding are left to the caller.
 */
import { images } from '@/assets/images/images';
import { PayeesRetryCard } from '@/components/accounts/PayeesRetryCard';
import { AddButton } from '@/components/buttons/AddButton';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { Separator } from '@/components/Separator';
import type { BillPayee } from '@/shared/types/payments';
import { getBillPayeesQuietly } from '@/state/actions/payments/billPayee';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectTopUpRecipients } from '@/state/selectors/billPayment';
import { RecipientCard } from '../recipients/RecipientCard';

type Props = {
  /**
   * Compared by identity with the recipients from the store, so it has to be one of those objects.
   */
  readonly selected: BillPayee | undefined;
  readonly onCardPress: (recipient: BillPayee) => void;
  readonly onAdd: () => void;
};

export function MobileTopUpRecipients({ selected, onCardPress, onAdd }: Props) {
  const recipients = useAppSelector(selectTopUpRecipients);
  // Only an empty list leads to the loading and error states, so recipients that are already there
  // stay in view during a refresh or after it fails.
  if (recipients.length === 0) return <NoRecipients onAdd={onAdd} />;

  return (
    <>
      <AddButton text="Add New Recipient" onPress={onAdd} />
      <Separator marginTop={1} />
      {recipients.map(recipient => (
        <RecipientCard
          key={recipient.payeeId}
          recipient={recipient}
          isSelected={recipient === selected}
          onPress={() => onCardPress(recipient)}
        />
      ))}
      <PayeesRetryCard kind="recipients" />
    </>
  );
}

function NoRecipients({ onAdd }: Pick<Props, 'onAdd'>) {
  const dispatch = useAppDispatch();
  const { isFetching, error } = useAppSelector(state => state.billPayee);

  // Loading is checked before the error, so a new attempt shows as loading even if an earlier
  // error is still in the store.
  if (isFetching) return <EmptyState isFetching isFetchingText="Getting your recipients..." />;
  if (error) {
    return (
      <RetryState
        primaryText="There was an error getting your recipients"
        secondaryText="Let's try getting them again."
        retryText="Get Recipients"
        onRetry={() => dispatch(getBillPayeesQuietly())}
        noMarginTop
      />
    );
  }
  return (
    <EmptyState
      primaryText="You don't have any recipients added yet."
      secondaryText="Add one to get started!"
      icon={images.addRecipient}
      button={{ text: 'Add New Recipient', onPress: onAdd }}
      noMarginTop
    />
  );
}
