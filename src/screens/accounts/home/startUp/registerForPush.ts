import type { AppTools } from '@/components/appTools';
import { isToldOfToken } from '@/navigation/dialogs/tokenNotice';
import { rsaAADeviceInfo } from '@/networkRequests/deviceInfo';
import { pushMessages } from '@/platform/services/pushMessages';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { PopupModal } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { serverError } from '@/state/actions/global/global';
import { known } from '@/state/actions/load';
import { describeDevice } from '@/state/actions/notifications/describeDevice';
import {
  getPushNotificationRegistrationStatus,
  getPushNotificationSubscriptionStatus,
} from '@/state/actions/notifications/deviceStatus';
import {
  deregisterDevice,
  registerDevice,
  savePushNotificationSubscriber,
  takeOverDevice,
} from '@/state/actions/notifications/pushDevices';
import { watchSession } from '@/state/actions/watchSession';
import type { Thunk } from '@/state/thunk';

/**
 * Keeps this phone registered for the messages of the customer who has just logged in. It may be another
 * customer's, and this one may have switched them off, so nothing is done on a guess. One dialog replaces
 * another: what is asked here waits until the question before is answered.
 */
export const registerForPush =
  (questionBefore: Promise<void>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const hasLeft = watchScene();
    const [isPermitted, registration, subscription] = await Promise.all([
      askPermission(),
      dispatch(known(getPushNotificationRegistrationStatus)),
      dispatch(known(getPushNotificationSubscriptionStatus)),
    ]);
    if (isLoggedOut() || isPermitted === undefined) return;

    if (!registration.ok) {
      if (statusOf(registration.error) === '404') await dispatch(registerCurrentToken());
      return;
    }
    if (isPermitted === false) return void dispatch(savePushNotificationSubscriber(false));
    if (!isPermitted) return;

    const hasChosen = !subscription.ok || typeof subscription.data.active === 'boolean';
    if (!hasChosen) void dispatch(savePushNotificationSubscriber(true));
    const { isDeviceRegistered, isDeviceRegisteredToCrmId } = registration.data;
    if (!isDeviceRegistered) return dispatch(registerCurrentToken());
    if (isDeviceRegisteredToCrmId) return;
    await questionBefore;
    if (!hasLeft() && !isToldOfToken(getState())) offerTakeover();
  };

/** Undefined when the phone can't say. */
const askPermission = () => pushMessages.hasPermission().catch(() => undefined);

const tokenKey = 'firebaseRegistrationToken';

/** The push service changes a phone's token now and then; the bank must know the latest. */
const registerCurrentToken = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const [storedToken, token] = await Promise.all([
    getDataFromAsyncStorage(tokenKey),
    pushMessages.getDeviceToken().catch(() => undefined),
  ]);
  if (token === undefined || isLoggedOut()) return;
  if (!token) {
    logEvent('No_Firebase_Reg_Token');
    return;
  }
  if (typeof storedToken !== 'string' || !storedToken) {
    logEvent('Firebase_Reg_Token_Generated');
  } else if (storedToken !== token) {
    void dispatch(deregisterDevice(storedToken));
    logEvent('New_Firebase_Reg_Token_Generated');
  }
  void storeDataToAsyncStorage(tokenKey, token);
  const device = describeDevice(token, await rsaAADeviceInfo());
  if (!isLoggedOut()) void dispatch(registerDevice(device));
};

const offerTakeover = () =>
  PopupModal.show({
    header: 'Register Device to Me',
    body: 'Another user has registered to get their push notifications on this device.\n\nWould you like to get your push notifications instead?',
    yesButtonText: 'Yes, Register',
    yesButtonAction: ({ dispatch }: AppTools) => void dispatch(takeOver()),
    noButtonText: 'No, Dismiss',
  });

const takeOver = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  // The bank has just known it by this token. The one that was kept may be an older one, or none.
  const token = await pushMessages.getDeviceToken().catch(() => '');
  const device = describeDevice(token, await rsaAADeviceInfo());
  if (isLoggedOut()) return;
  if (!token) return void dispatch(serverError());
  void storeDataToAsyncStorage(tokenKey, token);
  await dispatch(takeOverDevice(device));
};
