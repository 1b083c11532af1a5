import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text as readText } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { serveFile } from './serveFile';

export type Answer = {
  /** 200 when absent. */
  readonly status?: number;
  readonly headers?: Readonly<Record<string, string>>;
  /** Sent as JSON. */
  readonly body?: unknown;
  /** Sent as it is, in place of a body: a page, garbage, half a JSON. */
  readonly text?: string;
  /** Milliseconds before anything is sent. */
  readonly delay?: number;
  /** Never begins, or begins and never ends. */
  readonly hangs?: 'before' | 'within';
};

/** A call as the bank received it; header names are in lower case. */
export type Call = {
  readonly method: string;
  /** With its query. */
  readonly path: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body: unknown;
};

export type Reply = Answer | ((call: Call) => Answer | Promise<Answer>);

/** A bank for tests, however it is reached: it answers what it is told to, and keeps what it was asked. */
export function openCounter() {
  const calls: Call[] = [];
  const replies = new Map<string, Reply>();
  let otherwise: Reply = { status: 404, body: { status: '404' } };

  return {
    /** Everything it was asked, in order. */
    calls,
    /** What it was asked at this path. */
    callsTo: (path: string) => calls.filter(call => call.path === path),
    /** Sets the answer to a call, named as "POST /api/login" without its query. */
    answer(call: string, reply: Reply) {
      replies.set(call, reply);
    },
    /** Sets an answer that waits for its release. */
    holdBack(call: string, reply: Answer) {
      let release = () => {};
      const isReleased = new Promise<void>(resolve => {
        release = resolve;
      });
      replies.set(call, () => isReleased.then(() => reply));
      return release;
    },
    /** Sets the answer to all calls, also to those that had one of their own. */
    answerEverything(reply: Reply) {
      replies.clear();
      otherwise = reply;
    },
    async serve(call: Call): Promise<Answer> {
      calls.push(call);
      const [address] = call.path.split('?');
      const reply = replies.get(`${call.method} ${address}`) ?? otherwise;
      return typeof reply === 'function' ? reply(call) : reply;
    },
  };
}

export type Counter = ReturnType<typeof openCounter>;

/** That bank over HTTP. It serves the built app from the same origin. */
export async function startBank({ port = 0, app = 'dist/web', counter = openCounter() } = {}) {
  const server = createServer(async (request, response) => {
    const { url: path = '/' } = request;
    if (!path.startsWith('/api/')) return serveFile(app, path, response);
    await send(response, await counter.serve(await receive(request, path)));
  });
  await new Promise<void>(resolve => server.listen(port, resolve));
  const { port: openPort } = server.address() as AddressInfo;

  return {
    ...counter,
    origin: `http://localhost:${openPort}`,
    async stop() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}

export type Bank = Awaited<ReturnType<typeof startBank>>;

async function receive(request: IncomingMessage, path: string): Promise<Call> {
  const body = await readText(request);
  const headers = Object.entries(request.headers).map(([name, value]) => [name, String(value)]);
  return {
    method: request.method ?? '',
    path,
    headers: Object.fromEntries(headers),
    body: body ? JSON.parse(body) : undefined,
  };
}

export const textOf = ({ text, body }: Answer) =>
  text ?? (body === undefined ? '' : JSON.stringify(body));

async function send(response: ServerResponse, answer: Answer) {
  if (answer.delay) await wait(answer.delay);
  if (answer.hangs === 'before') return;
  response.writeHead(answer.status ?? 200, {
    'content-type': 'application/json',
    ...answer.headers,
  });
  response.write(textOf(answer));
  if (answer.hangs !== 'within') response.end();
}
