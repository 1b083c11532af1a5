import type {
  AppFeaturesDetails,
  AppUpdates,
  Discrepancy,
  FeatureToggle,
} from '@/shared/types/appFeatures';
import { list, nothing, record } from '../answers';
import { endpoint } from '../endpoint';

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
    read: record<AppFeaturesDetails>(),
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
