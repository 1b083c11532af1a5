/*
 * Sends the credentials to the bank and, once they are accepted, takes the session and customer
 * ids from the claims of the new session into the store. What follows depends on whether the
 * account listing is open: a session opened from outside is handed to holdQuickSendSession, while
 * one for another customer than the one logged in leads to a logout. Refused credentials go
 * through the common handling of login failures.
 */
import type { Credentials } from '@/platform/storage/credentialStore';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { readSessionClaims } from '@/shared/session/appToken';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { handleLoginFailure } from '../auth/handleLoginFailure';
import { clearServerError } from '../global/global';
import { askBank, cancelled, type Outcome } from '../request';
import { logout } from '../session/logout';
import { holdQuickSendSession } from './holdQuickSendSession';

/** Checks a username and password before Quick Send, without logging the customer in. */
export const quickSendLogin =
  (credentials: Credentials, { loader = false } = {}): Thunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    dispatch(clearServerError());
    dispatch({ type: actionTypes.QUICK_SEND_LOGIN_REQUEST });
    const outcome = await dispatch(
      askBank(api => api.login(credentials, true), { loader, sensitive: true }),
    );
    if (!outcome.ok) {
      dispatch(handleLoginFailure(outcome, credentials));
      logEvent('Quick_Send_Login_Failure');
      return outcome;
    }

    // The login's own data goes unread, so the claims must be read after it has succeeded.
    const claims = await readSessionClaims();
    if (!claims) return cancelled;
    const crmId = String(claims.crmId ?? '');
    // An open account listing is what counts as logged in. With 42 in the store and 43 in the
    // claims, the customer is logged out and the caller gets cancelled, although the bank accepted
    // the password.
    const isLoggedIn = router.has(sceneNames.ACCOUNT_LISTING);
    // The new token has replaced the old one: it must not serve another customer's screens.
    if (isLoggedIn && crmId !== getState().auth.crmId) {
      dispatch(logout());
      return cancelled;
    }

    dispatch({ type: actionTypes.SET_SESSION_ID, payload: String(claims.sessionId ?? '') });
    dispatch({ type: actionTypes.SET_CRM_ID, payload: crmId });
    // Holding a session ends it on the login screen, so this is left out for a customer who was
    // logged in already.
    if (!isLoggedIn) dispatch(holdQuickSendSession(Number(claims.lifetime)));
    logEvent('Quick_Send_Login_Success');
    return outcome;
  };
