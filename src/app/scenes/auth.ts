import type { Scenes } from '@/navigation/SceneStack';
import { exitApp } from '@/platform/device/hardwareBack';
import { sceneNames } from '@/routing/sceneNames';
import { Login } from '@/screens/auth/login/Login';
import { TermsAndConditions } from '@/screens/auth/terms/TermsAndConditions';
import { formEvents } from '@/shared/events/formEvents';
import { logout } from '@/state/actions/session/logout';

const leaveApp = () => {
  formEvents.reset('login');
  exitApp();
};

export const authScenes = {
  [sceneNames.LOGIN]: { screen: () => Login, back: leaveApp, keyboardMode: 'pan' },
  [sceneNames.TERMS_AND_CONDITIONS]: {
    screen: () => TermsAndConditions,
    back: ({ dispatch }) => dispatch(logout()),
  },
} satisfies Scenes;
