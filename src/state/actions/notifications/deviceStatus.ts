import { pushMessages } from '@/platform/services/pushMessages';
import { actionTypes } from '../../actionTypes';
import { load } from '../load';

/** Asks whether the phone in hand is registered, and to whom. Fails where it can get no messages. */
export const getPushNotificationRegistrationStatus = load(
  actionTypes.GetPushNotificationRegistrationStatus,
  async api => {
    const token = await pushMessages.getDeviceToken();
    if (!token) throw new Error('The push service knows no such phone.');
    return api.getPushNotificationRegistrationStatus(token);
  },
);

/** Asks whether the customer wants personalized notifications. */
export const getPushNotificationSubscriptionStatus = load(
  actionTypes.GetPushNotificationSubscriptionStatus,
  api => api.getPushNotificationSubscriptionStatus(),
);
