import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Loads the customer's messages. */
export const getNotifications = request(actionTypes.GetNotifications, api =>
  api.getNotifications(),
);
