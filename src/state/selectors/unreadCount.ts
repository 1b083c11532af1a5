import { countUnreadOffers } from '../../shared/offers';
import type { AppState } from '../rootReducer';
import { selectIsFeatureAvailable } from './features';

/** How many offers and messages wait to be read. */
export function selectUnreadCount(state: AppState): number {
  const offers = countUnreadOffers(state.offers.offers);
  if (!selectIsFeatureAvailable(state, 'pushNotifications')) return offers;
  const messages = state.notifications.notifications;
  return offers + messages.filter(message => !message.pushNotificationRead).length;
}
