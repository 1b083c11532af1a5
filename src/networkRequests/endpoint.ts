type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** How a call goes over the wire. Functions receive the call's own arguments. */
export type Endpoint<Arguments extends readonly unknown[] = never, Answer = unknown> = {
  readonly method: Method;
  /** Begins with "/api"; build it with `path` so that every value put into it is encoded. */
  readonly path: string | ((...values: Arguments) => string);
  readonly body?: (...values: Arguments) => object | Promise<object>;
  /** Names the call in the network log and in analytics. */
  readonly requestName: string | ((...values: Arguments) => string);
  /** Reads the parsed body; throws a `ParseError` where it isn't what was asked for. */
  readonly read: (body: unknown) => Answer;
  /** Milliseconds; 30,000 when absent. */
  readonly timeoutPeriod?: number;
  /** Carries the device's profile. */
  readonly device?: true;
  /** Carries the customer's answer to a pending token challenge. */
  readonly challenge?: true;
  /** Goes out without the session's token, also while there is one. */
  readonly withoutSession?: true;
  /** Carries the id of the session that the login gave. */
  readonly sessionId?: true;
  /** The answer brings a new session token. Says whether the session's timer starts with it. */
  readonly startsTimer?: (...values: Arguments) => boolean;
};

export function endpoint<Arguments extends readonly unknown[], Answer>(
  row: Endpoint<Arguments, Answer>,
): Endpoint<Arguments, Answer> {
  return row;
}

/** Joins a path from its fixed parts and the values between them, which are encoded. */
export function path(
  parts: TemplateStringsArray,
  ...values: readonly (string | number | boolean)[]
) {
  return parts.reduce(
    (text, part, index) => text + encodeURIComponent(values[index - 1] ?? '') + part,
  );
}
