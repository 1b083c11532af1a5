import type { PushMessage } from '@/platform/services/pushMessages';
import { PopupModal } from '@/shared/overlays';

/** Shows a message that has nothing but its text. */
export function showPushNotificationModal({ notification }: PushMessage) {
  PopupModal.show({
    header: notification?.title,
    body: notification?.body,
    imageUrl: notification?.imageUrl,
    yesButtonText: 'Okay',
  });
}
