import type { Analytics } from '@react-native-firebase/analytics';

type EventParameters = Record<string, unknown>;

/** Nothing here fails or is waited for: a customer never notices whether an event was counted. */
export interface AnalyticsService {
  logScreenView(name: string): void;
  logEvent(name: string, parameters?: EventParameters): void;
  setUserId(id: string): void;
}

// It loads in every build; in one that was made without the service, `getAnalytics` throws.
const loadService = () => import('@react-native-firebase/analytics');

type Service = Awaited<ReturnType<typeof loadService>>;

function quietly(send: (service: Service, analytics: Analytics) => Promise<void> | void) {
  loadService()
    .then(service => send(service, service.getAnalytics()))
    .catch(() => {});
}

export const analyticsService: AnalyticsService = {
  logScreenView: name =>
    quietly(({ logEvent }, analytics) =>
      logEvent(analytics, 'screen_view', { screen_name: name, screen_class: name }),
    ),
  logEvent: (name, parameters) =>
    quietly(({ logEvent }, analytics) => logEvent(analytics, name, parameters)),
  setUserId: id => quietly(({ setUserId }, analytics) => setUserId(analytics, id)),
};
