import { bankNow, readBankTime, setBankClock } from './bankTime';
import { dateTimeFormats } from './dates';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2030, 0, 2, 3, 0) });
  // Takes the lead away that a test before has given the clock.
  setBankClock('2030-01-01 22:00:00.000');
});
afterEach(() => jest.useRealTimers());

const now = () => bankNow().format(dateTimeFormats.currentDateTimeFormat);

test("the bank's clock shows Jamaica's hours, wherever the phone is", () => {
  expect(now()).toBe('2030-01-01 22:00:00.000');
  expect(readBankTime('2030-01-01T22:00:00-05:00').format('d H:mm')).toBe('1 22:00');
  expect(readBankTime('2030-01-02T02:55:00Z').fromNow(bankNow())).toBe('5 minutes ago');
  expect(readBankTime('2030-01-01T21:55:00.000').fromNow(bankNow())).toBe('5 minutes ago');
});

test.each([
  ['2021-03-30 23:58:00.000', '2021-03-31 00:03:00.000'],
  ['soon', '2030-01-01 22:05:00.000'],
  ['', '2030-01-01 22:05:00.000'],
])('told %p, it goes on from there, whatever the phone says: %s', (told, later) => {
  setBankClock(told);
  jest.advanceTimersByTime(5 * 60_000);
  expect(now()).toBe(later);
});
