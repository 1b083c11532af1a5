import type {
  DeviceRegistration,
  DeviceRegistrationStatus,
  InboxNotification,
  NotificationDetail,
  PushSubscription,
  RegisteredDevice,
} from '@/shared/types/notifications';
import type { Offer, OfferListing } from '@/shared/types/offers';
import {
  flag,
  list,
  listOrNone,
  nothing,
  optional,
  orElse,
  record,
  text,
  textsOrEmpty,
} from '../answers';
import { endpoint, path } from '../endpoint';

const devicePath = '/api/notifications/push-notification-device';
const subscriptionPath = '/api/notifications/push-notifications';

const message = record<InboxNotification>({
  notificationDetail: record<NotificationDetail>({
    ...textsOrEmpty('title', 'body', 'type', 'dateCreated'),
    data: orElse(text, null),
  }),
  pushNotificationRead: orElse(flag, false),
});

const offers = listOrNone(record<Offer>(textsOrEmpty('type', 'token', 'createDate', 'expiryDate')));

/** Messages and offers, and the devices that receive them. */
export const notificationEndpoints = {
  getNotifications: endpoint({
    method: 'GET',
    path: '/api/notifications/targeted/1',
    requestName: 'GetPushNotifications',
    read: list(message),
  }),
  setNotificationAsOpened: endpoint({
    method: 'GET',
    path: (notificationId: string | number) =>
      path`/api/notifications/report/opened/${notificationId}`,
    requestName: 'SetNotificationAsOpened',
    read: nothing,
  }),
  setNotificationAsRead: endpoint({
    method: 'GET',
    path: (notificationId: string | number) =>
      path`/api/notifications/report/read/${notificationId}`,
    requestName: 'SetNotificationAsRead',
    read: nothing,
  }),
  setNotificationAsReceived: endpoint({
    method: 'GET',
    path: (notificationId: string | number) =>
      path`/api/notifications/report/received/${notificationId}`,
    requestName: 'SetNotificationAsReceived',
    read: nothing,
  }),
  getOffers: endpoint({
    method: 'GET',
    path: '/api/offers',
    requestName: 'GetNotifications',
    read: record<OfferListing>({ loans: offers, creditCards: offers }),
  }),

  registerDevice: endpoint({
    method: 'POST',
    path: '/api/notifications/subscriber-device-registration',
    body: (device: DeviceRegistration) => ({
      deviceModel: device.deviceModel,
      deviceOs: device.deviceOs,
      deviceName: device.deviceName,
      firebaseRegistrationToken: device.firebaseRegistrationToken,
      hardwareId: device.hardwareId,
    }),
    requestName: 'RegisterDevice',
    read: nothing,
  }),
  deregisterDevice: endpoint({
    method: 'POST',
    path: `${devicePath}/deregister`,
    body: (firebaseRegistrationToken: string) => ({ firebaseRegistrationToken }),
    requestName: 'DeregisterPushNotificationDevice',
    read: nothing,
  }),
  enableDevice: endpoint({
    method: 'POST',
    path: `${devicePath}/enable`,
    body: (firebaseRegistrationToken: string) => ({ firebaseRegistrationToken }),
    requestName: 'EnablePushNotificationDevice',
    read: nothing,
  }),
  disableDevice: endpoint({
    method: 'POST',
    path: `${devicePath}/disable`,
    body: (firebaseRegistrationToken: string) => ({ firebaseRegistrationToken }),
    requestName: 'DisablePushNotificationDevice',
    read: nothing,
  }),
  getPushNotificationRegistrationStatus: endpoint({
    method: 'POST',
    path: `${devicePath}/registered-status`,
    body: (firebaseRegistrationToken: string) => ({ firebaseRegistrationToken }),
    requestName: 'GetPushNotificationRegistrationStatus',
    read: record<DeviceRegistrationStatus>({ isDeviceRegistered: flag }),
  }),
  getRegisteredDevices: endpoint({
    method: 'GET',
    path: '/api/notifications/push-notification-devices',
    requestName: 'GetRegisteredPushNotificationDevices',
    read: list(record<RegisteredDevice>(textsOrEmpty('deviceName', 'deviceModel', 'deviceOs'))),
  }),

  getPushNotificationSubscriptionStatus: endpoint({
    method: 'GET',
    path: `${subscriptionPath}/subscription-status`,
    requestName: 'GetPushNotificationSubscriptionStatus',
    read: record<PushSubscription>({ active: optional(flag) }),
  }),
  savePushNotificationSubscriber: endpoint({
    method: 'GET',
    path: (active: boolean) =>
      path`/api/notifications/push-notifications/save-subscriber?active=${active}`,
    requestName: 'SavePushNotificationSubscriber',
    read: nothing,
  }),
  subscribeToPushNotifications: endpoint({
    method: 'GET',
    path: `${subscriptionPath}/subscribe`,
    requestName: 'SubscribeToPushNotifications',
    read: nothing,
  }),
  unsubscribeFromPushNotifications: endpoint({
    method: 'GET',
    path: `${subscriptionPath}/unsubscribe`,
    requestName: 'UnsubscribeFromPushNotifications',
    read: nothing,
  }),
};
