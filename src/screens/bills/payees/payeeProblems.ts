/*
 * Finds what is wrong with a payee's nickname or with the values of a merchant's fields, and
 * returns the sentence to show, or undefined when the text may stand. The two value rules take the
 * same arguments, so problemsOf can run either of them over a merchant's fields and key the
 * outcomes by mapping id.
 */
import type { MerchantValues } from '@/shared/products/merchantFields';
import { specialCharactersProblem } from '@/shared/products/nicknames';
import { toStartCase } from '@/shared/texts/strings';
import type { BillPayee, MerchantField } from '@/shared/types/payments';

type Field = Pick<MerchantField, 'name' | 'ruleType'>;

const noNickname = 'Please enter a nickname.';
/**
 * The star lets an empty value match, here and in letters, so neither pattern reports a field that
 * is still blank.
 */
const digits = /^\d*$/;
const letters = /^[A-Za-z ]*$/;

/**
 * Printable ASCII, from space to tilde, is settled first: "Café" stops at the é, and a tab or line
 * break would stop here too.
 */
const characterProblem = (text: string) =>
  /[^ -~]/.test(text)
    ? 'Invalid character detected. Please try again.'
    : specialCharactersProblem(text);

const must = (field: Field, rule: string) => `${toStartCase(field.name)} must be ${rule}.`;

export function newNicknameProblem(nickname: string, payees: readonly BillPayee[]) {
  if (!nickname.trim()) return noNickname;
  const isInUse = payees.some(
    payee => payee.payeeNickname.toUpperCase() === nickname.toUpperCase(),
  );
  const inUse = isInUse ? 'This nickname is already in use. Please try another.' : undefined;
  // A nickname that is both taken and badly spelled gets the character message, because the
  // duplicate is only the fallback.
  return characterProblem(nickname) ?? inUse;
}

export function newValueProblem(field: Field, value: string) {
  const problem = characterProblem(value);
  if (problem) return problem;
  if (field.ruleType === 'NUMERIC' && !digits.test(value)) return must(field, 'in digits');
  if (field.ruleType === 'ALPHABETIC' && !letters.test(value)) return must(field, 'alphabetic');
  return undefined;
}

/** An update sends the nickname again, so the stored one must be fit to send. */
export const storedNicknameProblem = (nickname: string) =>
  nickname ? specialCharactersProblem(nickname) : noNickname;

/** Milder than for a new payee: stored values may be masked, or were entered elsewhere. */
export function editedValueProblem(field: Field, value: string) {
  if (!value) return undefined;
  if (field.ruleType === 'NUMERIC' && !digits.test(value)) return must(field, 'in digits');
  if (field.ruleType === 'ALPHABETIC' && !letters.test(value)) return must(field, 'in alphabetic');
  return undefined;
}

/** What one of these rules says of each of a merchant's fields. */
export const problemsOf = (
  fields: readonly MerchantField[],
  values: MerchantValues,
  rule: (field: Field, value: string) => string | undefined,
) =>
  Object.fromEntries(
    fields.map(field => {
      const id = field.merchantFieldMappingId;
      // A field without a value is judged as an empty string. Fields that pass keep their key with
      // undefined, so look at the values to find problems, not at the number of keys.
      return [id, rule(field, values[id] ?? '')];
    }),
  );
