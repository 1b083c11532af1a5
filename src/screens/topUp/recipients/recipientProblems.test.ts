/*
 * Runs the two entry checks over tables of inputs against the shared mock payees and compares the
 * exact message, where undefined means that the entry is accepted.
 */
import { payees } from '@/mock/payments/payees';
import { dictionary, mobileNumberProblem, nicknameProblem } from './recipientProblems';

test.each([
  ['8765550199', undefined],
  ['876555019', dictionary.mobileNumberError],
  ['876-555-01', dictionary.mobileNumberError],
  ['8763824417', dictionary.duplicateMobileNumberError],
  ['8765217746', dictionary.duplicateMobileNumberError],
])('the number %s', (number, problem) => expect(mobileNumberProblem(number, payees)).toBe(problem));

// 'Eighteen letters!!' has 18 characters, one over the limit of 17, so it fails on length before
// its exclamation marks matter.
test.each([
  ['Auntie 2', undefined],
  ['  ', dictionary.nicknameError],
  ['Mary-Jane', 'Special characters (<, >, and slashes) are not allowed.'],
  [' car loan ', dictionary.duplicateNicknameError],
  ['Home Internet!!!', dictionary.duplicateNicknameError],
  ['Eighteen letters!!', dictionary.nicknameLengthError],
])('the nickname "%s"', (name, problem) => expect(nicknameProblem(name, payees)).toBe(problem));
