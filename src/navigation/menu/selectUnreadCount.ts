import { appFeatures } from '@/shared/appFeatures';
import { countUnreadOffers } from '@/shared/products/offers';
import type { AppState } from '@/state/rootReducer';
import { selectIsFeatureAvailable } from '@/state/selectors/features';

/** How many offers and messages the customer hasn't read. */
export function selectUnreadCount(state: AppState): number {
  const unreadOffers = countUnreadOffers(state.offers.offers);
  if (!selectIsFeatureAvailable(state, appFeatures.pushNotifications)) return unreadOffers;
  const { notifications } = state.notifications;
  return unreadOffers + notifications.filter(message => !message.pushNotificationRead).length;
}
