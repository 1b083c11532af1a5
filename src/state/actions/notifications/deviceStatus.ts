import { actionTypes } from '../../actionTypes';
import { request } from '../request';

/** Asks whether the phone with this push token is registered, and to whom. */
export const getPushNotificationRegistrationStatus = request(
  actionTypes.GetPushNotificationRegistrationStatus,
  (api, deviceToken: string) => api.getPushNotificationRegistrationStatus(deviceToken),
);

/** Asks whether the customer wants personalized notifications. */
export const getPushNotificationSubscriptionStatus = request(
  actionTypes.GetPushNotificationSubscriptionStatus,
  api => api.getPushNotificationSubscriptionStatus(),
);
