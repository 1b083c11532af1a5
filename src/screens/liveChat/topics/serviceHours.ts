import { setDateTime } from '@/shared/dates/cutOffWindow';
import type { DateValue } from '@/shared/dates/dates';

/** Times of day, as "06:00:00.000". */
type ServiceHours = { readonly startTime: string; readonly endTime: string };

/** The hours are those of the given day, and both ends count as inside. */
export const isLiveChatAvailable = (now: DateValue, { startTime, endTime }: ServiceHours) =>
  !now.isBefore(setDateTime(now, startTime)) && !now.isAfter(setDateTime(now, endTime));

export const formatDisplayHours = (time: string) => setDateTime(undefined, time).format('h a');
