/*
 * Checks that a negative wait shows as zero, that fractions of a second are cut rather than
 * rounded, and that minutes run on past 59.
 */
import { formatEstimatedWaitTime } from './formatEstimatedWaitTime';

// The last row is 62 * 60 + 5 = 3725, which would read 1 h 2 m if hours were split off.
test.each([
  [-5, '00 m : 00 s'],
  [59.5, '00 m : 59 s'],
  [125, '02 m : 05 s'],
  [3725, '62 m : 05 s'],
])('%d seconds are "%s"', (seconds, words) => expect(formatEstimatedWaitTime(seconds)).toBe(words));
