import { date } from '@/shared/dates/dates';
import { isLiveChatAvailable } from './serviceHours';

const hours = { startTime: '06:00:00.000', endTime: '22:00:00.000' };

// A day long past: the phone's own date plays no part.
test.each([
  ['05:59:59.999', false],
  ['06:00:00.000', true],
  ['22:00:00.000', true],
  ['22:00:01.000', false],
])('at %s the chat is available: %s', (time, isAvailable) =>
  expect(isLiveChatAvailable(date(`2020-03-06 ${time}`), hours)).toBe(isAvailable),
);
