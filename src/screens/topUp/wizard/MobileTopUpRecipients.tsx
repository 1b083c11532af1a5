import { images } from '@/assets/images/images';
import { CardButton } from '@/components/CardButton';
import { EmptyState } from '@/components/EmptyState';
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
      <CardButton
        buttonText="Add New Recipient"
        backgroundColor="blue"
        size="MEDIUM"
        rightIcon={images.plusIconAndroidWhite}
        rightSeparator
        onPress={onAdd}
      />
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
      <EmptyState
        primaryText="There was an error getting your recipients"
        secondaryText="Let's try getting them again."
        image={images.errorFetchingData}
        button={{ text: 'Get Recipients', onPress: () => dispatch(getMobileTopUpRecipients()) }}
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
