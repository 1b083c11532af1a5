import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { Menu, PopupModal, PopupSnackbar, SessionTimeout } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { getAppFeaturesDetails, getToggledFeatures } from '../global/features';
import { setTraceId } from '../global/startUp';
import { keptCredentials } from './keptCredentials';
import { tokenCodeQuestions } from './tokenCodeQuestions';

/** Ends the session, and leaves nothing of the customer on screen or in the store. */
export const logout = (): Thunk => dispatch => {
  if (router.getCurrentRoute() !== sceneNames.LOGIN) {
    logEvent('CUS_ON_LOGOUT');
    router.reset(sceneNames.LOGIN, { autoLoginWithBiometric: false });
  }

  dispatch({ type: actionTypes.LOGOUT_SUCCESS });
  dispatch(setTraceId());
  void appAuthToken.deleteSessionToken();
  keptCredentials.forget();

  SessionTimeout.stop();
  tokenCodeQuestions.cancel();
  PopupModal.Helpers.dismissModal();
  PopupSnackbar.hide();
  Menu.Helpers.dismissMenu();

  // The store has forgotten these with the rest, and the login asks for them.
  dispatch(getToggledFeatures());
  dispatch(getAppFeaturesDetails());
};
