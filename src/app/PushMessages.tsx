import { useEffect } from 'react';
import { InAppPushNotification } from '@/components/snackbars/InAppPushNotification';
import { useTools } from '@/components/tools';
import { type PushMessage, pushMessages } from '@/platform/services/pushMessages';
import { InAppPushNotification as banner } from '@/shared/overlays';
import { setPushNotification } from '@/state/actions/notifications/pushNotification';
import { showPushNotificationModal } from '@/state/actions/notifications/showPushNotificationModal';
import { followPushMessage, openPushMessage } from '@/state/actions/openPushMessage';
import type { Thunk } from '@/state/thunk';

/** Hears of the bank's push messages: one opens the app, or a banner tells of it there. */
export function PushMessages() {
  const { dispatch } = useTools();

  useEffect(() => {
    const open = (message: PushMessage) => dispatch(openPushMessage(message));
    const stopListening = [
      pushMessages.onOpenedFromBackground(open),
      pushMessages.onReceivedInForeground(message => dispatch(announce(message))),
    ];
    void pushMessages.openedFromClosed().then(message => message && open(message));
    return () => {
      for (const stop of stopListening) stop();
    };
  }, [dispatch]);

  return <InAppPushNotification />;
}

const announce =
  (message: PushMessage): Thunk =>
  dispatch => {
    const { data, notification } = message;
    if (!data?.notificationType) {
      banner.show({
        title: notification?.title,
        body: notification?.body,
        onPress: () => showPushNotificationModal(message),
      });
      return;
    }
    dispatch(setPushNotification(data));
    banner.show({
      title: data.title,
      body: data.body,
      onPress() {
        // The store may have forgotten it while the banner was showing.
        dispatch(setPushNotification(data));
        dispatch(followPushMessage(data));
      },
    });
  };
