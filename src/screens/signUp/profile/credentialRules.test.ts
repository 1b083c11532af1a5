/*
 * Checks the credential rules twice over: by the ticks that the checklist shows, written as a
 * string such as '✓·✓✓', and by whether validation finds a fault.
 */
import { isFaulty } from '@/components/forms/messages';
import {
  checklistOf,
  passwordRules,
  type Rule,
  usernameRules,
  validatePassword,
  validateUsername,
} from './credentialRules';

const ticks = (rules: readonly Rule[], entry: string) =>
  checklistOf(rules, entry)
    .map(({ checked }) => (checked ? '✓' : '·'))
    .join('');

// Sixteen digits beginning with 4 count as a card number, while one digit fewer earns all four
// ticks.
test.each([
  ['', '····'],
  ['jane1', '·✓✓✓'],
  ['jane12', '✓✓✓✓'],
  ['4111111111111111', '✓·✓✓'],
  ['5311111111111111', '✓·✓✓'],
  ['411111111111111', '✓✓✓✓'],
  ['jane brown', '✓✓·✓'],
  ['jane_brown', '✓✓·✓'],
  ['janesucks', '✓✓✓·'],
])('the username %j earns %s', (username, earned) => {
  expect(ticks(usernameRules, username)).toBe(earned);
  expect(isFaulty(validateUsername({ username }))).toBe(earned.includes('·'));
});

// Needs its own verdict column, because 'SUNSHINE1!' earns every tick and still fails the unlisted
// rule for a small letter.
test.each([
  ['', '····', false],
  ['Sunny1!', '·✓✓✓', false],
  ['Sunshine!', '✓·✓✓', false],
  ['sunshine1!', '✓✓·✓', false],
  ['Sunshine_1', '✓✓✓·', false],
  ['SUNSHINE1!', '✓✓✓✓', false],
  ['Sunny 12', '✓✓✓✓', true],
])('the password %j earns %s; it will do: %s', (password, earned, willDo) => {
  expect(ticks(passwordRules, password)).toBe(earned);
  // The password confirms itself here, so the verdict depends on its own rules alone.
  expect(isFaulty(validatePassword({ password, passwordConfirm: password }))).toBe(!willDo);
});

test.each([
  ['', 'Password is required'],
  ['sunshine1!', 'Passwords do not match'],
])('the confirmation %j: %s', (passwordConfirm, message) => {
  expect(validatePassword({ password: 'Sunshine1!', passwordConfirm })).toEqual({
    passwordConfirm: message,
  });
});
