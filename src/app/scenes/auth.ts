import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { exitApp } from '../../platform/hardwareBack';
import { Login } from '../../screens/auth/login/Login';
import { formEvents } from '../../shared/formEvents';
import { logout } from '../../state/actions/auth/logout';
import { screen } from './screen';

const leaveApp = () => {
  formEvents.reset('login');
  exitApp();
};

export const authScenes = {
  [sceneNames.LOGIN]: { screen: Login, back: leaveApp },
  [sceneNames.TERMS_AND_CONDITIONS]: {
    screen: screen(
      () => import('../../screens/auth/terms/TermsAndConditions'),
      'TermsAndConditions',
    ),
    back: ({ dispatch }) => dispatch(logout()),
  },
} satisfies Scenes;
