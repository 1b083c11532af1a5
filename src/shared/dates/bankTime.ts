import { type DateValue, date } from './dates';

/** The bank's clock runs by the hours of Jamaica, which never change with the season. */
const bankZone = 'UTC-5';

const timeWithZone = /T.*(Z|[+-]\d{2}:\d{2})$/;

/** A moment as a clock at the bank shows it, to compare with what the bank writes without a zone. */
const atTheBank = ({ dateTime }: DateValue): DateValue =>
  date(dateTime.setZone(bankZone).setZone('system', { keepLocalTime: true }));

/** Reads a time of the bank's by its own clock, with a zone or without. */
export const readBankTime = (value: string): DateValue =>
  timeWithZone.test(value) ? atTheBank(date(value)) : date(value);

/** By how many milliseconds the bank's clock is ahead of what this phone takes for it. */
let lead = 0;

/** The time at the bank, which counts wherever the bank sees the result. */
export const bankNow = (): DateValue => atTheBank(date()).add({ milliseconds: lead });

export const bankToday = (): DateValue => bankNow().startOf('day');

/** Sets the clock by what the bank has just told. What can't be read leaves it as it is. */
export function setBankClock(told: string) {
  const time = told ? date(told) : undefined;
  if (time?.isValid) lead = time.timestamp - atTheBank(date()).timestamp;
}
