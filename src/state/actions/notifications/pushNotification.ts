import type { PushMessage } from '@/platform/services/pushMessages';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { inboxTabs } from '@/shared/constants';
import { InAppPushNotification, Menu, PopupModal, SessionTimeout } from '@/shared/overlays';
import { moneyRequestIn } from '@/shared/products/moneyRequests';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { checkFeature } from '../configuration/features';
import { quickActionUnderWay } from '../quickSend/quickActionUnderWay';
import { request } from '../request';
import { endSession } from '../session/logout';
import { clearWebView } from '../webView/webView';

const { PushNotificaion } = actionTypes;

/** The message that is being dealt with. It waits for a login, through all that comes before one. */
export const setPushNotification = creator<PushMessage>(PushNotificaion.SET);
const markPushNotificationAsOpened = creator(PushNotificaion.MARK_OPENED);
export const clearPushNotification = creator(PushNotificaion.CLEAR);

/**
 * What a message opens, by its type. A money request finds its customer on the login screen, or in the
 * inbox once they are logged in; an announcement has nothing but its text.
 */
export function destinationOf({ data }: PushMessage): 'quickSend' | 'text' | 'inbox' {
  if (moneyRequestIn(data)) return 'quickSend';
  return data?.notificationType ? 'inbox' : 'text';
}

/** Reports to the bank that the customer has opened a message. */
const setNotificationAsOpened = request(
  actionTypes.SetOpenedNotificationStatus,
  (api, notificationId: string) => api.setNotificationAsOpened(notificationId),
);

const wordsOf = ({ data, notification }: PushMessage) => ({
  title: data?.title || notification?.title,
  body: data?.body || notification?.body,
});

/** A message that arrives while the app is in use is told by a banner, which opens it. */
export const announcePushMessage =
  (message: PushMessage): Thunk =>
  dispatch => {
    const words = wordsOf(message);
    const isText = destinationOf(message) === 'text';
    if (!isText) dispatch(setPushNotification(message));
    if (!words.title && !words.body) return;
    InAppPushNotification.show({
      ...words,
      onPress: () =>
        isText ? showPushNotificationModal(message) : dispatch(openPushMessage(message)),
    });
  };

/** A message whose notification or banner was pressed leads on, inside the app or by way of the login. */
export const openPushMessage =
  (message: PushMessage): Thunk =>
  (dispatch, getState) => {
    // A press that wakes the app comes before the end of its old session, which would forget the message.
    SessionTimeout.check();
    dispatch(setPushNotification(message));
    // Leading away would end the session before the customer knows whether their money has gone.
    if (quickActionUnderWay.find(getState)) return;
    dispatch(markPushNotificationAsOpened());
    const { notificationId } = message.data ?? {};
    if (notificationId) void dispatch(setNotificationAsOpened(notificationId));

    if (router.has(sceneNames.ACCOUNT_LISTING)) void dispatch(followPushMessage());
    else if (destinationOf(message) !== 'quickSend' || !isInQuickSend()) dispatch(returnToLogin());
  };

/** There a money request opens over whatever the customer was sending. */
const isInQuickSend = () =>
  router.has(sceneNames.QUICK_SEND_AMOUNT) || router.has(sceneNames.QUICK_SEND_RECIPIENTS);

/** What is given up on the way, such as the set-up of a token, may have a session. */
const returnToLogin = (): Thunk => dispatch => {
  if (router.getCurrentRoute() === sceneNames.LOGIN || !router.has(sceneNames.LOGIN)) return;
  router.popTo(sceneNames.LOGIN);
  dispatch(endSession());
};

/** Leads a customer who is logged in to their messages, if one of them was pressed or has arrived. */
export const followPushMessage = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { pushNotification: message } = getState().notifications;
  if (!message || destinationOf(message) === 'quickSend') return;
  const hasLeft = watchScene();
  if (!(await dispatch(checkFeature('pushNotifications'))) || hasLeft()) return;
  if (router.getCurrentRoute() === sceneNames.NOTIFICATIONS) return;

  // What stands over the scenes goes, or the inbox would not be seen. A dialog stays until it is read.
  Menu.Helpers.dismissMenu();
  dispatch(clearWebView());
  router.push(sceneNames.NOTIFICATIONS, { tab: inboxTabs.messages });
};

/** Shows a message that has nothing but its text. */
export function showPushNotificationModal(message: PushMessage) {
  const { title: header, body } = wordsOf(message);
  if (!header && !body) return;
  const { imageUrl } = message.notification ?? {};
  PopupModal.show({ header, body, imageUrl, yesButtonText: 'Okay' });
}
