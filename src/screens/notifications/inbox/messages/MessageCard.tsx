/*
 * Turns one message into a notification card, adding a button when the message carries a readable
 * money request. Expansion is the caller's business: the card is told whether it is selected and
 * hands the whole message back when pressed. The button dispatches the thunk that leads to Quick
 * Send.
 */
import { images } from '@/assets/images/images';
import { Button } from '@/components/buttons/Button';
import { readMoneyRequest } from '@/shared/products/moneyRequests';
import { safelyParseString } from '@/shared/texts/strings';
import { iconSize } from '@/shared/theme/theme';
import type { InboxNotification } from '@/shared/types/notifications';
import { useAppDispatch } from '@/state/hooks';
import { NotificationCard } from '../NotificationCard';
import { sendWithQuickSend } from './sendWithQuickSend';

type Props = {
  readonly message: InboxNotification;
  readonly isSelected: boolean;
  readonly onSelection: (message: InboxNotification) => void;
};

/** A message. Where another customer asks for money in it, it offers to send that. */
export function MessageCard({ message, isSelected, onSelection }: Props) {
  const dispatch = useAppDispatch();
  const { title, body, type, data } = message.notificationDetail;
  // The data is text and is parsed only for a quickRequest; for other types request is false,
  // which React draws as nothing. Data that yields no request leaves the card without its button,
  // and the message reads as a plain one.
  const request = type === 'quickRequest' && readMoneyRequest(safelyParseString(data));

  return (
    <NotificationCard
      icon={<images.zavLogoReverse width={iconSize.large} height={iconSize.large} />}
      title={title}
      body={body}
      since={message.pushNotificationReceivedDate || message.dateApproved}
      isRead={message.pushNotificationRead}
      isSelected={isSelected}
      onSelection={() => onSelection(message)}
    >
      {request && (
        <Button
          text="Send with Quick Send"
          width="100%"
          onPress={() => dispatch(sendWithQuickSend(request))}
        />
      )}
    </NotificationCard>
  );
}
