import { htmlCharCodeToString } from './strings';

/** A name as it was typed: the bank sends its special characters as numbers. */
export const decoded = (name: string): string =>
  typeof name === 'string' ? htmlCharCodeToString(name) : '';
