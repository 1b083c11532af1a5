import { appAuthToken } from '@/shared/session/appToken';
import type { Thunk } from '../../thunk';
import { setPushNotification } from '../notifications/pushNotification';
import { endSession } from '../session/logout';
import { watchSession } from '../watchSession';

/**
 * A login that stopped on the login screen leaves its session behind. Whatever begins on that screen
 * ends it first, since somebody else may hold the phone by now.
 */
export const endLeftSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  if (!(await appAuthToken.getSessionToken()) || isLoggedOut()) return;

  // The message that was opened a moment ago belongs to the login that begins.
  const { pushNotification } = getState().notifications;
  dispatch(endSession());
  if (pushNotification) dispatch(setPushNotification(pushNotification));
};
