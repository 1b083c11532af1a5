import {
  type Analytics,
  getAnalytics,
  logEvent,
  setUserId,
} from '@react-native-firebase/analytics';

type EventParameters = Record<string, unknown>;

/** Nothing here fails or is waited for: a customer never notices whether an event was counted. */
export interface AnalyticsService {
  logScreenView(name: string): void;
  logEvent(name: string, parameters?: EventParameters): void;
  setUserId(id: string): void;
}

function quietly(send: (analytics: Analytics) => Promise<void> | void) {
  try {
    Promise.resolve(send(getAnalytics())).catch(() => {});
  } catch {
    // A build without the service's configuration file counts nothing.
  }
}

export const analyticsService: AnalyticsService = {
  logScreenView: name =>
    quietly(analytics =>
      logEvent(analytics, 'screen_view', { screen_name: name, screen_class: name }),
    ),
  logEvent: (name, parameters) => quietly(analytics => logEvent(analytics, name, parameters)),
  setUserId: id => quietly(analytics => setUserId(analytics, id)),
};
