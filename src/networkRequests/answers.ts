import { ParseError } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';

/**
 * How answers are read. Each reader gives the value back typed, or throws where using it would be
 * wrong. What may be missing gets its default here, once.
 */
type Reader<Value> = (value: unknown) => Value;

type FieldReaders<Fields> = { readonly [Name in keyof Fields]?: Reader<Fields[Name]> };

/** A record with the named fields read; for the others the bank's word is taken. */
export function record<Fields extends object>(readers: FieldReaders<Fields> = {}): Reader<Fields> {
  return value => {
    if (!isRecord(value)) throw new ParseError('A record was expected');
    const fields: Record<string, unknown> = { ...value };
    for (const [name, read] of Object.entries<Reader<unknown> | undefined>(readers)) {
      fields[name] = read?.(value[name]);
    }
    return fields as Fields;
  };
}

/** A record of which any field may be missing, but not all: an empty answer doesn't say "none". */
export function filledRecord<Fields extends object>(
  readers?: FieldReaders<Fields>,
): Reader<Fields> {
  const read = record(readers);
  return value => {
    if (isRecord(value) && Object.keys(value).length === 0)
      throw new ParseError('The record is empty');
    return read(value);
  };
}

/** A list that is of no use with an item lost: a contract, a form, what became of payments. */
export function wholeList<Item>(readItem: Reader<Item>): Reader<readonly Item[]> {
  return value => {
    if (!Array.isArray(value)) throw new ParseError('A list was expected');
    return value.map(readItem);
  };
}

/** A list without its unreadable items. One of nothing else is refused: "you have none" would be a lie. */
export function list<Item>(readItem: Reader<Item>): Reader<readonly Item[]> {
  const attempts = wholeList(item => {
    try {
      return [readItem(item)];
    } catch (error) {
      if (error instanceof ParseError) return [];
      throw error;
    }
  });
  return value => {
    const attempted = attempts(value);
    const items = attempted.flat();
    if (attempted.length > 0 && items.length === 0) throw new ParseError('No item could be read');
    return items;
  };
}

/** A value that the bank may leave out, or send as null or as an empty text. */
export function orElse<Value, const Fallback>(
  read: Reader<Value>,
  fallback: Fallback,
): Reader<Value | Fallback> {
  return value => (value == null || value === '' ? fallback : read(value));
}

export const optional = <Value>(read: Reader<Value>) => orElse(read, undefined);

export const listOrNone = <Item>(readItem: Reader<Item>): Reader<readonly Item[]> =>
  orElse(list(readItem), []);

/** Readers for fields that are empty texts where they are missing. */
export function textsOrEmpty<Name extends string>(...names: readonly Name[]) {
  const readers = names.map(name => [name, orElse(text, '')]);
  return Object.fromEntries(readers) as Record<Name, Reader<string>>;
}

/** The bank's systems don't agree on which digits are texts and which are numbers: both are taken. */
export function text(value: unknown): string {
  if (typeof value === 'string' || typeof value === 'number') return String(value);
  throw new ParseError('A text was expected');
}

export function number(value: unknown): number {
  const digits = text(value).trim();
  if (digits === '' || !Number.isFinite(Number(digits))) {
    throw new ParseError('A number was expected');
  }
  return Number(digits);
}

/** What goes back as it came: as a number, a long id would become its neighbour. */
export function id(value: unknown): string | number {
  if (typeof value === 'number') return value;
  if (text(value) === '') throw new ParseError('An id was expected');
  return text(value);
}

export function flag(value: unknown): boolean {
  if (typeof value !== 'boolean') throw new ParseError('A yes or no was expected');
  return value;
}

/** For answers that nobody reads. */
export function nothing(): void {}
