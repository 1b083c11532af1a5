import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import type { DeviceRegistration } from '@/shared/types/notifications';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { type Outcome, request } from '../request';
import {
  getPushNotificationRegistrationStatus,
  getPushNotificationSubscriptionStatus,
} from './deviceStatus';

/** The phones that receive the customer's messages. */
export const getRegisteredDevices = request(actionTypes.GetRegisteredDevices, api =>
  api.getRegisteredDevices(),
);

const register = request(actionTypes.RegisterDevice, (api, device: DeviceRegistration) =>
  api.registerDevice(device),
);

const deregister = request(actionTypes.DeregisterDevice, (api, deviceToken: string) =>
  api.deregisterDevice(deviceToken),
);

const saveSubscriber = request(
  actionTypes.SavePushNotificationSubscriber,
  (api, isActive: boolean) => api.savePushNotificationSubscriber(isActive),
);

/** Has the customer's messages sent to this phone. Those who asked for it are told the outcome. */
export const registerDevice =
  (device: DeviceRegistration, notify = false): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(register(device));
    if (outcome.ok) {
      void dispatch(getPushNotificationRegistrationStatus(device.firebaseRegistrationToken));
      if (notify) {
        PopupSnackbar.show("Great! You'll now get your personalized notifications on this device.");
      }
    } else if (notify && outcome.reason === 'failed') {
      PopupSnackbar.show(
        'Sorry, there was an issue assigning this device to you. You can try again on the Settings page.',
        PopupSnackbar.Duration.MEDIUM,
        { text: 'Go', onPress: () => router.push(sceneNames.NOTIFICATIONS_SETTINGS) },
      );
    }
    return outcome;
  };

/** Sends no more messages to the phone that had this push token. */
export const deregisterDevice =
  (deviceToken: string): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(deregister(deviceToken));
    if (outcome.ok) void dispatch(getRegisteredDevices());
    return outcome;
  };

/** Tells the bank whether the customer receives messages at all. */
export const savePushNotificationSubscriber =
  (isActive: boolean): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    const outcome = await dispatch(saveSubscriber(isActive));
    if (outcome.ok) void dispatch(getPushNotificationSubscriptionStatus());
    return outcome;
  };
