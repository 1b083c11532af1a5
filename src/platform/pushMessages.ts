import {
  getInitialNotification,
  getMessaging,
  getToken,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { type PermissionState, permissions } from './permissions';

export interface PushMessage {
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

export function toPushMessage({ data, notification }: RemoteMessage): PushMessage {
  return {
    data:
      data && Object.fromEntries(Object.entries(data).map(([key, value]) => [key, asText(value)])),
    notification: notification && {
      title: notification.title,
      body: notification.body,
      imageUrl: notification.android?.imageUrl,
    },
  };
}

const asText = (value: string | object) =>
  typeof value === 'string' ? value : JSON.stringify(value);

function listening(subscribe: (messaging: Messaging) => () => void) {
  try {
    return subscribe(getMessaging());
  } catch {
    return () => {};
  }
}

export const pushMessages: PushMessages = {
  getDeviceToken: async () => getToken(getMessaging()),

  async hasPermission() {
    const { notifications } = await permissions.check(['notifications']);
    return permitted[notifications];
  },

  async requestPermission() {
    await permissions.request(['notifications']);
  },

  onOpenedFromBackground: handler =>
    listening(messaging =>
      onNotificationOpenedApp(messaging, message => handler(toPushMessage(message))),
    ),

  onReceivedInForeground: handler =>
    listening(messaging => onMessage(messaging, message => handler(toPushMessage(message)))),

  async openedFromClosed() {
    try {
      const message = await getInitialNotification(getMessaging());
      return message && toPushMessage(message);
    } catch {
      return null;
    }
  },
};
