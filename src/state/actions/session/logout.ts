import { deleteCachedDocuments } from '@/platform/documents/cachedDocuments';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { isReading, Menu, PopupModal, PopupSnackbar, SessionTimeout } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { unseenOutcome } from '@/shared/texts/unseenOutcome';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { tokenCodeQuestions } from '../challenge/tokenCodeQuestions';
import { getAppFeaturesDetails, getToggledFeatures } from '../configuration/features';
import { setTraceId } from '../global/startUp';
import { keptCredentials } from './keptCredentials';

/** Ends the session and tells the customer so. */
export const logout = (): Thunk => dispatch => dispatch(leave({ isSilent: false }));

/**
 * The same without a word, for those who never felt logged in: after Quick Send, after the set-up of
 * a token, after a login that stopped half way.
 */
export const endSession = (): Thunk => dispatch => dispatch(leave({ isSilent: true }));

/** Whoever had yet to read of their money is told to look after it. */
export function closeDialogs() {
  const isOutcomeUnread = isReading.read();
  PopupModal.Helpers.dismissModal();
  if (isOutcomeUnread) PopupModal.show(unseenOutcome);
}

/** Leads back to the login, and leaves nothing of the customer on screen or in the store. */
const leave =
  (manner: { readonly isSilent: boolean }): Thunk =>
  dispatch => {
    if (router.getCurrentRoute() !== sceneNames.LOGIN) {
      logEvent('CUS_ON_LOGOUT');
      router.reset(sceneNames.LOGIN, { autoLoginWithBiometric: false });
    }

    dispatch({ type: actionTypes.LOGOUT_SUCCESS, payload: manner });
    dispatch(setTraceId());
    void appAuthToken.deleteSessionToken();
    keptCredentials.forget();
    void deleteCachedDocuments();

    tokenCodeQuestions.cancel();
    closeDialogs();
    PopupSnackbar.hide();
    Menu.Helpers.dismissMenu();
    // Whoever waits for the bank may now have something to tell.
    SessionTimeout.stop();

    // The store has forgotten these with the rest, and the login asks for them.
    dispatch(getToggledFeatures());
    dispatch(getAppFeaturesDetails());
  };
