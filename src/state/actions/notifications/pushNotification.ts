import type { PushMessage } from '@/platform/services/pushMessages';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

const { FirebasePushNotification, PushNotificaion } = actionTypes;

/** The data of the push message that is being dealt with. */
export const setPushNotification = creator<PushMessage['data']>(PushNotificaion.SET);
export const markPushNotificationAsOpened = creator(PushNotificaion.MARK_OPENED);
export const clearPushNotification = creator(PushNotificaion.CLEAR);

/** The whole message that opened the app. */
export const setFirebasePushNotification = creator<PushMessage>(FirebasePushNotification.SET);
const clearFirebasePushNotification = creator(FirebasePushNotification.CLEAR);

export const forgetPushMessage = (): Thunk => dispatch => {
  dispatch(clearPushNotification());
  dispatch(clearFirebasePushNotification());
};
