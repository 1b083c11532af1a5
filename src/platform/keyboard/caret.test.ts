/*
 * Checks where placeOfCaret puts the caret, given the new text and the number of digits behind the
 * caret.
 */
import { placeOfCaret } from './caret.web';

const digitsIn = (text: string) => text.replace(/\D/g, '').length;

test.each([
  ['a digit typed at the end', '12,345.67|'],
  ['a digit typed in the middle', '1,293|,455.67'],
  ['a separator deleted backwards', '57|,890.12'],
  ['the first digit of a phone number deleted', '+|876 555'],
  ['everything deleted', '|'],
])('after %s the caret stays between its digits', (_, text) => {
  // The bar marks the expected caret: '57|,890.12' has 5 digits behind it and expects 2.
  const [before = '', after = ''] = text.split('|');
  expect(placeOfCaret(before + after, digitsIn(after), false)).toBe(before.length);
});

test('deleting forwards passes a separator', () => {
  // The same text and digits give 3 here, behind the comma.
  expect(placeOfCaret('57,890.12', 5, true)).toBe(3);
});
