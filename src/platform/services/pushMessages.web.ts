import { developmentSettings } from '../developmentSettings';
import type { PushMessage, PushMessages } from './pushMessages';

type MessageHandler = (message: PushMessage) => void;

const openedHandlers = new Set<MessageHandler>();
const receivedHandlers = new Set<MessageHandler>();

function deliver(handlers: Set<MessageHandler>): MessageHandler {
  return message => {
    for (const handler of handlers) handler(message);
  };
}

function listen(handlers: Set<MessageHandler>, handler: MessageHandler) {
  const settings = developmentSettings();
  settings.open = deliver(openedHandlers);
  settings.receive = deliver(receivedHandlers);

  handlers.add(handler);
  return () => void handlers.delete(handler);
}

export const pushMessages: PushMessages = {
  async getDeviceToken() {
    const { pushToken } = developmentSettings();
    if (!pushToken) throw new Error('A browser receives no push messages.');
    return pushToken;
  },

  async hasPermission() {
    const { pushToken, permissions } = developmentSettings();
    const state = permissions?.notifications ?? (pushToken ? 'granted' : 'denied');
    return state === 'other' ? null : state === 'granted';
  },

  requestPermission: async () => {},
  onOpenedFromBackground: handler => listen(openedHandlers, handler),
  onReceivedInForeground: handler => listen(receivedHandlers, handler),
  openedFromClosed: async () => developmentSettings().startedBy ?? null,
};
