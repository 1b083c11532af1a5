type MaybeText = string | null | undefined;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Words as people write them in code and labels alike: without accents, split at capitals and digits. */
export const splitWords = (text: string): string[] =>
  text
    .replace(/['’]/g, '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .match(/\d+(?:st|nd|rd|th)\b|\p{N}+|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{Lm}\p{Lo}\p{M}]+/gu) ??
  [];

/** Capitalises each blank-separated word and keeps the punctuation: "O'NEIL-SMITH" as "O'neil-smith". */
export const toTitleCase = <Text extends MaybeText>(text: Text): Text | string =>
  text ? text.replace(/[\p{L}\p{N}_]\S*/gu, word => capitalize(word.toLowerCase())) : text;

/** Capitalises each word and drops the punctuation: "ACCOUNT-JMD" as "Account Jmd". */
export const toTitleWords = (text: MaybeText): string =>
  (text ?? '')
    .toLowerCase()
    .replace(/['’]/g, '')
    .split(/[^\p{L}\p{M}\p{N}]+/u)
    .filter(Boolean)
    .map(capitalize)
    .join(' ');

/** Names for display and search: as title words, also without accents and with digits apart. */
export const toStartCase = (text: MaybeText): string =>
  splitWords((text ?? '').toLowerCase())
    .map(capitalize)
    .join(' ');

export const capitalizeFirstLetter = <Text extends MaybeText>(text: Text): Text | string =>
  text ? capitalize(text) : text;

export const toCamelCase = (text: string): string =>
  splitWords(text)
    .map((word, index) => (index ? capitalize(word.toLowerCase()) : word.toLowerCase()))
    .join('');

/** The test identifier of a visible label. */
export const formatTestId = <Label extends MaybeText>(label: Label): Label | string =>
  label ? toCamelCase(label) : label;

export const getIndefiniteArticle = (word: MaybeText): 'a' | 'an' =>
  /^[aeiou]/i.test(word ?? '') ? 'an' : 'a';

/** Cuts at the first space from a position on, and says so with " ...". */
export function shrinkString(text: string, position: number): string {
  const end = text.indexOf(' ', position);
  return end === -1 ? text : `${text.slice(0, end)} ...`;
}

/** A text of more than `longest` characters keeps its first ones, and says so with "...". */
export const shorten = (text: string, longest: number, kept = longest): string =>
  text.length > longest ? `${text.slice(0, kept)}...` : text;

/** The first names of joint holders; a single holder keeps the full name. */
export const getFirstName = (names: readonly string[]): readonly string[] =>
  names.length > 1 ? names.map(name => name.split(' ', 1).join()) : names;

const bulletSeparator = '\u00a0 • \u00a0';

export function joinStringsWithBullet(texts: readonly MaybeText[], trailing = false): string {
  if (texts.length === 0) return '';
  return texts.filter(Boolean).join(bulletSeparator) + (trailing ? bulletSeparator : '');
}

/** Puts characters in place of their decimal references ("&#38;"). */
export function htmlCharCodeToString<Text extends MaybeText>(text: Text): Text | string {
  if (!text) return text;
  return (
    text
      .replace(/&#(\d+);/g, (reference, digits) => {
        const code = Number(digits);
        return code <= 0x10ffff ? String.fromCodePoint(code) : reference;
      })
      // Half of a pair makes no character by itself, so its number stays.
      .replace(/[\uD800-\uDFFF]/gu, half => `&#${half.charCodeAt(0)};`)
  );
}

/** The value of a JSON text, or null when it is none. */
export function safelyParseString(text: MaybeText): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return null;
  }
}

/** For a screen reader, which would say the bank's short name as a word. */
export const spellBankName = (words: string): string => words.replaceAll('ZAV', 'Z-A-V');

/** A text or a number from outside as a text; anything else is empty. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The digits of what was typed or pasted. An Arabic keyboard has others than 0 to 9. */
export const digitsOf = (text: string): string =>
  text
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, digit => String(digit.charCodeAt(0) % 16))
    .replace(/\D/g, '');
