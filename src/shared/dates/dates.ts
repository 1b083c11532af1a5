import {
  type DateObjectUnits,
  DateTime,
  type DurationLike,
  type DurationUnit,
  Settings,
} from 'luxon';

// The app speaks English, whatever the phone speaks.
Settings.defaultLocale = 'en-US';

export const dateTimeFormats = {
  date: {
    short: 'MMM d',
    medium: 'MMM d, yyyy',
    long: 'EEE, MMM d, yyyy',
    full: 'EEEE, MMM d, yyyy',
    extended: 'EEEE, MMMM d, yyyy',
    default: 'yyyy-MM-dd',
    transfer: 'dd-MMM-yyyy',
  },
  time: { short: 'h:mm a', long: 'HH:mm:ss.SSS' },
  currentDateTimeFormat: 'yyyy-MM-dd HH:mm:ss.SSS',
} as const;

const shortMonths = 'Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec';
const longMonths =
  'January|February|March|April|May|June|July|August|September|October|November|December';

const read = (format: string) => (text: string) => DateTime.fromFormat(text, format);

/** The shapes in which dates arrive, and how each is read. */
const dateShapes: readonly [shape: RegExp, read: (text: string) => DateTime][] = [
  [/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(\.\d+)?(Z|[+-]\d{2}:\d{2})?$/, DateTime.fromISO],
  [/^\d{4}-\d{2}-\d{2}( \d{2}:\d{2}:\d{2}(\.\d{1,3})?)?$/, DateTime.fromSQL],
  [/^\d{2}-\d{2}-\d{4}$/, read('dd-MM-yyyy')],
  [RegExp(`^(0?[1-9]|[12]\\d|3[01])-(${shortMonths})-\\d{4}$`), read('d-MMM-yyyy')],
  [RegExp(`^(${longMonths})\\s\\d{1,2},\\s\\d{4}$`), read('MMMM d, yyyy')],
  [/^\d{2}:\d{2}:\d{2}\.\d{3}$/, read('HH:mm:ss.SSS')],
  [/^\d{1,2}:\d{2}\s(AM|PM)$/i, read('h:mm a')],
];

const unreadable = DateTime.invalid('unreadable');

function readDateTime(value: unknown, inputFormat?: string): DateTime {
  if (!value) return DateTime.local();
  if (value instanceof DateValue) return value.dateTime;
  if (value instanceof DateTime) return value;
  if (typeof value === 'number') {
    const isInSeconds = String(value).length === 10;
    return DateTime.fromMillis(isInSeconds ? value * 1000 : value);
  }
  if (typeof value !== 'string') return unreadable;
  if (inputFormat) return DateTime.fromFormat(value, inputFormat);
  const readShape = dateShapes.find(([shape]) => shape.test(value))?.[1];
  return readShape?.(value) ?? unreadable;
}

const dateUnits = new Set([
  'year',
  'month',
  'day',
  'ordinal',
  'weekYear',
  'weekNumber',
  'weekday',
  'hour',
  'minute',
  'second',
  'millisecond',
]);

/** A moment in the phone's time zone. What can't be read is an invalid one, and compares as false. */
class DateValue {
  constructor(readonly dateTime: DateTime) {}

  get isValid() {
    return this.dateTime.isValid;
  }
  /** Milliseconds since 1970; NaN when invalid. */
  get timestamp() {
    return this.dateTime.toMillis();
  }
  get year() {
    return this.dateTime.year;
  }
  /** 1 to 12. */
  get month() {
    return this.dateTime.month;
  }
  get day() {
    return this.dateTime.day;
  }
  /** 1 (Monday) to 7 (Sunday). */
  get weekday() {
    return this.dateTime.weekday;
  }
  get hour() {
    return this.dateTime.hour;
  }
  get minute() {
    return this.dateTime.minute;
  }
  get second() {
    return this.dateTime.second;
  }
  get millisecond() {
    return this.dateTime.millisecond;
  }

  /** The text in a pattern; null when there is none to show. */
  format(pattern: string): string | null {
    return (this.isValid && this.dateTime.toFormat(pattern)) || null;
  }

  /** Other fields than date units are ignored, so that a calendar's day can be given as it is. */
  set(units: DateObjectUnits) {
    const known = Object.entries(units).filter(([unit]) => dateUnits.has(unit));
    return new DateValue(this.dateTime.set(Object.fromEntries(known)));
  }

  add(duration: DurationLike) {
    return new DateValue(this.dateTime.plus(duration));
  }

  subtract(duration: DurationLike) {
    return new DateValue(this.dateTime.minus(duration));
  }

  startOf(unit: 'day') {
    return new DateValue(this.dateTime.startOf(unit));
  }

  /** The time since the other date, months counted as 30 days and years as 365. */
  difference(other?: unknown, inputFormat?: string | null, unit: DurationUnit = 'milliseconds') {
    return this.dateTime.diff(readDateTime(other, inputFormat ?? undefined)).as(unit);
  }

  isBefore(other?: unknown, inputFormat?: string) {
    return this.timestamp < readDateTime(other, inputFormat).toMillis();
  }

  isSameOrBefore(other?: unknown, inputFormat?: string) {
    return this.timestamp <= readDateTime(other, inputFormat).toMillis();
  }

  isAfter(other?: unknown, inputFormat?: string) {
    return this.timestamp > readDateTime(other, inputFormat).toMillis();
  }

  isSameOrAfter(other?: unknown, inputFormat?: string) {
    return this.timestamp >= readDateTime(other, inputFormat).toMillis();
  }

  isWeekend() {
    return this.weekday >= 6;
  }

  /** "3 days ago", "in 2 hours". */
  fromNow(now?: DateValue) {
    return this.dateTime.toRelative({ base: now?.dateTime });
  }
}

export type { DateValue };

/** Reads what the bank, a date picker or the clock gives; nothing means now. */
export const date = (value?: unknown, inputFormat?: string): DateValue =>
  new DateValue(readDateTime(value, inputFormat));

/**
 * A day that the bank writes. The time that it may put behind it means nothing, and would make another
 * day of it elsewhere. Invalid where it is missing.
 */
export const readDay = (value: unknown): DateValue =>
  new DateValue(
    value
      ? readDateTime(typeof value === 'string' ? value.replace(timeOfDay, '$1') : value)
      : unreadable,
  );

const timeOfDay = /^(\d{4}-\d{2}-\d{2})[T ].*$/;

type DayPattern = (typeof dateTimeFormats.date)[keyof typeof dateTimeFormats.date];

/** Such a day in a pattern; null where there is none to show. */
export const formatDay = (value: unknown, pattern: DayPattern): string | null =>
  readDay(value).format(pattern);

/** A day as the bank takes it: "2024-03-05". */
export const toBankDay = (day: DateValue): string => day.format(dateTimeFormats.date.default) ?? '';
