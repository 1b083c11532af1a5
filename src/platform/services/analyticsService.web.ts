import type { AnalyticsService } from './analyticsService';

export const analyticsService: AnalyticsService = {
  logScreenView() {},
  logEvent() {},
  setUserId() {},
};
