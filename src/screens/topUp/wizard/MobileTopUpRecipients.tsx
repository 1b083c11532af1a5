import { images } from '@/assets/images/images';
import { RetryCard } from '@/components/accountCard/RetryCard';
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
  readonly selected: BillPayee | undefined;
  readonly onCardPress: (recipient: BillPayee) => void;
  readonly onAdd: () => void;
};

export function MobileTopUpRecipients({ selected, onCardPress, onAdd }: Props) {
  const dispatch = useAppDispatch();
  const recipients = useAppSelector(selectTopUpRecipients);
  const hasFailed = useAppSelector(state => Boolean(state.billPayee.error));
  if (recipients.length === 0) return <NoRecipients onAdd={onAdd} />;

  return (
    <>
      <AddButton text="Add New Recipient" onPress={onAdd} />
      <Separator marginTop={1} />
      {/* One that was just added may be missing. */}
      {hasFailed && (
        <RetryCard
          text="Error loading your recipients. Tap to retry."
          onPress={() => dispatch(getBillPayeesQuietly())}
        />
      )}
      {recipients.map(recipient => (
        <RecipientCard
          key={recipient.payeeId}
          recipient={recipient}
          isSelected={recipient === selected}
          onPress={() => onCardPress(recipient)}
        />
      ))}
    </>
  );
}

function NoRecipients({ onAdd }: Pick<Props, 'onAdd'>) {
  const dispatch = useAppDispatch();
  const { isFetching, error } = useAppSelector(state => state.billPayee);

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
