import { type DestinationType, destinationType } from '../constants';
import type { TransferWindow } from '../types/appFeatures';
import type { OtherBankMethod } from '../types/transfers';
import { type DateValue, date, readDay } from './dates';

/** The hours of a day in which transfers are processed, by where they go. */
type TransferWindows = Readonly<Record<'zav' | 'ach' | 'rtgs', TransferWindow>>;

const windowNames: Readonly<Partial<Record<DestinationType, keyof TransferWindows>>> = {
  [destinationType.INTERNAL_OWN]: 'zav',
  [destinationType.INTERNAL_OTHER]: 'zav',
  [destinationType.EXTERNAL_ACH]: 'ach',
  [destinationType.EXTERNAL_RTGS]: 'rtgs',
};

export function extractTime(time: string | null | undefined): { hour: number; minute: number } {
  const [hour, minute] = (time ?? '').split(':').map(part => Number.parseInt(part, 10) || 0);
  return { hour: hour ?? 0, minute: minute ?? 0 };
}

/** The day of a date at a given time. */
export const setDateTime = (day: unknown, time: string | null | undefined): DateValue =>
  date(day).set({ ...extractTime(time), second: 0, millisecond: 0 });

/** Whether a transfer would wait for the next window. Undefined where there is no window. */
export function isCutOffTimePeriod(
  dateTime: unknown,
  windows: TransferWindows,
  type: DestinationType,
): boolean | undefined {
  const name = windowNames[type];
  if (!name) return undefined;

  const { startTime, endTime } = windows[name];
  const moment = date(dateTime);
  const isOutside =
    moment.isBefore(setDateTime(moment, startTime)) ||
    moment.isSameOrAfter(setDateTime(moment, endTime));
  return isOutside || (type === destinationType.EXTERNAL_RTGS && moment.isWeekend());
}

/** Whether the day's window for a way to another bank is still to open. */
export const isEarly = (now: DateValue, windows: TransferWindows, method: OtherBankMethod) =>
  now.isBefore(setDateTime(now, windows[method === 'RTGS' ? 'rtgs' : 'ach'].startTime));

type BusinessDays = { readonly isBusinessDate: boolean | null; readonly nextBusinessDate: string };

/** What the bank told of a day, as it stands now: midnight may have passed, or a whole weekend. */
export function businessDaysBy(
  now: DateValue,
  told: BusinessDays & { readonly day: string },
): BusinessDays {
  const today = now.startOf('day');
  const next = readDay(told.nextBusinessDate);
  if (!readDay(told.day).isBefore(today)) return told;
  return { ...told, isBusinessDate: next.isBefore(today) ? null : !next.isAfter(today) };
}

/** The day on which another bank gets the money; today until the bank has told its next working day. */
export function processingDay(
  now: DateValue,
  method: OtherBankMethod,
  windows: TransferWindows,
  { isBusinessDate, nextBusinessDate }: BusinessDays,
): DateValue {
  const isInTime = isEarly(now, windows, method) || !isCutOffTimePeriod(now, windows, method);
  const next = readDay(nextBusinessDate);
  // What the bank told on an earlier day may lie in the past by now.
  const isKnown = next.isAfter(now);
  return (isBusinessDate && isInTime) || !isKnown ? now : next;
}
