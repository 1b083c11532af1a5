import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { logout } from '@/state/actions/auth/logout';
import { goHome, leaveUserVerification } from './actions';
import { SceneToCome } from './SceneToCome';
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
    screen: () => SceneToCome,
    theme: 'dark',
    back: stayForCongratulations,
    // Until the screen itself leads on to the login.
    close: ({ dispatch }) => dispatch(logout()),
  },
  [sceneNames.SIGN_UP_CREATE_PASSWORD]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_CREATE_USERNAME]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_ONBOARDING]: {
    screen: () => SceneToCome,
    theme: 'dark',
    left: 'back',
    skip: skipOnboarding,
  },
  [sceneNames.SIGN_UP_OPTIONS]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
  },
  [sceneNames.SIGN_UP_PIN_VERIFICATION]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_REGISTER_HARD_TOKEN]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_REQUEST_HARD_TOKEN]: {
    screen: () => SceneToCome,
    theme: 'dark',
    left: 'back',
    ...hardTokenRequest,
  },
  [sceneNames.SIGN_UP_REQUIREMENTS]: { screen: () => SceneToCome, theme: 'dark', left: 'back' },
  [sceneNames.SIGN_UP_SELECT_TOKEN_TYPE]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_SETUP_SOFT_TOKEN]: {
    screen: () => SceneToCome,
    theme: 'dark',
    left: 'back',
    ...softToken,
  },
  [sceneNames.SIGN_UP_USER_VERIFICATION]: {
    screen: () => SceneToCome,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    back: leaveUserVerification,
    close: cancelSignUp,
  },
  [sceneNames.TOKEN_MANAGEMENT]: {
    screen: () => SceneToCome,
    title: 'TOKEN MANAGEMENT',
    theme: 'dark',
    close: goHome,
  },
  [sceneNames.USER_VERIFICATION]: {
    screen: () => SceneToCome,
    title: 'USER VERIFICATION',
    theme: 'dark',
    left: 'back',
    close: ({ router }) => router.popTo(sceneNames.TOKEN_MANAGEMENT),
  },
} satisfies Scenes;
