import { platformOS } from '@/platform/platformOS';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import { Menu, PopupModal } from '@/shared/overlays';
import { setIsMenuVisible } from '@/state/actions/global/global';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import type { Thunk } from '@/state/thunk';
import { logInWithPassword, logInWithSensor, startAutomaticLogin } from './logIn';
import { openSignUp } from './openSignUp';

/** What the login screen does. */
export const loginActions = {
  startAutomaticLogin,
  logInWithPassword,
  logInWithSensor,
  openSignUp,
  activateCard: () => onHyperlinkPress(webLinks.activateCard),
  offerQuickSend: (): Thunk => () => PopupModal.show('QuickSendDisabled'),

  resetPassword: (): Thunk => dispatch => {
    logEvent('Forgot_Password_Tapped');
    dispatch(onHyperlinkPress(webLinks.resetPassword));
  },
  openMenu: (): Thunk => dispatch => {
    Menu.show({ menuType: 'Login' });
    dispatch(setIsMenuVisible(true));
    logEvent('Open_Login_Menu');
    logEvent(`Open_Login_Menu_${platformOS}`);
  },
};

export type LoginActions = typeof loginActions;
