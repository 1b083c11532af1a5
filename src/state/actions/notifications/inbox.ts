import { formatOffers } from '@/shared/products/offers';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the customer's messages. */
export const getNotifications = request(actionTypes.GetNotifications, api =>
  api.getNotifications(),
);

export const getOffers = request(actionTypes.GetOffers, async api =>
  formatOffers(await api.getOffers()),
);
