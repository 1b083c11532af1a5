import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import type { DeviceRegistration } from '@/shared/types/notifications';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import { load } from '../load';
import type { Outcome } from '../request';
import { watchSession } from '../watchSession';
import {
  getPushNotificationRegistrationStatus,
  getPushNotificationSubscriptionStatus,
} from './deviceStatus';

const isOnSettings = () => router.getCurrentRoute() === sceneNames.NOTIFICATIONS_SETTINGS;

/** Whoever has pressed nothing isn't kept waiting, nor told of a failure. */
const manner = { serverError: false, sensitive: false, showsLoader: isOnSettings };

/** The phones that receive the customer's messages. */
export const getRegisteredDevices = load(actionTypes.GetRegisteredDevices, api =>
  api.getRegisteredDevices(),
);

const register = changeAtBank(
  actionTypes.RegisterDevice,
  (api, device: DeviceRegistration) => api.registerDevice(device),
  {
    ...manner,
    reload: getPushNotificationRegistrationStatus,
    isMade: ({ notifications }) =>
      notifications.deviceRegistrationStatus?.isDeviceRegisteredToCrmId === true,
  },
);

/** Has the customer's messages sent to this phone. Those who asked for it are told the outcome. */
export const registerDevice =
  (device: DeviceRegistration, notify = false): Thunk<Promise<Outcome<unknown>>> =>
  async dispatch => {
    const wasOnSettings = isOnSettings();
    const outcome = await dispatch(register(device));
    if (notify) tellOfRegistration(outcome, wasOnSettings);
    return outcome;
  };

function tellOfRegistration(outcome: Outcome<unknown>, wasOnSettings: boolean) {
  const apology = 'Sorry, there was an issue assigning this device to you.';
  const { MEDIUM } = PopupSnackbar.Duration;

  if (outcome.ok) {
    // The settings show it in their list.
    if (wasOnSettings) return;
    PopupSnackbar.show("Great! You'll now get your personalized notifications on this device.");
  } else if (outcome.reason === 'failed' && wasOnSettings) {
    PopupSnackbar.show(apology, MEDIUM);
  } else if (outcome.reason === 'failed') {
    PopupSnackbar.show(`${apology} You can try again on the Settings page.`, MEDIUM, {
      text: 'Go',
      onPress: () => router.push(sceneNames.NOTIFICATIONS_SETTINGS),
    });
  }
}

const inList = { ...manner, reload: getRegisteredDevices };

/** Takes the phone with this push token off the customer's list. */
export const deregisterDevice = changeAtBank(
  actionTypes.DeregisterDevice,
  (api, deviceToken: string) => api.deregisterDevice(deviceToken),
  inList,
);

export const enableDevice = changeAtBank(
  actionTypes.EnableDevice,
  (api, deviceToken: string) => api.enableDevice(deviceToken),
  inList,
);

/** The phone stays on the list, but gets no personalized messages. */
export const disableDevice = changeAtBank(
  actionTypes.DisableDevice,
  (api, deviceToken: string) => api.disableDevice(deviceToken),
  inList,
);

const ofSubscription = { ...manner, reload: getPushNotificationSubscriptionStatus };

/** Tells the bank whether the customer receives messages at all. */
export const savePushNotificationSubscriber = changeAtBank(
  actionTypes.SavePushNotificationSubscriber,
  (api, isActive: boolean) => api.savePushNotificationSubscriber(isActive),
  { ...ofSubscription, showsLoader: () => false },
);

export const subscribeToPushNotifications = changeAtBank<void>(
  actionTypes.SubscribeToPushNotifications,
  api => api.subscribeToPushNotifications(),
  ofSubscription,
);

export const unsubscribeFromPushNotifications = changeAtBank<void>(
  actionTypes.UnsubscribeFromPushNotifications,
  api => api.unsubscribeFromPushNotifications(),
  { ...ofSubscription, showsLoader: () => true },
);

/**
 * Makes this phone the customer's, whoever's it was. Each step is taken whatever became of the one
 * before, for as long as the session lasts.
 */
export const takeOverDevice =
  (device: DeviceRegistration): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const steps: readonly Thunk<Promise<unknown>>[] = [
      deregisterDevice(device.firebaseRegistrationToken),
      registerDevice(device, true),
      getPushNotificationRegistrationStatus(),
      getRegisteredDevices(),
    ];
    for (const step of steps) {
      if (!isLoggedOut()) await dispatch(step);
    }
  };
