import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { appAuthToken } from '@/shared/session/appToken';
import type { Thunk } from '../../thunk';
import { endSession } from '../session/logout';
import { watchSession } from '../watchSession';

/**
 * Ends the session of a customer who is on the login screen all the same: their login has stopped there,
 * or they are back. Somebody else may hold the phone next. What tells them of a failure stays.
 */
export const endLeftSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const hasSession = (await appAuthToken.getSessionToken()) !== null;
  const isOnLogin = router.getCurrentRoute() === sceneNames.LOGIN;
  if (hasSession && isOnLogin && !isLoggedOut()) dispatch(endSession());
};
