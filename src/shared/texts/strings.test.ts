/*
 * Pins down the text helpers with tables of input and expected result, one test per row. Many rows
 * hold edge cases: missing text, accents, halves of a character pair and numbers out of range.
 * Where a helper hands null, undefined or an empty text back unchanged, a row says so.
 */
import { truncateString } from './masks';
import {
  formatTestId,
  getFirstName,
  getIndefiniteArticle,
  htmlCharCodeToString,
  joinStringsWithBullet,
  safelyParseString,
  shrinkString,
  toCamelCase,
  toStartCase,
  toTitleCase,
  toTitleWords,
} from './strings';

// Title case runs to the next blank, so "O'NEIL-SMITH" counts as one word; the other two drop the
// apostrophe and split at the hyphen. Start case also parts "route5b" into three, yet keeps "21st"
// whole. It turns É into E, but Ø stays because it has no decomposition into a letter and an
// accent.
test.each([
  ["JOHN O'NEIL-SMITH", "John O'neil-smith", 'John Oneil Smith', 'John Oneil Smith'],
  ['SAVINGS  ACCOUNT-JMD', 'Savings  Account-jmd', 'Savings Account Jmd', 'Savings Account Jmd'],
  ['(abc', '(Abc', 'Abc', 'Abc'],
  ['route5b', 'Route5b', 'Route5b', 'Route 5 B'],
  ['the 21st', 'The 21st', 'The 21st', 'The 21st'],
  ['JOSÉ', 'José', 'José', 'Jose'],
  ['SØREN-ÆRØ', 'Søren-ærø', 'Søren Ærø', 'Søren Ærø'],
  ['ŁUKASZ 李', 'Łukasz 李', 'Łukasz 李', 'Łukasz 李'],
  ["ST. ANN'S BAY", "St. Ann's Bay", 'St Anns Bay', 'St Anns Bay'],
  [undefined, undefined, '', ''],
])('%p: title case %p, title words %p, start case %p', (text, title, words, start) => {
  expect(toTitleCase(text)).toBe(title);
  expect(toTitleWords(text)).toBe(words);
  expect(toStartCase(text)).toBe(start);
});

// An identifier that is in camel case already comes back the same, as it is split at its capital
// and joined again.
test.each([
  ['Amount Label', 'amountLabel'],
  ['Financial and Mortgage Inst', 'financialAndMortgageInst'],
  ['Top-Up', 'topUp'],
  ['Cost (incl. GCT)', 'costInclGct'],
  ['sourceAccount', 'sourceAccount'],
])('%p in camel case is %p', (label, id) => {
  expect(toCamelCase(label)).toBe(id);
  expect(formatTestId(label)).toBe(id);
});

// 55357 and 56832 are the two halves of 128512 and join once both are replaced; a lone half goes
// back to its number. 1114112 is one above the highest code point, for which String.fromCodePoint
// would throw.
test.each([
  ['fish &#38; chips', 'fish & chips'],
  ['&#128512;', '😀'],
  ['&#55357;&#56832;', '😀'],
  ['&#55357; alone', '&#55357; alone'],
  ['&#1114112;', '&#1114112;'],
  ['&amp; &#x26;', '&amp; &#x26;'],
  ['José 😀', 'José 😀'],
  [null, null],
])('htmlCharCodeToString(%p) is %p', (text, readable) => {
  expect(htmlCharCodeToString(text)).toBe(readable);
});

// A text of four characters or fewer is shown whole behind the bullets.
test.each([
  ['100000001234', '•••1234', '••• 1234'],
  ['12', '•••12', '••• 12'],
  ['', '', ''],
  [undefined, undefined, undefined],
])('%p is masked as %p', (text, masked, withSpace) => {
  expect(truncateString(text)).toBe(masked);
  expect(truncateString(text, true)).toBe(withSpace);
});

test('texts are cut at a space', () => {
  // The search starts at position 12, inside "THREE,", and finds the space at 16, so the result
  // can be longer than the number given.
  expect(shrinkString('ONE, TWO, THREE, FOUR', 12)).toBe('ONE, TWO, THREE, ...');
  expect(shrinkString('ONE, TWO', 12)).toBe('ONE, TWO');
});

test('only joint holders go by their first names', () => {
  expect(getFirstName(['ANN MARIE BROWN', 'PAUL BROWN'])).toEqual(['ANN', 'PAUL']);
  expect(getFirstName(['ANN MARIE BROWN'])).toEqual(['ANN MARIE BROWN']);
});

test('totals are joined by bullets', () => {
  expect(joinStringsWithBullet(['a', '', 'b'])).toBe('a\u00a0 • \u00a0b');
  // Empty texts are dropped but the trailing bullet stays; only an empty list gives nothing at
  // all.
  expect(joinStringsWithBullet(['', ''], true)).toBe('\u00a0 • \u00a0');
  expect(joinStringsWithBullet([], true)).toBe('');
});

test('a vowel takes "an"', () => {
  expect(['Education', 'insurance', 'Loan', undefined].map(getIndefiniteArticle)).toEqual([
    'an',
    'an',
    'a',
    'a',
  ]);
});

// A stored null and broken JSON both give null, so a caller can't tell them apart.
test.each([
  ['[1]', [1]],
  ['{', null],
  ['null', null],
  [undefined, null],
])('safelyParseString(%p) is %p', (text, value) => {
  expect(safelyParseString(text)).toEqual(value);
});
