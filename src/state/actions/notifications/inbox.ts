import { formatOffers, markAsRead } from '@/shared/products/offers';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { request } from '../request';

/** Loads the customer's messages. */
export const getNotifications = load(actionTypes.GetNotifications, api => api.getNotifications());

const reportRead = request(actionTypes.SetReadNotificationStatus, async (api, id: number) => {
  await api.setNotificationAsRead(id);
  return id;
});

/** Whether a message was read is kept by the bank. */
export const setNotificationAsRead =
  (id: number): Thunk<Promise<void>> =>
  async dispatch => {
    const { ok } = await dispatch(reportRead(id));
    if (ok) await dispatch(getNotifications());
  };

export const getOffers = load(actionTypes.GetOffers, async api =>
  formatOffers(await api.getOffers()),
);

const updateRead = creator<readonly number[]>(actionTypes.UPDATE_OFFERS_READ);

/** Whether an offer was read is kept on this phone alone. */
export const setOfferAsRead =
  (id: number): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(updateRead(await markAsRead(id)));
  };
