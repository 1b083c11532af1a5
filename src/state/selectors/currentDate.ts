import { getCurrentDate } from '@/shared/dates/currentDate';
import type { AppState } from '../rootReducer';

/** Now by the bank's clock, where it told the time, else by the phone's. */
export const selectCurrentDate = (state: AppState, format?: string): string | null =>
  getCurrentDate(state.userProfile.currentDateTime, format);
