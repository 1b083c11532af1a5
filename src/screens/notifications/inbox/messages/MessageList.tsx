/*
 * Connects the messages in the store to the list, its filters and its cards. The view, which is
 * the filter and the expanded message, is local state; whether a message is read comes from the
 * store. The rules for what a view shows are in messageView, and this component only passes the
 * view through them.
 */
import { useEffect, useState } from 'react';
import { logEvent } from '@/shared/analytics/analytics';
import { notificationListType } from '@/shared/constants';
import type { InboxNotification } from '@/shared/types/notifications';
import { getNotifications, setNotificationAsRead } from '@/state/actions/notifications/inbox';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectMessages } from '@/state/selectors/notifications';
import { NotificationList } from '../NotificationList';
import { FilterBar } from './FilterBar';
import { MessageCard } from './MessageCard';
import { type MessageView, readEvent, shownMessages, withFilter } from './messageView';
import { prepareQuickSend } from './sendWithQuickSend';
import { UpToDateCard } from './UpToDateCard';

/** The bank's messages to the customer: all, the unread or the read ones. */
export function MessageList() {
  const dispatch = useAppDispatch();
  const messages = useAppSelector(selectMessages);
  const isFetching = useAppSelector(state => state.notifications.isFetching);
  const hasFailed = useAppSelector(state => state.notifications.error !== null);
  // Filter and selection share one state because a change of filter may also collapse the message:
  // withFilter works out both together.
  const [view, setView] = useState<MessageView>({ filter: 'All' });
  const { filter, selectedId } = view;

  // Runs when the list is mounted. Neither call waits for the other, and messages already in the
  // store are shown meanwhile.
  useEffect(() => {
    void dispatch(getNotifications());
    void dispatch(prepareQuickSend());
  }, [dispatch]);

  function onNotificationSelected(message: InboxNotification) {
    const isExpanding = message.id !== selectedId;
    // Collapsing a message, or expanding one that was read before, is neither logged nor reported
    // to the bank.
    if (isExpanding && !message.pushNotificationRead) {
      logEvent(readEvent(message));
      void dispatch(setNotificationAsRead(message.id));
    }
    // At most one message is expanded. With 700 open, a press on 500 moves the selection to 500,
    // and a second press on 500 clears it.
    setView({ filter, selectedId: isExpanding ? message.id : undefined });
  }

  return (
    <NotificationList
      listType={notificationListType.messages}
      isFetching={isFetching}
      hasFailed={hasFailed}
      onRetry={() => dispatch(getNotifications())}
      isEmpty={messages.length === 0}
      shown={shownMessages(messages, view)}
      renderCard={message => (
        <MessageCard
          message={message}
          isSelected={message.id === selectedId}
          onSelection={onNotificationSelected}
        />
      )}
      noMatch={filter === 'All' ? undefined : <UpToDateCard filter={filter} />}
      filters={
        <FilterBar chosen={filter} onChoose={next => setView(withFilter(messages, view, next))} />
      }
    />
  );
}
