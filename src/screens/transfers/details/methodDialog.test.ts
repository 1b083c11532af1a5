/*
 * Checks that what the dialog says and the day that processingDay works out agree. Each row sets a
 * method, a time on Monday, March 2, 2026, and what is known of the business days. Both functions
 * get the same values, so changing the rules in just one of them fails here.
 */
import { processingDay } from '@/shared/dates/cutOffWindow';
import { date } from '@/shared/dates/dates';
import { methodDialog } from './methodDialog';

/**
 * RTGS has a fee and no note, ACH a note and no fee, so each optional part of the text is seen
 * both present and absent.
 */
const terms = {
  zav: { startTime: '5:00:00.000', endTime: '21:00:00.000' },
  rtgs: { fee: 201.55, feeNote: '', startTime: '8:30:00.000', endTime: '14:30:00.000' },
  ach: { fee: 0, feeNote: 'Free in March.', startTime: '9:00:00.000', endTime: '15:00:00.000' },
};
const monday = { isBusinessDate: true, nextBusinessDate: '2026-03-03' };
const holiday = { ...monday, isBusinessDate: false };
/**
 * Null means it is not known whether today is a business day; with no next day given, the dialog
 * names today's date.
 */
const unknown = { isBusinessDate: null, nextBusinessDate: '' };
const today = 'processed today, during processing hours.';
const tuesday = 'processed on Tuesday, Mar 3, 2026.';

// biome-ignore format: a table
test.each([
  ['RTGS', '08:29', monday, 'ifAgreed', 'You Are Early For RTGS Transfers', today, 2],
  ['RTGS', '14:29', monday, 'atOnce', 'RTGS Transfer', 'hours.\n\nCost JMD 201.55', 2],
  ['RTGS', '14:30', monday, 'ifAgreed', 'Cutoff Time Has Passed', tuesday, 3],
  ['RTGS', '08:00', holiday, 'ifAgreed', 'Today Is Not A Business Day', tuesday, 3],
  ['RTGS', '16:00', unknown, 'ifAgreed', 'Today Is Not A Business Day', 'on Monday, Mar 2', 2],
  ['ACH', '08:45', monday, 'ifAgreed', 'You Are Early For ACH Transfers', today, 2],
  ['ACH', '14:45', monday, 'atOnce', 'ACH Transfer', 'day.\n\nFree in March.', 2],
  ['ACH', '15:00', monday, 'ifAgreed', 'Cutoff Time has Passed', 'between 9:00 AM and 3:00 PM', 3],
  ['ACH', '10:00', holiday, 'never', 'Cutoff Time has Passed', 'cannot be submitted', 3],
  ['ACH', '16:00', unknown, 'atOnce', 'ACH Transfer', 'after 3:00 PM', 2],
] as const)('%s at %s, %j: what is said and the day agree', (method, time, days, isChosen, header, words, day) => {
  const now = date(`2026-03-02 ${time}:00`);
  const answer = methodDialog(method, { now, terms, ...days });
  // A body is one text or a list of runs, and flat makes a list of either. Bold runs are unwrapped
  // and joined, so that a phrase can run across plain and bold parts.
  const runs = [answer.dialog.body].flat();
  const body = runs.map(run => (typeof run === 'object' && 'bold' in run ? run.bold : run)).join('');

  expect(answer).toMatchObject({ isChosen, dialog: { header } });
  expect(body).toContain(words);
  // The day of the month: 2 is that Monday itself, 3 the next business day.
  expect(processingDay(now, method, terms, days).day).toBe(day);
});
