import { patterns } from '../texts/patterns';
import { shorten, toTitleCase } from '../texts/strings';

export const specialCharactersProblem = (text: string): string | undefined =>
  patterns.validCharacters.regex.test(text) ? patterns.validCharacters.errorMessage : undefined;

const comparable = (nickname: string) => nickname.trim().toUpperCase();

/** Neither case nor outer blanks tell two nicknames apart. */
export const isNicknameAmong = (nicknames: readonly string[], nickname: string): boolean =>
  nicknames.map(comparable).includes(comparable(nickname));

const longestTitle = 27;

/** A nickname as its card in a list shows it. */
export const nicknameTitle = (nickname: string): string =>
  shorten(toTitleCase(nickname), longestTitle);
