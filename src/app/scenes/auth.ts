import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { exitApp } from '../../platform/hardwareBack';
import { formEvents } from '../../shared/formEvents';
import { logout } from '../../state/actions/auth/logout';
import { SceneToCome as later } from './SceneToCome';

const leaveApp = () => {
  formEvents.reset('login');
  exitApp();
};

export const authScenes = {
  [sceneNames.LOGIN]: { screen: later, back: leaveApp },
  [sceneNames.TERMS_AND_CONDITIONS]: { screen: later, back: ({ dispatch }) => dispatch(logout()) },
} satisfies Scenes;
