import { useEffect } from 'react';
import { InAppPushNotification } from '@/components/snackbars/InAppPushNotification';
import { type PushMessage, pushMessages } from '@/platform/services/pushMessages';
import { isFirstOpening } from '@/shared/storage/openedMessages';
import {
  announcePushMessage,
  openPushMessage,
} from '@/state/actions/notifications/pushNotification';
import { useAppDispatch } from '@/state/hooks';

/** Listens for the bank's push messages: one opens the app, or shows as a banner in it. */
export function PushMessages() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const open = async (message: PushMessage) => {
      // Android hands an old one over again to whoever returns to an app that it has ended meanwhile.
      if (await isFirstOpening(message)) dispatch(openPushMessage(message));
    };
    const stopListening = [
      pushMessages.onOpenedFromBackground(open),
      pushMessages.onReceivedInForeground(message => dispatch(announcePushMessage(message))),
    ];
    void pushMessages.openedFromClosed().then(message => message && open(message));
    return () => {
      for (const stop of stopListening) stop();
    };
  }, [dispatch]);

  return <InAppPushNotification />;
}
