/** As much of a WebSocket as the chat needs, so that the local bank can stand in for one. */
export type ChatSocket = {
  readonly readyState: number;
  send(text: string): void;
  close(): void;
  addEventListener(type: 'open' | 'close', listener: () => void): void;
  addEventListener(type: 'message', listener: (event: { readonly data?: unknown }) => void): void;
};

export const readyStates = { connecting: 0, open: 1, closed: 3 } as const;

/** The host may be followed by a path, as in "chat.example.com/ws". */
export const buildWebSocketUrl = (host: string) => `wss://${host}/services/customer/chat`;
