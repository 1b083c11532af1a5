/*
 * Holds the rules for a beneficiary's entry in two forms. `beneficiaryProblems` gives a message or
 * undefined for each text, for showing at the fields. `otherBankProblem` builds on it, adds
 * account type and branch, and reduces everything to the first fault for a dialog.
 */
import { isNicknameAmong, specialCharactersProblem } from '@/shared/products/nicknames';

/** What every beneficiary's form holds. */
export type BeneficiaryTexts = {
  readonly name: string;
  readonly accountNumber: string;
  readonly nickname: string;
};

export const noTexts: BeneficiaryTexts = { name: '', accountNumber: '', nickname: '' };

const dictionary = {
  name: "Please enter the beneficiary's name to continue.",
  accountNumber:
    'Please enter an Account Number between 0 and 34 digits. Do not enter hyphen (-) slashes (/ \\) or spaces.',
};

export const ownBankEditDictionary = {
  name: 'Please enter the first and last name to continue.',
  accountNumber: 'Account number should be 9 characters.',
};

const nicknameMissing = 'Please enter your beneficiary nickname to continue.';

/**
 * Without `nicknamesInUse` no nickname counts as taken. `words` replaces the messages for name and
 * account number, not the rules behind them.
 */
type Options = {
  readonly nicknamesInUse?: readonly string[];
  readonly words?: typeof dictionary;
};

/**
 * A name of spaces alone counts as missing. The account number must be 1 to 34 digits with nothing
 * around them, so "12-3" and an empty text both fail.
 */
export const beneficiaryProblems = (
  { name, accountNumber, nickname }: BeneficiaryTexts,
  { nicknamesInUse = [], words = dictionary }: Options = {},
) => ({
  name: name.trim() ? undefined : words.name,
  accountNumber: /^\d{1,34}$/.test(accountNumber) ? undefined : words.accountNumber,
  nickname: nicknameProblem(nickname, nicknamesInUse),
});

/**
 * The first rule broken gives the message: blank, too long, in use, then special characters. The
 * length counts outer spaces too.
 */
function nicknameProblem(nickname: string, nicknamesInUse: readonly string[]) {
  if (!nickname.trim()) return nicknameMissing;
  if (nickname.length > 69) return 'Please enter a shorter nickname.';
  if (isNicknameAmong(nicknamesInUse, nickname)) {
    return 'The nickname is already in use please try another.';
  }
  return specialCharactersProblem(nickname);
}

export type OtherBankEntry = BeneficiaryTexts & {
  readonly accountType: string;
  /** Of the chosen branch. */
  readonly bankRefNo: string;
};

/** The first thing that keeps a beneficiary at another bank from being saved, as a dialog says it. */
export function otherBankProblem(entry: OtherBankEntry, nicknamesInUse: readonly string[]) {
  const problems = beneficiaryProblems(entry, { nicknamesInUse });
  // The order is that of the fields on the form, from top to bottom. With branch and name both
  // missing, the answer is "Bank Required".
  const checks = [
    [!entry.accountType, 'Account Type Required', 'Please select an account type.'],
    [
      !entry.bankRefNo,
      'Bank Required',
      'Please select a banking institution and a corresponding branch.',
    ],
    [problems.name, 'Beneficiary Name Required', dictionary.name],
    [
      problems.accountNumber,
      'Account Number Required',
      'Please enter an Account Number to continue.',
    ],
    [problems.nickname, 'Beneficiary Nickname Required', nicknameMissing],
  ] as const;
  // The first element may be a boolean or a message, so any truthy value counts as a fault. If
  // none is found, the function returns undefined, which means the entry can be saved.
  const failed = checks.find(([isFaulty]) => isFaulty);
  return failed && { header: failed[1], body: failed[2] };
}
