import type { PushMessage } from '@/platform/services/pushMessages';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { Menu, PopupModal } from '@/shared/overlays';
import { selectIsFeatureAvailable } from '../../selectors/features';
import type { Thunk } from '../../thunk';
import { setIsMenuVisible } from '../global/global';
import { toggleActiveModal } from '../global/modal';
import { clearWebView } from '../webView/webView';

const messagesTab = 1;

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
      router.push(sceneNames.NOTIFICATIONS, { tab: messagesTab });
    } else {
      router.popTo(sceneNames.LOGIN);
    }
  };

/** Closes what stands over the scenes, or the one that opens next would not be seen. */
const uncoverScenes = (): Thunk => dispatch => {
  Menu.Helpers.dismissMenu();
  dispatch(setIsMenuVisible(false));
  PopupModal.Helpers.dismissModal();
  dispatch(toggleActiveModal(''));
  dispatch(clearWebView());
};
