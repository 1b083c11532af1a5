import { channel } from '@/shared/events/channel';
import { maskSecrets } from '@/shared/texts/maskSecrets';

type Content = { readonly headers: Readonly<Record<string, string>>; readonly body?: unknown };

/** A step of a request: the sending, then its answer or failure. Steps are merged by their id. */
export type NetworkLogEntry = {
  readonly requestId: number;
  /** The path behind "/api". */
  readonly url?: string;
  readonly method?: string;
  readonly request?: Content;
  readonly timeoutPeriod?: number;
  readonly response?: Content & { readonly statusCode: number };
  /** Milliseconds since the sending. */
  readonly responseTime?: number;
  /** No answer came, whatever the reason. */
  readonly timeout?: true;
  readonly errorMessage?: string;
};

/** The requests of this run, with everything secret masked. Nothing is kept. */
export const networkLogSubject = channel<NetworkLogEntry>();

export const networkLog = {
  /** The id of the next request. */
  requestCount: 1,

  /** Reports a step, and returns the id that the request's later steps carry. */
  LogRequest(entry: Partial<NetworkLogEntry>): number {
    const requestId = entry.requestId ?? networkLog.requestCount++;
    // Masking copies a whole answer, and in a customer's app nobody listens.
    if (!networkLogSubject.hasListeners()) return requestId;

    const { request, response } = entry;
    networkLogSubject.send({
      ...entry,
      requestId,
      ...(request && { request: masked(request) }),
      ...(response && { response: masked(response) }),
    });
    return requestId;
  },
};

const masked = <Part extends Content>(content: Part): Part => ({
  ...content,
  ...maskSecrets({ headers: content.headers, body: content.body }),
});
