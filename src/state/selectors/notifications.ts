import { createSelector } from '@reduxjs/toolkit';
import { newestFirst } from '@/shared/dates/newestFirst';
import type { InboxNotification } from '@/shared/types/notifications';
import type { AppState } from '../rootReducer';

/** The customer's messages, newest first. */
export const selectMessages = createSelector(
  [(state: AppState) => state.notifications.notifications],
  messages => newestFirst(messages, message => message.notificationDetail.dateCreated),
);

export const countUnreadNotifications = (messages: readonly InboxNotification[]): number =>
  messages.filter(message => !message.pushNotificationRead).length;
