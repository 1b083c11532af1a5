import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PushMessage } from '../../../platform/pushMessages';
import {
  clearFirebasePushNotification,
  clearPushNotification,
} from '../../../state/actions/notifications/pushNotification';
import { showPushNotificationModal } from '../../../state/actions/notifications/showPushNotificationModal';
import type { StartingState } from '../../../state/startingStore';
import type { AppDispatch } from '../../../state/thunk';

/** Deals with a notification that is opened before the login: most of them lead to one. */
export function useOpenedNotification(startLogin: () => void) {
  const dispatch = useDispatch<AppDispatch>();
  const { pushNotification, pushNotificationOpened, firebasePushNotification } = useSelector(
    (state: StartingState) => state.notifications,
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
