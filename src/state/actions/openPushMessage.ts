import type { PushMessage } from '@/platform/services/pushMessages';
import { actionTypes } from '../actionTypes';
import type { Thunk } from '../thunk';
import { handleNotificationOpenedRouting } from './notifications/handleNotificationOpenedRouting';
import {
  markPushNotificationAsOpened,
  setFirebasePushNotification,
  setPushNotification,
} from './notifications/pushNotification';
import { isQuickActionUnderWay } from './quickSend/isQuickActionUnderWay';
import { request } from './request';

/** Reports to the bank that the customer has opened a message. */
const setNotificationAsOpened = request(
  actionTypes.SetOpenedNotificationStatus,
  (api, notificationId: string) => api.setNotificationAsOpened(notificationId),
);

/** A message whose notification brought the customer into the app. */
export const openPushMessage =
  (message: PushMessage): Thunk =>
  dispatch => {
    dispatch(setPushNotification(message.data));
    dispatch(setFirebasePushNotification(message));
    dispatch(followPushMessage(message.data));
  };

/** Leads on from the message that the store holds. One without data leads nowhere. */
export const followPushMessage =
  (data: PushMessage['data']): Thunk =>
  dispatch => {
    // Leading away would end the session before the customer knows whether their money has gone.
    if (isQuickActionUnderWay.read()) return;
    dispatch(markPushNotificationAsOpened());
    if (!data) return;
    if (data.notificationId) void dispatch(setNotificationAsOpened(data.notificationId));
    dispatch(handleNotificationOpenedRouting(data));
  };
