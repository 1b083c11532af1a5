/*
 * Checks that one or two leading carets become the level, and that lines under three characters
 * vanish.
 */
import { readAnswer } from './readAnswer';

test.each([
  ['A paragraph', [{ level: 0, words: 'A paragraph' }]],
  ['^A bullet', [{ level: 1, words: 'A bullet' }]],
  ['^^^Below it', [{ level: 2, words: 'Below it' }]],
  ['In^side', [{ level: 0, words: 'Inside' }]],
  ['^a', []],
])('the line "%s"', (line, read) => expect(readAnswer([line])).toEqual(read));
