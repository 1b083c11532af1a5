/*
 * Pins down the wording and the precedence of the nickname and field value rules, with the mock
 * payees as those already stored. The second table puts each value through the rule for a new
 * payee and the one for an edited payee, so a row shows where the two part.
 */
import { payees } from '@/mock/payments/payees';
import { editedValueProblem, newNicknameProblem, newValueProblem } from './payeeProblems';

const special = 'Special characters (<, >, and slashes) are not allowed.';
const invalid = 'Invalid character detected. Please try again.';

// Case is ignored when nicknames are compared but spaces are not: "daddy" clashes with a stored
// payee, while "Daddy " with its trailing space does not.
test.each([
  ['  ', 'Please enter a nickname.'],
  ['daddy', 'This nickname is already in use. Please try another.'],
  ['Daddy ', undefined],
  ['Home Internet!!!', special],
  ['Café', invalid],
])('the new nickname "%s"', (nickname, problem) => {
  expect(newNicknameProblem(nickname, payees)).toBe(problem);
});

test.each([
  ['NUMERIC', '0123', undefined, undefined],
  ['NUMERIC', '', undefined, undefined],
  ['NUMERIC', '12a', 'Meter No must be in digits.', 'Meter No must be in digits.'],
  ['ALPHABETIC', '', undefined, undefined],
  ['ALPHABETIC', 'Lot 9', 'Meter No must be alphabetic.', 'Meter No must be in alphabetic.'],
  ['ASCII', '476521******8814', special, undefined],
  ['ALPHANUMERIC', 'é', invalid, undefined],
])('%s "%s", for a new payee and an edited one', (ruleType, value, whenNew, whenEdited) => {
  const field = { name: 'METER NO', ruleType };
  expect(newValueProblem(field, value)).toBe(whenNew);
  expect(editedValueProblem(field, value)).toBe(whenEdited);
});
