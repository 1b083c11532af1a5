import type { BankApi } from '@/networkRequests/BankApi';
import type { InboxNotification, RegisteredDevice } from '@/shared/types/notifications';
import { bankTime } from '../bankClock';
import type { Books } from '../books';
import { registeredDevice } from './devices';
import { offers } from './offers';

export function notificationOperations(books: Books) {
  const report = (id: string | number, changes: Partial<InboxNotification>) => {
    books.inbox = books.inbox.map(it => (it.id === Number(id) ? { ...it, ...changes } : it));
  };
  const now = () => bankTime().format("yyyy-MM-dd'T'HH:mm:ss.SSS");

  const others = (firebaseRegistrationToken: string) =>
    books.devices.filter(it => it.firebaseRegistrationToken !== firebaseRegistrationToken);
  const change = (firebaseRegistrationToken: string, changes: Partial<RegisteredDevice>) => {
    books.devices = books.devices.map(it =>
      it.firebaseRegistrationToken === firebaseRegistrationToken ? { ...it, ...changes } : it,
    );
  };

  return {
    getNotifications: async () => books.inbox,
    setNotificationAsOpened: async id =>
      report(id, { pushNotificationOpened: true, pushNotificationOpenedDate: now() }),
    setNotificationAsRead: async id =>
      report(id, { pushNotificationRead: true, pushNotificationReadDate: now() }),
    setNotificationAsReceived: async id =>
      report(id, { pushNotificationReceived: true, pushNotificationReceivedDate: now() }),
    getOffers: async () => offers(),

    getRegisteredDevices: async () => books.devices,
    registerDevice: async device => {
      books.devices = [...others(device.firebaseRegistrationToken), registeredDevice(device)];
    },
    deregisterDevice: async token => {
      books.devices = others(token);
    },
    enableDevice: async token => change(token, { notificationEnabled: 'true' }),
    disableDevice: async token => change(token, { notificationEnabled: 'false' }),
    getPushNotificationRegistrationStatus: async token => {
      const isDeviceRegistered = others(token).length < books.devices.length;
      return { isDeviceRegistered, isDeviceRegisteredToCrmId: isDeviceRegistered };
    },

    getPushNotificationSubscriptionStatus: async () => ({ active: books.isSubscribed }),
    savePushNotificationSubscriber: async active => {
      books.isSubscribed = active;
    },
    subscribeToPushNotifications: async () => {
      books.isSubscribed = true;
    },
    unsubscribeFromPushNotifications: async () => {
      books.isSubscribed = false;
    },
  } satisfies Partial<BankApi>;
}
