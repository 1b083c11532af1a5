/*
 * Holds the rules for usernames and passwords, and reads them in two ways. `checklistOf` turns
 * those with words into ticks for the screen, while the validators go through the whole list and
 * report one fault for the field. A rule added to a list therefore takes effect in both.
 */
import type { FormErrors } from '@/components/forms/messages';
import { patterns } from '@/shared/texts/patterns';

export type Rule = {
  readonly isMet: (entry: string) => boolean;
  /** How the checklist names it; a rule without words isn't listed. */
  readonly text?: string;
};

export const longestCredential = 25;

/**
 * Both ends are included: with a least of 6, 'jane1' fails, 'jane12' passes, and so does an entry
 * of exactly 25 characters.
 */
const hasLength = (entry: string, least: number) =>
  entry.length >= least && entry.length <= longestCredential;

/**
 * These patterns are shared and tested repeatedly, so they must not carry the `g` flag: `test`
 * would then start from where the last match ended.
 */
const cardNumbers = [patterns.visaCardValidation.regex, patterns.masterCardValidation.regex];

export const usernameRules: readonly Rule[] = [
  { text: 'Min. 6 characters', isMet: name => hasLength(name, 6) },
  { text: 'No card number', isMet: name => !cardNumbers.some(number => number.test(name)) },
  {
    text: 'No special characters like $#@!%-_',
    // The pattern finds a character that is not allowed, a blank included, hence the negation.
    isMet: name => !patterns.validCharactersNoSpace.regex.test(name),
  },
  { text: 'No offensive language', isMet: name => !patterns.expletiveWords.regex.test(name) },
];

export const passwordRules: readonly Rule[] = [
  { text: 'Min. 8 characters', isMet: password => hasLength(password, 8) },
  { text: '1 number', isMet: password => /\d/.test(password) },
  { text: '1 capital letter', isMet: password => /[A-Z]/.test(password) },
  { text: '1 special character like $#@!%-_', isMet: password => /\W/.test(password) },
  { isMet: password => /[a-z]/.test(password) },
];

/** An empty entry has earned no tick yet. */
export const checklistOf = (rules: readonly Rule[], entry: string) =>
  rules.flatMap(({ text, isMet }) =>
    text ? [{ text, checked: entry !== '' && isMet(entry) }] : [],
  );

// A record marks its field without words under it: those are the checklist's.
const faultOf = (rules: readonly Rule[], entry: string) =>
  rules.every(({ isMet }) => isMet(entry)) ? undefined : { rules: 'unmet' };

export const validateUsername = ({ username }: { readonly username: string }): FormErrors => ({
  username: faultOf(usernameRules, username),
});

type Passwords = { readonly password: string; readonly passwordConfirm: string };

export const validatePassword = (entries: Passwords): FormErrors => ({
  password: faultOf(passwordRules, entries.password),
  passwordConfirm: confirmationProblem(entries),
});

function confirmationProblem({ password, passwordConfirm }: Passwords) {
  // Comes before the comparison, so that an empty confirmation is called missing and not
  // different.
  if (!passwordConfirm) return 'Password is required';
  return passwordConfirm === password ? undefined : 'Passwords do not match';
}
