import type { Tools } from '@/components/tools';
import { selectTokenNotice } from '@/navigation/dialogs/tokenNotice';
import { rsaAADeviceInfo } from '@/networkRequests/deviceInfo';
import { pushMessages } from '@/platform/services/pushMessages';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { describeDevice } from '@/state/actions/notifications/describeDevice';
import { getPushNotificationRegistrationStatus } from '@/state/actions/notifications/deviceStatus';
import {
  deregisterDevice,
  registerDevice,
  savePushNotificationSubscriber,
  takeOverDevice,
} from '@/state/actions/notifications/pushDevices';
import { watchSession } from '@/state/actions/watchSession';
import type { Thunk } from '@/state/thunk';

const tokenKey = 'firebaseRegistrationToken';

/** Keeps this phone registered for the messages of the customer who has just logged in. */
export const registerForPush = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const [storedToken, isPermitted] = await Promise.all([readToken(), askPermission()]);
  if (isLoggedOut() || isPermitted === undefined) return;

  const { deviceRegistrationStatus: status, subscribed } = getState().notifications;
  // The question would take the place of what the customer must hear about their token.
  const hasNotice = selectTokenNotice(getState()) !== undefined;
  if (!status) {
    await dispatch(registerCurrentToken(storedToken));
  } else if (isPermitted === false) {
    void dispatch(savePushNotificationSubscriber(false));
  } else if (isPermitted) {
    if (subscribed === null) void dispatch(savePushNotificationSubscriber(true));
    if (!status.isDeviceRegistered) await dispatch(registerCurrentToken(storedToken));
    else if (!status.isDeviceRegisteredToCrmId && !hasNotice) offerTakeover(storedToken);
  }
};

async function readToken(): Promise<string> {
  const token = await getDataFromAsyncStorage(tokenKey);
  return typeof token === 'string' ? token : '';
}

/** Undefined when the phone can't say. */
const askPermission = () => pushMessages.hasPermission().catch(() => undefined);

/** The push service changes a phone's token now and then; the bank must know the latest. */
const registerCurrentToken =
  (storedToken: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const token = await pushMessages.getDeviceToken().catch(() => undefined);
    if (token === undefined || isLoggedOut()) return;
    if (!token) {
      logEvent('No_Firebase_Reg_Token');
      return;
    }
    if (!storedToken) {
      logEvent('Firebase_Reg_Token_Generated');
    } else if (storedToken !== token) {
      void dispatch(deregisterDevice(storedToken));
      logEvent('New_Firebase_Reg_Token_Generated');
    }
    void storeDataToAsyncStorage(tokenKey, token);
    const device = describeDevice(token, await rsaAADeviceInfo());
    if (!isLoggedOut()) void dispatch(registerDevice(device));
  };

function offerTakeover(token: string) {
  PopupModal.show({
    header: 'Register Device to Me',
    body: 'Another user has registered to get their push notifications on this device.\n\nWould you like to get your push notifications instead?',
    yesButtonText: 'Yes, Register',
    yesButtonAction: ({ dispatch }: Tools) => void dispatch(takeOver(token)),
    noButtonText: 'No, Dismiss',
  });
}

const takeOver =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const device = describeDevice(token, await rsaAADeviceInfo());
    if (isLoggedOut()) return;
    await dispatch(takeOverDevice(device, getPushNotificationRegistrationStatus(token)));
  };
