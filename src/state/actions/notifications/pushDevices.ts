import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import type { DeviceRegistration } from '@/shared/types/notifications';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { behindLoader } from '../global/loader';
import { load } from '../load';
import { type Outcome, request } from '../request';
import { watchSession } from '../watchSession';
import {
  getPushNotificationRegistrationStatus,
  getPushNotificationSubscriptionStatus,
} from './deviceStatus';

type Step = Thunk<Promise<unknown>>;
type Change = Thunk<Promise<Outcome<void>>>;

const isOnSettings = () => router.getCurrentRoute() === sceneNames.NOTIFICATIONS_SETTINGS;

/**
 * Makes a change and reads back what it led to. On the notification settings the loader stays until
 * then, so that a switch has moved when it can be pressed again.
 */
const change =
  (ask: Change, readBack: Step, showsLoader = isOnSettings): Change =>
  dispatch => {
    const steps: Change = async () => {
      const outcome = await dispatch(ask);
      if (outcome.ok) await dispatch(readBack);
      return outcome;
    };
    return dispatch(showsLoader() ? behindLoader(steps) : steps);
  };

/** The phones that receive the customer's messages. */
export const getRegisteredDevices = load(actionTypes.GetRegisteredDevices, api =>
  api.getRegisteredDevices(),
);

const register = request(actionTypes.RegisterDevice, (api, device: DeviceRegistration) =>
  api.registerDevice(device),
);

/** Has the customer's messages sent to this phone. Those who asked for it are told the outcome. */
export const registerDevice =
  (device: DeviceRegistration, notify = false): Change =>
  async dispatch => {
    const wasOnSettings = isOnSettings();
    const outcome = await dispatch(
      change(register(device), getPushNotificationRegistrationStatus()),
    );
    if (notify) tellOfRegistration(outcome, wasOnSettings);
    return outcome;
  };

function tellOfRegistration(outcome: Outcome<void>, wasOnSettings: boolean) {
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

const deregister = request(actionTypes.DeregisterDevice, (api, deviceToken: string) =>
  api.deregisterDevice(deviceToken),
);
const enable = request(actionTypes.EnableDevice, (api, deviceToken: string) =>
  api.enableDevice(deviceToken),
);
const disable = request(actionTypes.DisableDevice, (api, deviceToken: string) =>
  api.disableDevice(deviceToken),
);

/** Takes the phone with this push token off the customer's list. */
export const deregisterDevice = (deviceToken: string) =>
  change(deregister(deviceToken), getRegisteredDevices());

export const enableDevice = (deviceToken: string) =>
  change(enable(deviceToken), getRegisteredDevices());

/** The phone stays on the list, but gets no personalized messages. */
export const disableDevice = (deviceToken: string) =>
  change(disable(deviceToken), getRegisteredDevices());

const saveSubscriber = request(
  actionTypes.SavePushNotificationSubscriber,
  (api, isActive: boolean) => api.savePushNotificationSubscriber(isActive),
);
const subscribe = request(actionTypes.SubscribeToPushNotifications, api =>
  api.subscribeToPushNotifications(),
);
const unsubscribe = request(actionTypes.UnsubscribeFromPushNotifications, api =>
  api.unsubscribeFromPushNotifications(),
);

/** Tells the bank whether the customer receives messages at all. */
export const savePushNotificationSubscriber = (isActive: boolean) =>
  change(saveSubscriber(isActive), getPushNotificationSubscriptionStatus(), () => false);

export const subscribeToPushNotifications = () =>
  change(subscribe(), getPushNotificationSubscriptionStatus());

export const unsubscribeFromPushNotifications = () =>
  change(unsubscribe(), getPushNotificationSubscriptionStatus(), () => true);

/**
 * Makes this phone the customer's, whoever's it was. Each step is taken whatever became of the one
 * before, for as long as the session lasts.
 */
export const takeOverDevice =
  (device: DeviceRegistration): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const steps: readonly Step[] = [
      deregisterDevice(device.firebaseRegistrationToken),
      registerDevice(device, true),
      getPushNotificationRegistrationStatus(),
      getRegisteredDevices(),
    ];
    for (const step of steps) {
      if (!isLoggedOut()) await dispatch(step);
    }
  };
