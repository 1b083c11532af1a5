import { destinationType } from '../constants';
import { extractTime, isCutOffTimePeriod, processingDay } from './cutOffWindow';
import { date } from './dates';

const windows = {
  zav: { startTime: '5:00:00.000', endTime: '21:00:00.000' },
  ach: { startTime: '08:30:00.000', endTime: '15:00:00.000' },
  rtgs: { startTime: '8:30:00.000', endTime: '14:30:00.000' },
};

const { INTERNAL_OWN, INTERNAL_OTHER, EXTERNAL_ACH, EXTERNAL_RTGS, BILL_PAYMENT, EXTERNAL } =
  destinationType;

test.each([
  ['Friday, before the start', INTERNAL_OWN, '2024-03-15 04:59:59.999', true],
  ['Friday, at the start', INTERNAL_OWN, '2024-03-15 05:00:00.000', false],
  ['Friday, before the end', INTERNAL_OTHER, '2024-03-15 20:59:59.999', false],
  ['Friday, at the end', INTERNAL_OTHER, '2024-03-15 21:00:00.000', true],
  ['Saturday', EXTERNAL_ACH, '2024-03-16 10:00:00.000', false],
  ['Saturday', EXTERNAL_RTGS, '2024-03-16 10:00:00.000', true],
  ['Monday', EXTERNAL_RTGS, '2024-03-18 10:00:00.000', false],
  ['Monday, before the end', EXTERNAL_RTGS, '2024-03-18 14:29:59.999', false],
  ['Monday, at the end', EXTERNAL_RTGS, '2024-03-18 14:30:00.000', true],
  ['no date', EXTERNAL_RTGS, 'soon', false],
  ['no window', BILL_PAYMENT, '2024-03-15 04:00:00.000', undefined],
  ['no window yet', EXTERNAL, '2024-03-15 04:00:00.000', undefined],
])('%s, %s at %s: cut off %p', (_, type, time, isCutOff) => {
  expect(isCutOffTimePeriod(time, windows, type)).toBe(isCutOff);
});

test('a window without an end is never open', () => {
  const closed = { ...windows, ach: { startTime: '', endTime: '' } };
  expect(isCutOffTimePeriod('2024-03-15 00:00:00.000', closed, EXTERNAL_ACH)).toBe(true);
});

test.each([
  ['08:05', { hour: 8, minute: 5 }],
  ['8:30:00.000', { hour: 8, minute: 30 }],
  ['', { hour: 0, minute: 0 }],
  ['noon', { hour: 0, minute: 0 }],
])('extractTime(%p)', (text, time) => {
  expect(extractTime(text)).toEqual(time);
});

test("a late transfer isn't dated back to a working day that the bank named last week", () => {
  const lastWeek = { isBusinessDate: true, nextBusinessDate: '2026-03-03' };
  const now = date('2026-03-11 16:00:00');
  expect(processingDay(now, 'ACH', windows, lastWeek).day).toBe(11);
});
