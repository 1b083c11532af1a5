import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { type PlatformOS, platformOS } from '../platformOS';
import { BiometricsError } from './BiometricsError';

export { BiometricsError };

/** True is the fingerprint reader of an Android phone. */
export type BiometryKind = 'FaceID' | 'TouchID' | true;

/** Both reject with a `BiometricsError` whose code says why. */
export interface Biometrics {
  support(): Promise<BiometryKind>;
  /** Asks whoever holds the phone to log in as this customer. */
  prompt(reason: string, username: string): Promise<void>;
}

interface Sensor {
  os: PlatformOS;
  isAvailable: boolean;
  isEnrolled: boolean;
  recognisesFaces: boolean;
}

export function kindOf({ os, isAvailable, isEnrolled, recognisesFaces }: Sensor): BiometryKind {
  if (!isAvailable) throw new BiometricsError('NOT_AVAILABLE');
  if (!isEnrolled) throw new BiometricsError('NOT_ENROLLED');
  if (os === 'android') return true;
  return recognisesFaces ? 'FaceID' : 'TouchID';
}

const codes: Record<string, string> = {
  not_available: 'NOT_AVAILABLE',
  not_enrolled: 'NOT_ENROLLED',
  passcode_not_set: 'NOT_ENROLLED',
};

export const codeOf = (error: string) => codes[error] ?? 'CANCELLED';

async function support() {
  const [isAvailable, isEnrolled, types] = await Promise.all([
    hasHardwareAsync(),
    isEnrolledAsync(),
    supportedAuthenticationTypesAsync(),
  ]);
  const recognisesFaces = types.includes(AuthenticationType.FACIAL_RECOGNITION);
  return kindOf({ os: platformOS, isAvailable, isEnrolled, recognisesFaces });
}

export const biometrics: Biometrics = {
  support,

  async prompt(reason, username) {
    // A question that was open as Android drew the app anew may never be answered, and keeps out the next.
    if (platformOS === 'android') await cancelAuthenticate();
    // The passcode helps a finger that isn't recognised; alone, without a sensor in use, it opens nothing.
    await support();
    const answer = await authenticateAsync({
      // Android cuts this text to one line, and has another place for the name.
      promptMessage: platformOS === 'ios' ? `${reason} as ${username}` : reason,
      promptDescription: username,
      fallbackLabel: '',
    });
    if (!answer.success) throw new BiometricsError(codeOf(answer.error));
  },
};
