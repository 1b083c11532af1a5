import { ParseError } from '../shared/errors';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** How a call goes over the wire. Functions receive the call's own arguments. */
type Row<Arguments extends readonly unknown[], Answer> = {
  readonly method: Method;
  /** Begins with "/api"; build it with `path` so that every value put into it is encoded. */
  readonly path: (...values: Arguments) => string;
  readonly body?: (...values: Arguments) => object | Promise<object>;
  readonly requestName: string | ((...values: Arguments) => string);
  /** Reads the parsed body; throws a `ParseError` where it isn't what was asked for. */
  readonly read: (body: unknown) => Answer;
  /** Milliseconds; 30,000 when absent. */
  readonly timeoutPeriod?: number;
  /** Carries the device's profile. */
  readonly device?: true;
  /** Carries the customer's answer to a pending token challenge. */
  readonly challenge?: true;
  /** Carries the id of the session that the login gave. */
  readonly sessionId?: true;
};

export type Endpoint<Arguments extends readonly unknown[] = never, Answer = unknown> = Row<
  Arguments,
  Answer
>;

export function endpoint<Arguments extends readonly unknown[], Answer>(
  row: Row<Arguments, Answer>,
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

export function list<Item>() {
  return (body: unknown): readonly Item[] => {
    if (!Array.isArray(body)) throw new ParseError('A list was expected');
    return body;
  };
}

export function record<Fields extends object>() {
  return (body: unknown): Fields => {
    if (typeof body !== 'object' || body === null || Array.isArray(body)) {
      throw new ParseError('A record was expected');
    }
    return body as Fields;
  };
}

/** For answers that nobody reads. */
export function nothing(): void {}
