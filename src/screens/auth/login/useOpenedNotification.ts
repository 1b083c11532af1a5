import { useEffect, useEffectEvent } from 'react';
import type { PushMessage } from '@/platform/services/pushMessages';
import {
  clearFirebasePushNotification,
  clearPushNotification,
} from '@/state/actions/notifications/pushNotification';
import { showPushNotificationModal } from '@/state/actions/notifications/showPushNotificationModal';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Deals with a notification that is opened before the login: most of them lead to one. */
export function useOpenedNotification(startLogin: () => void) {
  const dispatch = useAppDispatch();
  const { pushNotification, pushNotificationOpened, firebasePushNotification } = useAppSelector(
    state => state.notifications,
  );

  const take = useEffectEvent((message: PushMessage | null) => {
    if (pushNotification?.notificationType || !message) return startLogin();
    dispatch(clearPushNotification());
    dispatch(clearFirebasePushNotification());
    showPushNotificationModal(message);
  });
  useEffect(() => {
    if (pushNotificationOpened) take(firebasePushNotification);
  }, [pushNotificationOpened, firebasePushNotification]);
}
