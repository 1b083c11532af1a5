type MaybeText = string | null | undefined;

export const lastFourOf = <Text extends MaybeText>(text: Text): Text | string =>
  text ? text.slice(-4) : text;

/** The last four characters behind bullets, as account and card numbers are shown. */
export const truncateString = <Text extends MaybeText>(
  text: Text,
  withSpace = false,
): Text | string => (text ? `•••${withSpace ? ' ' : ''}${lastFourOf(text)}` : text);

/** For the ear: the characters behind the bullets are read one by one. */
export const spellMasks = (words: string): string =>
  words.replace(/•••\s?(\w+)/g, (_, end: string) => `ending with ${[...end].join(' ')}`);
