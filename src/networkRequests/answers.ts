import { ParseError } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';

/**
 * What an answer must hold to be of use. Each reader gives the value back typed, or throws: so that
 * no screen and no reducer ever meets half an answer.
 */
type Reader<Value> = (value: unknown) => Value;

/** A record; of its fields those are looked into without which the app could not go on. */
export function record<Fields extends object>(
  needed: { readonly [Name in keyof Fields]?: Reader<Fields[Name]> } = {},
): Reader<Fields> {
  return value => {
    if (!isRecord(value)) throw new ParseError('A record was expected');
    for (const [name, read] of Object.entries<Reader<unknown> | undefined>(needed)) {
      read?.(value[name]);
    }
    // The bank's word for the rest of the fields.
    return value as Fields;
  };
}

export function list<Item>(readItem: Reader<Item>): Reader<readonly Item[]> {
  return value => {
    if (!Array.isArray(value)) throw new ParseError('A list was expected');
    return value.map(readItem);
  };
}

export function text(value: unknown): string {
  if (typeof value !== 'string') throw new ParseError('A text was expected');
  return value;
}

export function amount(value: unknown): number {
  if (typeof value !== 'number') throw new ParseError('A number was expected');
  return value;
}

export function flag(value: unknown): boolean {
  if (typeof value !== 'boolean') throw new ParseError('A yes or no was expected');
  return value;
}

/** For answers that nobody reads. */
export function nothing(): void {}
