import type { PushMessage } from '@/platform/services/pushMessages';
import type {
  DeviceRegistrationStatus,
  InboxNotification,
  PushSubscription,
  RegisteredDevice,
} from '@/shared/types/notifications';
import type { RequestGroup } from '../../action';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { FirebasePushNotification, PushNotificaion, SetReadNotificationStatus } = actionTypes;

const noChange = () => ({});

/** The course of a request that is about this phone: its failure is no matter of the inbox. */
const deviceCases = <Answer, Changes extends object>(
  group: RequestGroup,
  onSuccess: (answer: Answer) => Changes,
) => ({
  [group.REQUEST]: () => ({ isFetching: true }),
  [group.SUCCESS]: (answer: Answer) => ({ isFetching: false, ...onSuccess(answer) }),
  [group.FAILURE]: (deviceError: unknown) => ({ isFetching: false, deviceError }),
});

/** The customer's messages, and whether this phone receives them. */
export const notifications = slice(
  {
    isFetching: false,
    /** Why the messages could not be loaded. */
    error: null as unknown,
    notifications: [] as readonly InboxNotification[],

    /** Why the last request about this phone failed: status 404 says that it isn't registered. */
    deviceError: null as unknown,
    /** Null while it isn't known, as is `subscribed`. */
    deviceRegistrationStatus: null as DeviceRegistrationStatus | null,
    subscribed: null as boolean | null,
    registeredDevices: [] as readonly RegisteredDevice[],

    /** The data of the push message that is being dealt with. */
    pushNotification: null as PushMessage['data'] | null,
    pushNotificationOpened: false,
    /** The whole message that opened the app, until the login has dealt with it. */
    firebasePushNotification: null as PushMessage | null,
  },
  {
    ...requestCases(
      actionTypes.GetNotifications,
      (notifications: readonly InboxNotification[]) => ({ notifications: listOf(notifications) }),
    ),
    // The counts follow without waiting for the reload.
    [SetReadNotificationStatus.SUCCESS]: (id: number, { notifications }) => ({
      notifications: notifications.map(message =>
        message.id === id ? { ...message, pushNotificationRead: true } : message,
      ),
    }),

    ...deviceCases(
      actionTypes.GetPushNotificationRegistrationStatus,
      (deviceRegistrationStatus: DeviceRegistrationStatus) => ({
        deviceRegistrationStatus,
        deviceError: null,
      }),
    ),
    [actionTypes.GetPushNotificationRegistrationStatus.FAILURE]: (deviceError: unknown) => ({
      isFetching: false,
      deviceError,
      deviceRegistrationStatus: null,
    }),
    ...deviceCases(
      actionTypes.GetPushNotificationSubscriptionStatus,
      (answer: PushSubscription | null) => ({ subscribed: answer?.active ?? null }),
    ),
    [actionTypes.GetPushNotificationSubscriptionStatus.FAILURE]: (deviceError: unknown) => ({
      isFetching: false,
      deviceError,
      subscribed: null,
    }),
    ...deviceCases(actionTypes.GetRegisteredDevices, (devices: readonly RegisteredDevice[]) => ({
      registeredDevices: listOf(devices),
    })),
    ...deviceCases(actionTypes.RegisterDevice, noChange),
    ...deviceCases(actionTypes.SavePushNotificationSubscriber, noChange),
    ...deviceCases(actionTypes.SubscribeToPushNotifications, noChange),
    ...deviceCases(actionTypes.UnsubscribeFromPushNotifications, noChange),

    [PushNotificaion.SET]: (pushNotification: PushMessage['data']) => ({
      pushNotification,
      pushNotificationOpened: false,
    }),
    [PushNotificaion.CLEAR]: () => ({ pushNotification: null, pushNotificationOpened: false }),
    [PushNotificaion.MARK_OPENED]: () => ({ pushNotificationOpened: true }),
    [FirebasePushNotification.SET]: (firebasePushNotification: PushMessage) => ({
      firebasePushNotification,
    }),
    [FirebasePushNotification.CLEAR]: () => ({ firebasePushNotification: null }),
  },
);
