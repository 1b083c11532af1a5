import { date, dateTimeFormats } from './dates';

/** Now, as the bank last told it in the customer's profile, else by the phone's clock. */
export function getCurrentDate(
  serverDateTime: string | null | undefined,
  format: string = dateTimeFormats.currentDateTimeFormat,
): string | null {
  const serverTime = date(serverDateTime);
  return (serverTime.isValid ? serverTime : date()).format(format);
}

/** A transaction history begins with the last three months. */
export const getTransactionsInitialStartDate = () =>
  date().subtract({ months: 3 }).format(dateTimeFormats.date.default);

export const getTransactionsInitialEndDate = () => date().format(dateTimeFormats.date.default);
