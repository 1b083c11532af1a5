import { date, dateTimeFormats, formatDay, readDay } from './dates';

const now = new Date(2024, 4, 31, 10, 20, 30, 400);

beforeEach(() => {
  jest.useFakeTimers({ now });
});
afterEach(() => {
  jest.useRealTimers();
});

const { currentDateTimeFormat } = dateTimeFormats;

test.each([
  ['2021-03-30 04:00:00.000', '2021-03-30 04:00:00.000'],
  ['2021-03-30 04:00:00.5', '2021-03-30 04:00:00.500'],
  ['2021-03-30 04:00:00.25', '2021-03-30 04:00:00.250'],
  ['2021-03-30 04:05:06', '2021-03-30 04:05:06.000'],
  ['2021-03-30T04:05:06', '2021-03-30 04:05:06.000'],
  ['2023-01-15', '2023-01-15 00:00:00.000'],
  ['15-01-2023', '2023-01-15 00:00:00.000'],
  ['15-Jan-2023', '2023-01-15 00:00:00.000'],
  ['5-Jan-2023', '2023-01-05 00:00:00.000'],
  ['July 06, 2023', '2023-07-06 00:00:00.000'],
  ['14:15:16.170', '2024-05-31 14:15:16.170'],
  ['2:30 pm', '2024-05-31 14:30:00.000'],
  [undefined, '2024-05-31 10:20:30.400'],
  [null, '2024-05-31 10:20:30.400'],
  ['', '2024-05-31 10:20:30.400'],
  [0, '2024-05-31 10:20:30.400'],
])('date(%p) is %s', (value, text) => {
  expect(date(value).format(currentDateTimeFormat)).toBe(text);
});

test.each(['tomorrow', '2023-02-30', '2021-03-30T04:05', {}, true])(
  'date(%p) is no date',
  value => {
    const unreadable = date(value);
    expect(unreadable.isValid).toBe(false);
    expect(unreadable.timestamp).toBeNaN();
    expect(unreadable.format('yyyy')).toBeNull();
    expect(unreadable.isBefore() || unreadable.isSameOrAfter() || unreadable.isWeekend()).toBe(
      false,
    );
  },
);

test('an offset names an instant, and ten digits are seconds', () => {
  expect(date('2021-03-30T04:00:00Z').timestamp).toBe(Date.UTC(2021, 2, 30, 4));
  expect(date('2021-03-30T04:00:00.000-05:00').timestamp).toBe(Date.UTC(2021, 2, 30, 9));
  expect(date(1617076800).timestamp).toBe(1617076800000);
  expect(date(1617076800000).timestamp).toBe(1617076800000);
  expect(date(161707680).timestamp).toBe(161707680);
});

test('a given format is the only one tried', () => {
  expect(date('15-01-2023', dateTimeFormats.date.default).isValid).toBe(false);
  expect(date('01/02/2023', 'dd/MM/yyyy').month).toBe(2);
});

test('dates read in English on any phone', () => {
  const day = date('2024-03-05 16:07:08.009');
  const { date: dates, time } = dateTimeFormats;
  expect([dates.full, dates.extended, dates.transfer, time.short].map(f => day.format(f))).toEqual([
    'Tuesday, Mar 5, 2024',
    'Tuesday, March 5, 2024',
    '05-Mar-2024',
    '4:07 PM',
  ]);
  expect(day.format('')).toBeNull();
});

test('dates are reckoned by the calendar', () => {
  const day = date('2024-03-31');
  const inWords = (value: typeof day) => value.format(dateTimeFormats.date.default);
  expect(inWords(day.subtract({ months: 1 }))).toBe('2024-02-29');
  expect(inWords(day.add({ days: 1 }))).toBe('2024-04-01');
  expect(date().set({ minute: 0, second: 125 }).format("mm 'm' : ss 's'")).toBe('02 m : 05 s');
  const calendarDay = { year: 2024, month: 5, day: 7, timestamp: 1, dateString: '2024-05-07' };
  expect(inWords(day.set(calendarDay))).toBe('2024-05-07');
  expect(inWords(date(day.startOf('day').dateTime))).toBe('2024-03-31');
});

test('spans are counted at fixed lengths', () => {
  const day = date('2025-01-01');
  expect(day.difference('2024-12-31')).toBe(86_400_000);
  expect(day.difference('2024-12-02', null, 'months')).toBe(1);
  expect(date('2023-12-31').difference('2022-12-31', null, 'years')).toBe(1);
  expect(day.isAfter('2025-01-01')).toBe(false);
  expect(day.isSameOrAfter('2025-01-01')).toBe(true);
  expect(day.isSameOrBefore('31-12-2024', 'dd-MM-yyyy')).toBe(false);
});

test('ages are told in whole units', () => {
  expect(date().subtract({ hours: 50 }).fromNow()).toBe('2 days ago');
  expect(date().add({ minutes: 5 }).fromNow()).toBe('in 5 minutes');
});

test.each([
  ['2024-03-18T00:00:00.000Z', 'Mar 18, 2024'],
  ['2024-03-18 00:00:00.0', 'Mar 18, 2024'],
  ['2024-03-18', 'Mar 18, 2024'],
  ['18-Mar-2024', 'Mar 18, 2024'],
  ['soon', null],
  ['', null],
  [undefined, null],
])('the day that the bank writes as %p is %p on any phone', (value, shown) => {
  expect(formatDay(value, dateTimeFormats.date.medium)).toBe(shown);
  expect(readDay(value).isValid).toBe(shown !== null);
});
