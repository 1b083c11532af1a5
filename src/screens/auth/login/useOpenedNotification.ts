import { useEffect, useEffectEvent } from 'react';
import type { PushMessage } from '@/platform/services/pushMessages';
import { moneyRequestIn } from '@/shared/products/moneyRequests';
import { forgetPushMessage } from '@/state/actions/notifications/pushNotification';
import { showPushNotificationModal } from '@/state/actions/notifications/showPushNotificationModal';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openMoneyRequest, suggestQuickSend } from '../../quickSend/openQuickSend';

/** Deals with a notification that is opened before the login: most lead to one, a money request to Quick Send. */
export function useOpenedNotification(startLogin: () => void) {
  const dispatch = useAppDispatch();
  const { pushNotification, pushNotificationOpened, firebasePushNotification } = useAppSelector(
    state => state.notifications,
  );

  const take = useEffectEvent((message: PushMessage | null) => {
    const request = moneyRequestIn(pushNotification);
    if (request) return void dispatch(openMoneyRequest(request));
    if (pushNotification?.notificationType || !message) return startLogin();
    dispatch(forgetPushMessage());
    showPushNotificationModal(message);
  });
  useEffect(() => {
    if (pushNotificationOpened) take(firebasePushNotification);
  }, [pushNotificationOpened, firebasePushNotification]);

  const notice = useEffectEvent(() => {
    if (!pushNotificationOpened) void dispatch(suggestQuickSend());
  });
  useEffect(() => {
    if (moneyRequestIn(pushNotification)) notice();
  }, [pushNotification]);
}
