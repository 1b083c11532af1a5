import type {
  AppFeaturesDetails,
  AppUpdates,
  Discrepancy,
  FeatureToggle,
} from '@/shared/types/appFeatures';
import type { ChatTopic } from '@/shared/types/liveChat';
import { list, listOrNone, nothing, optional, orElse, record, text } from '../answers';
import { endpoint } from '../endpoint';

const chatTopic = (topic: unknown): ChatTopic =>
  record<ChatTopic>({
    displayName: text,
    value: orElse(text, null),
    attributeName: orElse(text, null),
    topics: listOrNone(chatTopic),
  })(topic);

const liveChat = record<NonNullable<AppFeaturesDetails['liveChat']>>({
  chatTopics: listOrNone(chatTopic),
});

export const appEndpoints = {
  checkForUpdates: endpoint({
    method: 'GET',
    path: '/api/appUpdates',
    requestName: 'GetAppUpdates',
    withoutSession: true,
    read: record<AppUpdates>(),
  }),
  getToggledFeatures: endpoint({
    method: 'GET',
    path: '/api/featureToggle',
    requestName: 'GetToggledFeatures',
    read: list(record<FeatureToggle>()),
  }),
  getAppFeaturesDetails: endpoint({
    method: 'GET',
    path: '/api/appFeatures/details',
    requestName: 'GetAppFeaturesDetails',
    read: record<AppFeaturesDetails>({ liveChat: optional(liveChat) }),
  }),
  reportDiscrepancy: endpoint({
    method: 'POST',
    path: '/api/report-discrepancy',
    body: ({ conflictType, spanId, crmId, conflictId, endpoint }: Discrepancy) => ({
      type: conflictType,
      spanId,
      crmId,
      conflictId,
      endpoint,
    }),
    requestName: 'DiscrepancyReport',
    read: nothing,
  }),
};
