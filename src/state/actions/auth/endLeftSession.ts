import { appAuthToken } from '@/shared/session/appToken';
import type { Thunk } from '../../thunk';
import { endSession } from '../session/logout';
import { watchSession } from '../watchSession';

/**
 * A login that stopped on the login screen leaves its session behind. Whatever begins on that screen
 * ends it first, since somebody else may hold the phone by now.
 */
export const endLeftSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  if (!(await appAuthToken.getSessionToken()) || isLoggedOut()) return;
  dispatch(endSession());
};
