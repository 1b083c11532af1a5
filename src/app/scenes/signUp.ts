import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { PinVerification } from '@/screens/signUp/identity/PinVerification';
import { SignUpUserVerification } from '@/screens/signUp/identity/SignUpUserVerification';
import { CreatePassword } from '@/screens/signUp/profile/CreatePassword';
import { CreateUsername } from '@/screens/signUp/profile/CreateUsername';
import { RegisterHardToken } from '@/screens/signUp/token/RegisterHardToken';
import { RequestHardToken } from '@/screens/signUp/token/RequestHardToken';
import { SecuritySetupCongratulations } from '@/screens/signUp/token/SecuritySetupCongratulations';
import { SelectTokenType } from '@/screens/signUp/token/SelectTokenType';
import { SetupSoftToken } from '@/screens/signUp/token/SetupSoftToken';
import { TokenManagement } from '@/screens/signUp/tokenChange/TokenManagement';
import { UserVerification } from '@/screens/signUp/tokenChange/UserVerification';
import { Onboarding } from '@/screens/signUp/welcome/Onboarding';
import { SignUpOptions } from '@/screens/signUp/welcome/SignUpOptions';
import { SignUpRequirements } from '@/screens/signUp/welcome/SignUpRequirements';
import { leaveSignUp } from '@/state/actions/signUp/leaveSignUp';
import { goHome } from './actions';
import {
  cancelSecuritySetup,
  cancelSignUp,
  hardTokenRequest,
  leavePassword,
  leaveSecuritySetup,
  leaveTokenChoice,
  skipOnboarding,
  softToken,
  stayForCongratulations,
} from './signUpActions';

export const signUpScenes = {
  [sceneNames.SIGN_UP_CONGRATULATIONS]: {
    screen: () => SecuritySetupCongratulations,
    theme: 'dark',
    back: stayForCongratulations,
  },
  [sceneNames.SIGN_UP_CREATE_PASSWORD]: {
    screen: () => CreatePassword,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    back: leavePassword,
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_CREATE_USERNAME]: {
    screen: () => CreateUsername,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_ONBOARDING]: {
    screen: () => Onboarding,
    theme: 'dark',
    left: 'back',
    skip: skipOnboarding,
  },
  [sceneNames.SIGN_UP_OPTIONS]: {
    screen: () => SignUpOptions,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    back: ({ dispatch }) => dispatch(leaveSignUp()),
  },
  [sceneNames.SIGN_UP_PIN_VERIFICATION]: {
    screen: () => PinVerification,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.SIGN_UP_REGISTER_HARD_TOKEN]: {
    screen: () => RegisterHardToken,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    back: leaveSecuritySetup,
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_REQUEST_HARD_TOKEN]: {
    screen: () => RequestHardToken,
    theme: 'dark',
    left: 'back',
    ...hardTokenRequest,
  },
  [sceneNames.SIGN_UP_REQUIREMENTS]: {
    screen: () => SignUpRequirements,
    theme: 'dark',
    left: 'back',
  },
  [sceneNames.SIGN_UP_SELECT_TOKEN_TYPE]: {
    screen: () => SelectTokenType,
    title: 'SIGN UP',
    theme: 'dark',
    back: leaveTokenChoice,
    close: cancelSecuritySetup,
  },
  [sceneNames.SIGN_UP_SETUP_SOFT_TOKEN]: {
    screen: () => SetupSoftToken,
    theme: 'dark',
    left: 'back',
    ...softToken,
  },
  [sceneNames.SIGN_UP_USER_VERIFICATION]: {
    screen: () => SignUpUserVerification,
    title: 'SIGN UP',
    theme: 'dark',
    left: 'back',
    close: cancelSignUp,
  },
  [sceneNames.TOKEN_MANAGEMENT]: {
    screen: () => TokenManagement,
    title: 'TOKEN MANAGEMENT',
    theme: 'dark',
    close: goHome,
  },
  [sceneNames.USER_VERIFICATION]: {
    screen: () => UserVerification,
    title: 'USER VERIFICATION',
    theme: 'dark',
    left: 'back',
    close: ({ router }) => router.popTo(sceneNames.TOKEN_MANAGEMENT),
  },
} satisfies Scenes;
