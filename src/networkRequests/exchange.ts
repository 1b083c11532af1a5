import { logEvent } from '@/shared/analytics/analytics';
import { ParseError, TimeoutError, TransportError } from '@/shared/errors';
import { networkLog } from './networkLog';

type Message = {
  readonly requestName: string;
  readonly method: string;
  /** The path, as "/api/login". */
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: object | undefined;
  readonly timeoutPeriod: number;
};

export type Answer = {
  readonly status: number;
  readonly ok: boolean;
  readonly headers: Headers;
  /** The parsed body; an empty record when the answer had none. */
  readonly body: unknown;
};

/** Sends a message and reads the whole answer, whatever its status. Both are logged. */
export async function exchange(origin: string, message: Message): Promise<Answer> {
  const { requestName, method, url, headers, body, timeoutPeriod } = message;
  const sentAt = Date.now();
  const requestId = networkLog.LogRequest({
    url: url.slice('/api'.length),
    method,
    request: { headers, ...(body && { body }) },
    timeoutPeriod,
  });

  const options = {
    method,
    headers,
    ...(body && { body: JSON.stringify(body) }),
    // The phone would send the last customer's cookies along with the next one's login.
    credentials: 'omit',
  } as const;
  const { response, text } = await fetchWithTimeout(origin + url, options, timeoutPeriod).catch(
    (error: TransportError) => {
      const failure = {
        timeout: true,
        errorMessage: error.message,
        responseTime: Date.now() - sentAt,
      } as const;
      networkLog.LogRequest({ requestId, ...failure });
      logEvent(`R_${requestName}_E`, failure);
      throw error;
    },
  );

  const responseTime = Date.now() - sentAt;
  const content = parse(text);
  networkLog.LogRequest({
    requestId,
    response: {
      headers: Object.fromEntries(response.headers.entries()),
      ...(text && { body: content }),
      statusCode: response.status,
    },
    responseTime,
  });
  if (content === undefined) throw new ParseError('The answer is no JSON');

  logEvent(`R_${requestName}_${response.status < 300 ? 'S' : 'E'}`, {
    statusCode: response.status,
    responseTime,
  });
  return { status: response.status, ok: response.ok, headers: response.headers, body: content };
}

/** The time-out runs until the whole body was read. */
async function fetchWithTimeout(url: string, options: RequestInit, timeoutPeriod: number) {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TimeoutError(timeoutPeriod));
      controller.abort();
    }, timeoutPeriod);
  });
  const answer = async () => {
    // A browser would keep what the bank tells, and hold back whoever asks for it a second time.
    const response = await fetch(url, { ...options, cache: 'no-store', signal: controller.signal });
    return { response, text: await response.text() };
  };

  try {
    return await Promise.race([answer(), tooLate]);
  } catch (error) {
    if (error instanceof TimeoutError) throw error;
    throw new TransportError(error instanceof Error ? error.message : String(error));
  } finally {
    clearTimeout(timer);
  }
}

/** Inside a text the quotes of such a name would stand behind backslashes. */
const longIds = /("\w*id"\s*:\s*)(\d{16,})/gi;

/**
 * Undefined for what is no JSON, such as a gateway's error page. Long ids become texts: numbers would
 * lose their last digits.
 */
function parse(text: string): unknown {
  if (!text) return {};
  try {
    return JSON.parse(text.replace(longIds, '$1"$2"'));
  } catch {
    return undefined;
  }
}
