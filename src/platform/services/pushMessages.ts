import type { Messaging, RemoteMessage } from '@react-native-firebase/messaging';
import { type PermissionState, permissions } from '../device/permissions';

export interface PushMessage {
  id?: string | undefined;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string; imageUrl?: string };
}

type MessageHandler = (message: PushMessage) => void;

/** A build without the push service's configuration file runs as if no message was ever sent. */
export interface PushMessages {
  /** Rejects when there is none. */
  getDeviceToken(): Promise<string>;
  /** Null when it isn't known. */
  hasPermission(): Promise<boolean | null>;
  requestPermission(): Promise<void>;
  onOpenedFromBackground(handler: MessageHandler): () => void;
  onReceivedInForeground(handler: MessageHandler): () => void;
  /** The message whose notification started the app, or null. */
  openedFromClosed(): Promise<PushMessage | null>;
}

const permitted: Record<PermissionState, boolean | null> = {
  granted: true,
  denied: false,
  blocked: false,
  other: null,
};

// It loads in every build; in one that was made without the service, `getMessaging` throws.
const loadService = () => import('@react-native-firebase/messaging');

type Service = Awaited<ReturnType<typeof loadService>>;
type Subscribe = (messaging: Messaging, listener: (message: RemoteMessage) => void) => () => void;

function listen(choose: (service: Service) => Subscribe, handler: MessageHandler) {
  let isListening = true;
  let remove = () => {};

  loadService()
    .then(service => {
      if (!isListening) return;
      const subscribe = choose(service);
      remove = subscribe(service.getMessaging(), message => handler(toPushMessage(message)));
    })
    .catch(() => {});

  return () => {
    isListening = false;
    remove();
  };
}

export function toPushMessage({ messageId, data, notification }: RemoteMessage): PushMessage {
  return {
    id: messageId,
    data:
      data &&
      Object.fromEntries(Object.entries(data).map(([name, value]) => [name, asText(value)])),
    notification: notification && {
      title: notification.title,
      body: notification.body,
      imageUrl: notification.android?.imageUrl ?? imageOnIos(data?.fcm_options),
    },
  };
}

// iOS has no field for the picture: its address comes among the data.
const imageOnIos = (options: string | object | undefined) =>
  typeof options === 'object' && options && 'image' in options && typeof options.image === 'string'
    ? options.image
    : undefined;

const asText = (value: string | object) =>
  typeof value === 'string' ? value : JSON.stringify(value);

export const pushMessages: PushMessages = {
  async getDeviceToken() {
    const { getMessaging, getToken } = await loadService();
    return getToken(getMessaging());
  },

  async hasPermission() {
    const { notifications } = await permissions.check(['notifications']);
    return permitted[notifications];
  },

  async requestPermission() {
    await permissions.request(['notifications']);
  },

  onOpenedFromBackground: handler => listen(service => service.onNotificationOpenedApp, handler),
  onReceivedInForeground: handler => listen(service => service.onMessage, handler),

  async openedFromClosed() {
    try {
      const { getInitialNotification, getMessaging } = await loadService();
      const message = await getInitialNotification(getMessaging());
      return message && toPushMessage(message);
    } catch {
      return null;
    }
  },
};
