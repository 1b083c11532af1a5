import { getCurrentDate } from '@/shared/dates/currentDate';
import { date, dateTimeFormats } from '@/shared/dates/dates';
import type { AppState } from '../rootReducer';

/** The bank's time when the profile came, which stands still; without a profile, the phone's time. */
export const selectCurrentDate = (state: AppState, format?: string): string | null =>
  getCurrentDate(state.userProfile.currentDateTime, format);

/**
 * The bank's time at this very moment, as for a receipt; without a profile, the phone's. It differs
 * at every call, so read it in an action and not while drawing.
 */
export function selectBankTimeNow(
  { userProfile: { currentDateTime, receivedAt } }: AppState,
  format: string = dateTimeFormats.currentDateTimeFormat,
): string | null {
  const told = date(currentDateTime);
  const isTold = currentDateTime !== '' && told.isValid;
  return (isTold ? told.add({ milliseconds: Date.now() - receivedAt }) : date()).format(format);
}
