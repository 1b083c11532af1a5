import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { moneyRequestIn, requestedTransfer } from '@/shared/products/moneyRequests';
import { isQuickSendEnabled } from '@/shared/storage/quickSendStore';
import type { MoneyRequest } from '@/shared/types/notifications';
import { endLeftSession } from '@/state/actions/auth/endLeftSession';
import { requireFeature } from '@/state/actions/configuration/features';
import { clearPushNotification } from '@/state/actions/notifications/pushNotification';
import { cancelTransfer } from '@/state/actions/transfers/transfer';
import type { Thunk } from '@/state/thunk';
import { setUpQuickSend } from './setUpQuickSend';

const isOnLogin = () => router.getCurrentRoute() === sceneNames.LOGIN;

/** The login screen's button: to the keypad, the first time by way of the set-up. */
export const openQuickSend = (): Thunk<Promise<void>> => async dispatch => {
  await dispatch(endLeftSession());
  const isOn = requireFeature(['quickSend', 'quickRequest'], 'QuickSendDisabled');
  if (!(await dispatch(isOn))) return;
  const isEnabled = await isQuickSendEnabled();
  // An earlier press, or a login, has led on meanwhile.
  if (!isOnLogin()) return;

  if (!isEnabled) return dispatch(offerQuickSend());
  // A message may have led away from an earlier recipient and remark.
  dispatch(cancelTransfer());
  router.push(sceneNames.QUICK_SEND_AMOUNT);
  logEvent('Quick_Send_Tapped');
};

export const offerQuickSend = (): Thunk<Promise<void>> => dispatch => {
  logEvent('Quick_Send_Setup_Init_From_Login_Page');
  return dispatch(setUpOnLogin());
};

/** A message that waits before the login brings the set-up to those who have no Quick Send yet. */
export const suggestQuickSend = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isEnabled = await isQuickSendEnabled();
  const isLoggingIn = getState().global.isFetching;
  if (!isEnabled && isOnLogin() && !isLoggingIn) await dispatch(setUpOnLogin());
};

/** A money request that is opened before the login. */
export const openMoneyRequest =
  (request: MoneyRequest): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await isQuickSendEnabled())) {
      logEvent('Quick_Send_Setup_Init_From_Push_Notif');
      if (isOnLogin()) await dispatch(offerQuickSend());
      return;
    }
    dispatch(clearPushNotification());
    await dispatch(endLeftSession());
    logEvent('Quick_Send_Init_From_Push_Notif');
    // What the customer was sending would share its form, and could go to the requester by mistake.
    router.popTo(sceneNames.LOGIN);
    router.push(sceneNames.QUICK_SEND_RECIPIENTS, requestedTransfer(request));
  };

const setUpOnLogin = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const findRequest = () => moneyRequestIn(getState().notifications.pushNotification?.data);
  // A mistyped password makes the store forget the message.
  const earlierRequest = findRequest();
  const outcome = await dispatch(setUpQuickSend());
  if (outcome === 'stopped') return;

  const request = findRequest() ?? earlierRequest;
  dispatch(clearPushNotification());
  if (outcome === 'cancelled') return;
  if (!request) return router.push(sceneNames.QUICK_SEND_AMOUNT);
  logEvent('Quick_Send_Setup_Finish_From_Push_Notif');
  router.push(sceneNames.QUICK_SEND_RECIPIENTS, requestedTransfer(request));
};
