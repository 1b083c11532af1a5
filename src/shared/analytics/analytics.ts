import { analyticsService } from '@/platform/services/analyticsService';
import { feedbackService } from '@/platform/services/feedbackService';
import { maskSecrets } from '../texts/maskSecrets';
import { patterns } from '../texts/patterns';

const longestEventName = 40;

export type EventParameters = Readonly<Record<string, string | number | boolean | undefined>>;

/** Records an event. The feedback service hears of all but the outcomes of requests ("R_…"). */
export function logEvent(name: string, parameters?: EventParameters) {
  const cleaned = name.replace(patterns.logEventNameVerificationRegex.regex, '_');
  analyticsService.logEvent(
    cleaned.slice(0, longestEventName),
    parameters && maskSecrets(parameters),
  );
  if (!name.startsWith('R_')) feedbackService.engage(name);
}
