import { getUserAgent } from '@/platform/device/userAgent';
import { logEvent } from '@/shared/analytics/analytics';
import { type ChatSocket, readyStates } from './ChatSocket';
import { readServiceMessage, type ServiceMessage } from './readServiceMessage';

export type NewChatRequest = {
  readonly attributes: readonly (string | null)[];
  readonly name: string;
  readonly lastName: string;
  readonly topic: string | null;
  readonly customFields: readonly { readonly title: string; readonly value: string }[];
  readonly workRequestId: string | null;
};

type Listener = {
  readonly onOpen: () => void;
  readonly onMessage: (message: ServiceMessage) => void;
  /** Also for a socket that was refused. */
  readonly onClose: () => void;
};

const pingTimeout = 5000;

const ErrorCode = { INVALID_MESSAGE: 1 };

/**
 * Speaks with the contact centre over one socket, and keeps it alive. Each request answers whether the
 * socket took it. Once the client has hung up, its listener hears nothing more.
 */
export class OceanaChatWebSocketClient {
  private listener: Listener | undefined;
  private pingTimer: ReturnType<typeof setInterval> | undefined;
  private hasOpened = false;
  private isChatRequested = false;

  constructor(
    private readonly socket: ChatSocket,
    listener: Listener,
  ) {
    this.listener = listener;
    socket.addEventListener('open', () => this.handleWebSocketOpen());
    socket.addEventListener('message', ({ data }) => this.handleWebSocketMessage(data));
    socket.addEventListener('close', () => this.handleWebSocketClose());
  }

  isConnected() {
    return this.socket.readyState === readyStates.open;
  }

  newChat({ attributes, name, lastName, topic, customFields, workRequestId }: NewChatRequest) {
    this.isChatRequested = this.sendWebSocketMessage({
      method: 'requestChat',
      deviceType: getUserAgent(),
      routePointIdentifier: 'Default',
      workFlowType: '',
      requestTranscript: false,
      intrinsics: {
        channelAttribute: 'Chat',
        attributes,
        name,
        phoneNumber: '',
        lastName,
        topic,
        customFields,
      },
      priority: 5,
      workRequestId,
    });
    return this.isChatRequested;
  }

  newMessage(message: string) {
    return this.sendWebSocketMessage({ method: 'newMessage', message, type: 'text' });
  }

  notifyUserIsTyping() {
    return this.sendWebSocketMessage({ method: 'isTyping', isTyping: true });
  }

  /** The service closes the socket of a conversation by itself; any other is closed here. */
  hangUp() {
    this.stopListening();
    if (!this.isChatRequested) this.socket.close();
    else if (this.sendWebSocketMessage({ method: 'closeConversation' })) {
      logEvent('Live_Chat_Websocket_Connection_Success');
    }
  }

  private sendWebSocketMessage(body: object): boolean {
    // A closing socket drops what it is given without a word.
    if (!this.isConnected()) return false;
    try {
      this.socket.send(JSON.stringify({ apiVersion: '1.0', authToken: '', type: 'request', body }));
      return true;
    } catch {
      return false;
    }
  }

  private handleWebSocketOpen() {
    // Android doesn't close a socket that is still connecting: it opens all the same.
    if (!this.listener) return this.socket.close();
    this.hasOpened = true;
    this.pingTimer = setInterval(() => this.sendWebSocketMessage({ method: 'ping' }), pingTimeout);
    this.listener.onOpen();
  }

  private handleWebSocketMessage(data: unknown) {
    const message = readServiceMessage(data);
    if (!message || !this.listener) return;
    this.listener.onMessage(message);

    const { type, needToClose, code } = message;
    if (type === 'error' && needToClose && code !== ErrorCode.INVALID_MESSAGE) this.socket.close();
  }

  private handleWebSocketClose() {
    if (!this.listener) return;
    if (!this.hasOpened) logEvent('Live_Chat_Websocket_Connection_Failed');
    this.listener.onClose();
    this.stopListening();
  }

  private stopListening() {
    this.listener = undefined;
    clearInterval(this.pingTimer);
  }
}
