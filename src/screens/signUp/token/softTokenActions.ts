import { clipboard } from '@/platform/otherApps/clipboard';
import { opening } from '@/platform/otherApps/opening';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { openApp } from '@/shared/links/otherApps';
import { webLinks } from '@/shared/links/webLinks';
import { checkIfTokenAssigned } from '@/state/actions/auth/checkToken';
import { assignSoftToken } from '@/state/actions/signUp/securitySetup';
import { showWebLink } from '@/state/actions/webView/webView';
import type { Thunk } from '@/state/thunk';

export async function downloadAuthenticator() {
  logEvent('Sign_Up_Download_Soft_Token_App_Button');
  await openApp('rsa');
}

/**
 * Has the bank assign a token and hands it to the authenticator app, unless one is linked already.
 * True when there is a link that no app would open.
 */
export const linkToken = (): Thunk<Promise<boolean>> => async dispatch => {
  logEvent('Sign_Up_Link_Soft_Token_Button_Pressed');
  const check = await dispatch(checkIfTokenAssigned());
  if (!check.ok || check.data.isLinkedToRSAApp) return false;

  // No loader covers the screen, so the customer may leave it meanwhile.
  const hasLeft = watchScene();
  const assignment = await dispatch(assignSoftToken());
  if (!assignment.ok || hasLeft()) return false;

  const isOpened = await opening.address(assignment.data.distributionDetails.activationUrl);
  if (isOpened) logEvent('Sign_Up_Soft_Token_Linked_Successfully');
  return !isOpened;
};

/** Asks how the linking went. True when the authenticator was given a link and didn't take it. */
export const checkIfLinkFailed = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const hadLink = getState().securitySetup.softTokenLink !== null;
  const check = await dispatch(checkIfTokenAssigned());
  return hadLink && check.ok && !check.data.isLinkedToRSAApp;
};

/** For pasting into the authenticator by hand. */
export const copyLink = (): Thunk<Promise<void>> => async (_, getState) => {
  const { softTokenLink } = getState().securitySetup;
  if (!softTokenLink) return;
  await clipboard.setText(softTokenLink.distributionDetails.activationUrl);
  await openApp('rsa');
  logEvent('Sign_Up_Soft_Token_Manual_Link_Button');
};

export const watchLinkingVideo = (): Thunk => dispatch => {
  dispatch(showWebLink(webLinks.rsaSoftTokenVideoLink));
  logEvent('Sign_Up_Watch_Soft_Token_Setup_Video');
};
