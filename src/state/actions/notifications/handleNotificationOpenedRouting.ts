import type { PushMessage } from '@/platform/services/pushMessages';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { inboxTabs } from '@/shared/constants';
import { Menu, PopupModal } from '@/shared/overlays';
import { selectIsFeatureAvailable } from '../../selectors/features';
import type { Thunk } from '../../thunk';
import { setIsMenuVisible } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import { endSession } from '../session/logout';
import { clearWebView } from '../webView/webView';
import {
  markPushNotificationAsOpened,
  setFirebasePushNotification,
  setPushNotification,
} from './pushNotification';

/** Leads from an opened push message to the customer's messages, or to the login before them. */
export const handleNotificationOpenedRouting =
  (data: PushMessage['data']): Thunk =>
  (dispatch, getState) => {
    const isShowing = router.getCurrentRoute() === sceneNames.NOTIFICATIONS;
    // The login screen and the inbox deal with these themselves.
    const isMoneyRequest = data?.notificationType === 'quickRequest';
    if (isShowing || isMoneyRequest) return;

    const isInside = router.has(sceneNames.ACCOUNT_LISTING);
    if (isInside && selectIsFeatureAvailable(getState(), 'pushNotifications')) {
      dispatch(uncoverScenes());
      router.push(sceneNames.NOTIFICATIONS, { tab: inboxTabs.messages });
    } else if (router.has(sceneNames.LOGIN) && router.getCurrentRoute() !== sceneNames.LOGIN) {
      dispatch(returnToLogin());
    }
  };

/** What is given up, such as the set-up of a token, may have a session. Only the message outlives it. */
const returnToLogin = (): Thunk => (dispatch, getState) => {
  const { pushNotification, firebasePushNotification } = getState().notifications;
  router.popTo(sceneNames.LOGIN);
  dispatch(endSession());
  if (pushNotification) dispatch(setPushNotification(pushNotification));
  if (firebasePushNotification) dispatch(setFirebasePushNotification(firebasePushNotification));
  dispatch(markPushNotificationAsOpened());
};

/** Closes what stands over the scenes, or the one that opens next would not be seen. */
const uncoverScenes = (): Thunk => dispatch => {
  Menu.Helpers.dismissMenu();
  dispatch(setIsMenuVisible(false));
  PopupModal.Helpers.dismissModal();
  dispatch(toggleActiveModal(''));
  dispatch(clearWebView());
};
