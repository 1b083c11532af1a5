import { useEffect, useEffectEvent } from 'react';
import type { PushMessage } from '@/platform/services/pushMessages';
import { moneyRequestIn } from '@/shared/products/moneyRequests';
import {
  clearPushNotification,
  destinationOf,
  showPushNotificationModal,
} from '@/state/actions/notifications/pushNotification';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { suggestQuickSend } from '../../quickSend/openQuickSend';
import { openRequestAfterLogin } from './logIn';

/** Deals with a notification that is opened before the login: most lead to one, a money request to Quick Send. */
export function useOpenedNotification(startLogin: () => void) {
  const dispatch = useAppDispatch();
  const message = useAppSelector(state => state.notifications.pushNotification);
  const isOpened = useAppSelector(state => state.notifications.pushNotificationOpened);

  const take = useEffectEvent((message: PushMessage, isOpened: boolean) => {
    const request = moneyRequestIn(message.data);
    if (!isOpened) return request && void dispatch(suggestQuickSend());
    if (request) return void dispatch(openRequestAfterLogin(request));
    if (destinationOf(message) !== 'text') return startLogin();
    dispatch(clearPushNotification());
    showPushNotificationModal(message);
  });
  useEffect(() => {
    if (message) take(message, isOpened);
  }, [message, isOpened]);
}
