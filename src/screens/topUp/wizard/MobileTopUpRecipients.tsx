import { images } from '@/assets/images/images';
import { AddButton } from '@/components/buttons/AddButton';
import { EmptyState } from '@/components/EmptyState';
import { RetryState } from '@/components/RetryState';
import { Separator } from '@/components/Separator';
import type { BillPayee } from '@/shared/types/payments';
import { getMobileTopUpRecipients } from '@/state/actions/topUp/recipients';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RecipientCard } from '../recipients/RecipientCard';

type Props = {
  readonly selected: BillPayee | undefined;
  readonly onCardPress: (recipient: BillPayee) => void;
  readonly onAdd: () => void;
};

export function MobileTopUpRecipients({ selected, onCardPress, onAdd }: Props) {
  const recipients = useAppSelector(state => state.mobileTopUpRecipients.recipients);
  if (!recipients?.length) return <NoRecipients onAdd={onAdd} />;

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
    </>
  );
}

function NoRecipients({ onAdd }: Pick<Props, 'onAdd'>) {
  const dispatch = useAppDispatch();
  const { recipients, isFetching, error } = useAppSelector(state => state.mobileTopUpRecipients);

  if (isFetching) return <EmptyState isFetching isFetchingText="Getting your recipients..." />;
  if (error || !recipients) {
    return (
      <RetryState
        primaryText="There was an error getting your recipients"
        secondaryText="Let's try getting them again."
        retryText="Get Recipients"
        onRetry={() => dispatch(getMobileTopUpRecipients())}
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
