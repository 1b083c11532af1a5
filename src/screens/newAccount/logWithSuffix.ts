import { logEvent } from '@/shared/analytics/analytics';

/** Logs an event about one product or agreement: by its suffix where it has one, then in general. */
export function logWithSuffix(event: string, suffix: string | undefined) {
  if (suffix) logEvent(`${event}_${suffix}`);
  logEvent(event);
}
