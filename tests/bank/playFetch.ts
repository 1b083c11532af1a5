import { type Counter, textOf } from './startBank';

/** Puts the bank behind `fetch` itself, where the clock is played. A reply that throws drops the line. */
export function playFetch(bank: Counter) {
  globalThis.fetch = async (address, { method = 'GET', headers, body } = {}) => {
    const answer = await bank.serve({
      method,
      path: String(address),
      headers: Object.fromEntries(new Headers(headers).entries()),
      body: typeof body === 'string' ? JSON.parse(body) : undefined,
    });
    if (answer.hangs) return new Promise(() => {});
    await new Promise(resolve => setTimeout(resolve, answer.delay));
    return new Response(textOf(answer), { status: answer.status ?? 200, headers: answer.headers });
  };
}
