import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { logout } from '../../state/actions/auth/logout';
import { goHome, leaveUserVerification } from './actions';
import { SceneToCome as later } from './SceneToCome';
import {
  cancelSecuritySetup,
  cancelSignUp,
  hardTokenRequest,
  skipOnboarding,
  softToken,
  stayForCongratulations,
} from './signUpActions';

export const signUpScenes = {
  [sceneNames.SIGN_UP_CONGRATULATIONS]: {
    screen: later,
    theme: 'dark',
    back: stayForCongratulations,
    // Until the screen itself leads on to the login.
    close: ({ dispatch }) => dispatch(logout()),
  },
  [sceneNames.SIGN_UP_CREATE_PASSWORD]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_CREATE_USERNAME]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_ONBOARDING]: {
    screen: later,
    theme: 'dark',
    left: 'back',
    skip: skipOnboarding,
  },
  [sceneNames.SIGN_UP_OPTIONS]: { screen: later, title: 'SIGN UP', theme: 'dark', left: 'back' },
  [sceneNames.SIGN_UP_PIN_VERIFICATION]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_REGISTER_HARD_TOKEN]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_REQUEST_HARD_TOKEN]: {
    screen: later,
    theme: 'dark',
    left: 'back',
    ...hardTokenRequest,
  },
  [sceneNames.SIGN_UP_REQUIREMENTS]: { screen: later, theme: 'dark', left: 'back' },
  [sceneNames.SIGN_UP_SELECT_TOKEN_TYPE]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_SETUP_SOFT_TOKEN]: {
    screen: later,
    theme: 'dark',
    left: 'back',
    ...softToken,
  },
  [sceneNames.SIGN_UP_USER_VERIFICATION]: {
    screen: later,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    back: leaveUserVerification,
    close: cancelSignUp,
  },
  [sceneNames.TOKEN_MANAGEMENT]: {
    screen: later,
    title: 'TOKEN MANAGEMENT',
    theme: 'dark',
    close: goHome,
  },
  [sceneNames.USER_VERIFICATION]: {
    screen: later,
    title: 'USER VERIFICATION',
    theme: 'dark',
    left: 'back',
    close: ({ router }) => router.popTo(sceneNames.TOKEN_MANAGEMENT),
  },
} satisfies Scenes;
