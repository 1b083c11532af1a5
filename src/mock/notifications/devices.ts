import type { DeviceRegistration, RegisteredDevice } from '@/shared/types/notifications';
import { customer } from '../customer';

export const registeredDevice = (device: DeviceRegistration): RegisteredDevice => ({
  crmId: customer.crmId,
  ...device,
  deviceRegistered: 'true',
  notificationEnabled: 'true',
});

const registrationToken =
  'dR7xV2mQ9Kc:APA91bH5tYw3nLzP8sJf0GqEo6UaXi1BvCrTkMhDy4NeWZ2uSl7gFjQp9RxOb3VmKd8HtIc5YaLw0nEzGs6PfUqJv1XoTrBk-MhDyCi4NeWZ_2uSl7gFjQp9RxOb3VmK';

export const devices: readonly RegisteredDevice[] = [
  registeredDevice({
    firebaseRegistrationToken: `${registrationToken}1`,
    hardwareId: '6F1B0C52-94D7-4E3A-B8F6-27A5D01C9E41',
    deviceOs: 'iOS',
    deviceModel: 'iPhone',
    deviceName: "Marlon's iPhone",
  }),
  registeredDevice({
    firebaseRegistrationToken: `${registrationToken}2`,
    hardwareId: '6F1B0C52-94D7-4E3A-B8F6-27A5D01C9E42',
    deviceOs: 'Android',
    deviceModel: 'Samsung S10',
    deviceName: 'Samsung S10',
  }),
];
