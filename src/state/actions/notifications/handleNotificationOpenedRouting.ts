import { router } from '../../../navigation/router';
import { sceneNames } from '../../../navigation/sceneNames';
import type { PushMessage } from '../../../platform/pushMessages';
import { selectIsFeatureAvailable } from '../../selectors/features';
import type { Thunk } from '../../thunk';

const messagesTab = 1;

/** Leads from an opened push message to the customer's messages, or to the login before them. */
export const handleNotificationOpenedRouting =
  (data: PushMessage['data']): Thunk =>
  (_, getState) => {
    const isShowing = router.getCurrentRoute() === sceneNames.NOTIFICATIONS;
    // The login screen and the inbox deal with these themselves.
    const isMoneyRequest = data?.notificationType === 'quickRequest';
    if (isShowing || isMoneyRequest) return;

    const isInside = router.has(sceneNames.ACCOUNT_LISTING);
    if (isInside && selectIsFeatureAvailable(getState(), 'pushNotifications')) {
      router.push(sceneNames.NOTIFICATIONS, { tab: messagesTab });
    } else {
      router.popTo(sceneNames.LOGIN);
    }
  };
