import { capitalizeFirstLetter, splitWords } from '@/shared/texts/strings';
import type { InboxNotification } from '@/shared/types/notifications';

export const filters = ['All', 'Unread', 'Read'] as const;
export type Filter = (typeof filters)[number];

/** How the customer looks at the messages: through which filter, and which one is expanded. */
export type MessageView = { readonly filter: Filter; readonly selectedId?: number | undefined };

const passes = (message: InboxNotification, filter: Filter) =>
  filter === 'All' || message.pushNotificationRead === (filter === 'Read');

/** The expanded message stays, or under "Unread" it would vanish while it is being read. */
export const shownMessages = (
  messages: readonly InboxNotification[],
  { filter, selectedId }: MessageView,
) => messages.filter(message => message.id === selectedId || passes(message, filter));

/** Another filter collapses the expanded message, unless it lets it pass. */
export function withFilter(
  messages: readonly InboxNotification[],
  view: MessageView,
  filter: Filter,
): MessageView {
  if (filter === view.filter) return view;
  const kept = messages.find(message => message.id === view.selectedId && passes(message, filter));
  return { filter, selectedId: kept?.id };
}

export const readEvent = ({ notificationDetail }: InboxNotification) =>
  `${splitWords(notificationDetail.type).map(capitalizeFirstLetter).join(' ')}_Notification_Read`;
