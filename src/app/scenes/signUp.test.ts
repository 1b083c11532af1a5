import { openScenes } from '@tests/openScenes';
import type { AppTools } from '@/components/appTools';
import { findDialog } from '@/navigation/dialogs/findDialog';
import { leaveScene } from '@/navigation/leaveScene';
import { router } from '@/routing/router';
import { type SceneKey, sceneNames } from '@/routing/sceneNames';
import { appAuthToken } from '@/shared/session/appToken';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { scenes } from './scenes';

jest.mock('@/state/actions/openApi', () => ({ openApi: () => new Promise(() => undefined) }));

type Way = (tools: AppTools, scene: SceneKey) => void;

const back: Way = (tools, scene) => leaveScene(scenes[sceneNames[scene]], tools);
const yes =
  (dialog: string): Way =>
  tools =>
    findDialog(dialog)?.yesButtonAction?.(tools);
const dismiss: Way = tools => findDialog('ProfileAlreadyExist')?.noButtonAction?.(tools);

test.each<[SceneKey, Way]>([
  ['SIGN_UP_OPTIONS', back],
  ['SIGN_UP_REGISTER_HARD_TOKEN', back],
  ['SIGN_UP_USER_VERIFICATION', dismiss],
  ['SIGN_UP_CREATE_PASSWORD', yes('CancelSecuritySetupModal')],
  ['SIGN_UP_CREATE_PASSWORD', yes('CancelSignUpModal')],
  ['SIGN_UP_SETUP_SOFT_TOKEN', yes('CancelSecuritySetupModal')],
])('the way from %s to the login leaves nothing for the next customer', async (scene, leave) => {
  const { names } = openScenes(sceneNames.LOGIN, sceneNames[scene]);
  const { dispatch, getState } = createAppStore();
  appAuthToken.storeSessionToken({
    sessionToken: 'token',
    expiry: Date.now() + 60_000,
    lifetime: 60_000,
  });
  dispatch({ type: actionTypes.RequestHardToken.SUCCESS });

  leave({ dispatch, getState, router }, scene);
  await new Promise(resolve => setTimeout(resolve));

  expect(names()).toEqual([sceneNames.LOGIN]);
  expect(await appAuthToken.getSessionToken()).toBeFalsy();
  expect(getState().securitySetup.tokenRequest).toBeNull();
  expect(getState().auth.error).toBeNull();
});
