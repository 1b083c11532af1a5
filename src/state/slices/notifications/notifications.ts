import type { AnswerOf } from '@/networkRequests/BankApi';
import type { PushMessage } from '@/platform/services/pushMessages';
import type {
  DeviceRegistrationStatus,
  InboxNotification,
  RegisteredDevice,
} from '@/shared/types/notifications';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const {
  GetPushNotificationRegistrationStatus: RegistrationStatus,
  GetPushNotificationSubscriptionStatus: SubscriptionStatus,
  GetRegisteredDevices,
  PushNotificaion,
  SetReadNotificationStatus,
} = actionTypes;

const defaults = {
  isFetching: false,
  /** Why the messages could not be loaded. */
  error: null as unknown,
  notifications: [] as readonly InboxNotification[],

  /** Why the registration status could not be had: a 404 says that this phone isn't registered. */
  deviceError: null as unknown,
  /** Null while it isn't known, as is `subscribed`. */
  deviceRegistrationStatus: null as DeviceRegistrationStatus | null,
  subscribed: null as boolean | null,
  isFetchingDevices: false,
  registeredDevices: [] as readonly RegisteredDevice[],

  /** The push message that is being dealt with, and whether the customer has pressed it. */
  pushNotification: null as PushMessage | null,
  pushNotificationOpened: false,
};

const switched =
  (notificationEnabled: boolean) =>
  (token: string, { registeredDevices }: typeof defaults) => ({
    registeredDevices: registeredDevices.map(device =>
      device.firebaseRegistrationToken === token ? { ...device, notificationEnabled } : device,
    ),
  });

/** The customer's messages, and whether this phone receives them. */
export const notifications = slice(defaults, {
  ...requestCases(actionTypes.GetNotifications, (notifications: AnswerOf<'getNotifications'>) => ({
    notifications: listOf(notifications),
  })),
  // The counts follow without waiting for the reload.
  [SetReadNotificationStatus.SUCCESS]: (id: number, { notifications }) => ({
    notifications: notifications.map(message =>
      message.id === id ? { ...message, pushNotificationRead: true } : message,
    ),
  }),

  [RegistrationStatus.SUCCESS]: (
    deviceRegistrationStatus: AnswerOf<'getPushNotificationRegistrationStatus'>,
  ) => ({
    deviceRegistrationStatus,
    deviceError: null,
  }),
  [RegistrationStatus.FAILURE]: (deviceError: unknown) => ({
    deviceRegistrationStatus: null,
    deviceError,
  }),
  [SubscriptionStatus.SUCCESS]: (answer: AnswerOf<'getPushNotificationSubscriptionStatus'>) => ({
    subscribed: answer?.active ?? null,
  }),
  [SubscriptionStatus.FAILURE]: () => ({ subscribed: null }),
  [GetRegisteredDevices.REQUEST]: () => ({ isFetchingDevices: true }),
  [GetRegisteredDevices.SUCCESS]: (devices: AnswerOf<'getRegisteredDevices'>) => ({
    isFetchingDevices: false,
    registeredDevices: listOf(devices),
  }),
  [GetRegisteredDevices.FAILURE]: () => ({ isFetchingDevices: false }),

  // What the customer has switched follows at once.
  [actionTypes.RegisterDevice.SUCCESS]: () => ({
    deviceRegistrationStatus: { isDeviceRegistered: true, isDeviceRegisteredToCrmId: true },
    deviceError: null,
  }),
  [actionTypes.DeregisterDevice.SUCCESS]: (token: string, { registeredDevices }) => ({
    registeredDevices: registeredDevices.filter(it => it.firebaseRegistrationToken !== token),
  }),
  [actionTypes.EnableDevice.SUCCESS]: switched(true),
  [actionTypes.DisableDevice.SUCCESS]: switched(false),
  [actionTypes.SubscribeToPushNotifications.SUCCESS]: () => ({ subscribed: true }),
  [actionTypes.UnsubscribeFromPushNotifications.SUCCESS]: () => ({ subscribed: false }),
  [actionTypes.SavePushNotificationSubscriber.SUCCESS]: (subscribed: boolean) => ({ subscribed }),

  [PushNotificaion.SET]: (pushNotification: PushMessage) => ({
    pushNotification,
    pushNotificationOpened: false,
  }),
  [PushNotificaion.CLEAR]: () => ({ pushNotification: null, pushNotificationOpened: false }),
  [PushNotificaion.MARK_OPENED]: () => ({ pushNotificationOpened: true }),

  // An opened message belongs to the login that it leads to. The customer's own logout forgets it.
  [actionTypes.LOGOUT_SUCCESS]: (
    manner: { readonly isSilent: boolean } | undefined,
    { pushNotification, pushNotificationOpened },
  ) => ({ ...defaults, ...(manner?.isSilent && { pushNotification, pushNotificationOpened }) }),
});
