/*
 * Checks a new recipient's number and nickname against fixed rules and the payees that exist
 * already. Both checks return the first message that applies, or undefined for a good entry, so a
 * form can take the result directly as a field's error.
 */
import { isNicknameAmong, specialCharactersProblem } from '@/shared/products/nicknames';
import { filterOutTopUpRecipients } from '@/shared/products/payees';
import { getMobileNumberFromBillPayeeAccount } from '@/shared/products/topUpRecipients';
import type { BillPayee } from '@/shared/types/payments';

export const exampleNumber = '8765550123';
export const longestNickname = 17;

export const dictionary = {
  mobileNumberError: `Please enter a 10-digit mobile number. Example: ${exampleNumber}`,
  nicknameError: 'Please enter your recipient nickname to continue.',
  duplicateMobileNumberError: 'This number is already in your list of recipients.',
  duplicateNicknameError: 'This nickname is already in use. Please try another.',
  nicknameLengthError: 'Please enter a shorter nickname.',
};

export function mobileNumberProblem(number: string, otherPayees: readonly BillPayee[]) {
  // An empty number fails here too, and so do dashes: '876-555-01' has ten characters but only
  // eight digits.
  if (!/^\d{10}$/.test(number)) return dictionary.mobileNumberError;
  const numbers = filterOutTopUpRecipients(otherPayees).map(getMobileNumberFromBillPayeeAccount);
  return numbers.includes(number) ? dictionary.duplicateMobileNumberError : undefined;
}

/** Recipients share their nicknames with the payees of bills. */
export function nicknameProblem(nickname: string, payees: readonly BillPayee[]) {
  if (!nickname.trim()) return dictionary.nicknameError;
  // Spaces around the name count towards its length, while the check for emptiness above ignores
  // them.
  if (nickname.length > longestNickname) return dictionary.nicknameLengthError;
  const nicknames = payees.map(payee => payee.payeeNickname);
  if (isNicknameAmong(nicknames, nickname)) return dictionary.duplicateNicknameError;
  return specialCharactersProblem(nickname);
}
