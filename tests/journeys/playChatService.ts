import type { Page, WebSocketRoute } from 'playwright-core';

type Request = { readonly body: { readonly method: string } };

/** The contact centre as a journey plays it. The journeys' build is given its host. */
export async function playChatService(page: Page) {
  const requests: Request[] = [];
  let socket: WebSocketRoute | undefined;
  let onRequest = () => {};

  const service = {
    /** Everything that the app has sent, in order. */
    requests,
    isRefusing: false,
    /** Waits for the oldest request of this method, and takes it off the list. */
    async hears(method: string): Promise<Request> {
      for (;;) {
        const request = requests.find(({ body }) => body.method === method);
        if (request) {
          requests.splice(requests.indexOf(request), 1);
          return request;
        }
        await new Promise<void>(resolve => {
          onRequest = resolve;
        });
      }
    },
    sends: (text: string) => socket?.send(text),
    notifies: (body: object) => service.sends(JSON.stringify({ type: 'notification', body })),
    dropsTheLine: () => socket?.close(),
  };

  await page.routeWebSocket('wss://chat.zav.test/ws/services/customer/chat', async opened => {
    if (service.isRefusing) return opened.close();
    socket = opened;
    opened.onMessage(text => {
      requests.push(JSON.parse(String(text)));
      onRequest();
    });
  });
  // Only a page that loads after this is routed.
  await page.reload();
  return service;
}
