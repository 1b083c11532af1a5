import Check from 'lucide-react-native/icons/check';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Zap from 'lucide-react-native/icons/zap';
import { zavLogoWhite } from './drawings/logos';
import { splashScreenPortrait } from './drawings/splash';
import { icon } from './icon';
import { ink } from './ink';

/** The registry's pictures that the login shows: it is drawn before all the others are loaded. */
export const loginImages = {
  faceIdDark: icon(ScanFace),
  fingerprint: icon(Fingerprint),
  // The eye says what the password is now, not what a press does.
  passwordHidden: icon(Eye),
  passwordShown: icon(EyeOff),
  quickSendYellow: icon(Zap, ink.yellow),
  splashScreenPortrait,
  tickLight: icon(Check, ink.white, 3.5),
  zavLogoWhite,
};
