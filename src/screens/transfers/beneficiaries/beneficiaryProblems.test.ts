/*
 * Checks the rules for nicknames and the order in which problems at another bank are reported.
 */
import { beneficiaryProblems, otherBankProblem } from './beneficiaryProblems';

/**
 * Passes every check, so a row's result comes only from what the row replaces.
 */
const entry = {
  name: "O'Neil",
  accountNumber: '123',
  nickname: 'Neil 2',
  accountType: 'saving',
  bankRefNo: '7',
};
const nicknamesInUse = ["Mama's Account"];

// The lengths 69 and 70 stand on either side of the limit. The last row differs from the name in
// use by case and outer spaces, and still counts as taken.
test.each([
  ['n'.repeat(69), undefined],
  ['n'.repeat(70), 'Please enter a shorter nickname.'],
  ['Mary-Jane', 'Special characters (<, >, and slashes) are not allowed.'],
  [" MAMA'S account ", 'The nickname is already in use please try another.'],
])('the nickname "%s"', (nickname, problem) => {
  expect(beneficiaryProblems({ ...entry, nickname }, { nicknamesInUse }).nickname).toBe(problem);
});

// Rows with two faults show that the earlier check is the one reported.
test.each([
  [{}, undefined],
  [{ accountType: '', bankRefNo: '' }, 'Account Type Required'],
  [{ bankRefNo: '', name: '' }, 'Bank Required'],
  [{ name: ' ', accountNumber: '' }, 'Beneficiary Name Required'],
  [{ accountNumber: '12-3', nickname: '' }, 'Account Number Required'],
  [{ nickname: ' ' }, 'Beneficiary Nickname Required'],
])('at another bank, %j', (given, header) => {
  expect(otherBankProblem({ ...entry, ...given }, nicknamesInUse)?.header).toBe(header);
});
