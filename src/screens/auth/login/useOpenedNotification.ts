import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  clearFirebasePushNotification,
  clearPushNotification,
} from '../../../state/actions/notifications/pushNotification';
import { showPushNotificationModal } from '../../../state/actions/notifications/showPushNotificationModal';
import type { AppState } from '../../../state/rootReducer';
import type { AppDispatch } from '../../../state/thunk';

/** Deals with a notification that is opened before the login: most of them lead to one. */
export function useOpenedNotification(startLogin: () => void) {
  const dispatch = useDispatch<AppDispatch>();
  const { pushNotification, pushNotificationOpened, firebasePushNotification } = useSelector(
    (state: AppState) => state.notifications,
  );

  const take = useEffectEvent(() => {
    if (pushNotification?.notificationType || !firebasePushNotification) return startLogin();
    dispatch(clearPushNotification());
    dispatch(clearFirebasePushNotification());
    showPushNotificationModal(firebasePushNotification);
  });
  useEffect(() => {
    if (pushNotificationOpened) take();
  }, [pushNotificationOpened]);
}
