import { splitWords } from './texts/strings';

/** The items whose field has the value, and the others, each in their order. */
export function extract<Item, Key extends keyof Item>(
  list: readonly Item[],
  key: Key,
  value: Item[Key],
): [found: Item[], rest: Item[]] {
  return [list.filter(item => item[key] === value), list.filter(item => item[key] !== value)];
}

/** Compares by character code, so that the order is the same on every phone. */
export const compareTexts = (a: string, b: string): number => Number(a > b) - Number(a < b);

/** Sorts the very list it is given by a text field, ignoring case, and returns it. */
export const sortStringArray = <
  Key extends string,
  Item extends { readonly [Field in Key]?: string },
  List extends Item[] | null | undefined,
>(
  list: List,
  key: Key,
): List => {
  const textOf = (item: Item) => (item[key] ?? '').toLowerCase();
  list?.sort((a, b) => compareTexts(textOf(a), textOf(b)));
  return list;
};

/** A name as recipients are sorted and searched by it: "AuntMay-2" is "aunt may 2". */
export const wordsOf = (name: string): string => splitWords(name).join(' ').toLowerCase();

/** A copy in the order of the nicknames' words. */
export const sortRecipients = <Recipient extends { readonly beneficiaryNickname?: string | null }>(
  recipients: readonly Recipient[],
): Recipient[] =>
  recipients
    .map(recipient => ({ recipient, words: wordsOf(recipient.beneficiaryNickname ?? '') }))
    .sort((a, b) => compareTexts(a.words, b.words))
    .map(({ recipient }) => recipient);
