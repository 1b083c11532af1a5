import { countUnreadOffers } from '@/shared/products/offers';
import type { AppState } from '@/state/rootReducer';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import { countUnreadNotifications } from '@/state/selectors/notifications';

/** How many offers and messages the customer hasn't read. */
export function selectUnreadCount(state: AppState): number {
  const unreadOffers = countUnreadOffers(state.offers.offers);
  if (!selectIsFeatureAvailable(state, 'pushNotifications')) return unreadOffers;
  return unreadOffers + countUnreadNotifications(state.notifications.notifications);
}
