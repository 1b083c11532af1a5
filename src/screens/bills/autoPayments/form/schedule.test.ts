/*
 * Pins the calendar arithmetic of a series in both directions, from a last day to the number of
 * payments and from a number to the last day, and then the sentence made of them.
 */
import { date } from '@/shared/dates/dates';
import { noValues } from './SeriesValues';
import { scheduleOf, summarize } from './schedule';

// Both ends count. From Jan 31 to Mar 30 are 58 days, so the count starts at 58 / 31, rounded down
// to 1; Feb 28 makes it 2, and Mar 31 is too late.
test.each([
  ['Daily', '2025-01-01', '2025-01-01', 1],
  ['Weekly', '2025-01-01', '2025-01-14', 2],
  ['Weekly', '2025-01-01', '2025-01-15', 3],
  ['Monthly', '2025-02-01', '2025-03-01', 2],
  ['Monthly', '2025-01-31', '2025-02-28', 2],
  ['Monthly', '2025-01-31', '2025-03-30', 2],
  ['Quarterly', '2025-01-01', '2025-04-01', 2],
  ['Half Yearly', '2025-01-01', '2026-01-01', 3],
  ['Yearly', '2025-01-01', '2025-12-31', 1],
  ['Yearly', '2025-01-01', '2045-01-01', 21],
])('%s from %s to %s is paid %d times', (frequency, start, end, count) => {
  const days = { startDate: date(start), endDate: date(end) };
  const schedule = scheduleOf({ ...noValues, frequency, endPeriod: 'End Date', ...days });
  expect(schedule.noOfInstallments).toBe(count);
});

// Months are added to the start at once: the third payment from Jan 31 is on Mar 31, where going
// on from Feb 28 would give Mar 28.
test.each([
  ['Weekly', '2025-01-01', '3', 'Jan 15, 2025'],
  ['Monthly', '2025-01-31', '2', 'Feb 28, 2025'],
  ['Monthly', '2025-01-31', '3', 'Mar 31, 2025'],
  ['Half Yearly', '2025-01-01', '2', 'Jul 1, 2025'],
  ['Yearly', '2024-02-29', '2', 'Feb 28, 2025'],
])('%s from %s, %s times, ends on %s', (frequency, start, installments, end) => {
  const terms = { frequency, startDate: date(start), installments };
  expect(scheduleOf({ ...noValues, endPeriod: 'Installments', ...terms }).endDate).toBe(end);
});

test('a series is summed up once its start is known', () => {
  const terms = { frequency: 'Monthly', endPeriod: 'Installments', installments: '12' } as const;
  // Without a start no last day follows, even from 12 installments.
  expect(summarize({ ...noValues, ...terms })).toBeUndefined();
  expect(summarize({ ...noValues, ...terms, startDate: date('2025-01-01') })).toBe(
    'Your monthly bill payment will be paid 12 times starting Jan 1, 2025, to Dec 1, 2025.',
  );
});
