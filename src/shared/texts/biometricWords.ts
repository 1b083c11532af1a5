import { platformOS } from '@/platform/platformOS';
import type { BiometryKind } from '@/platform/security/biometrics';

const fingerprint = {
  /** "Enable … Login". */
  title: 'Fingerprint',
  /** The name of its switch in the settings. */
  signIn: 'Fingerprint Sign In',
  /** "Use … to log in". */
  sentence: 'your fingerprint',
  /** "Register … in Settings". */
  registered: 'Fingerprint',
  /** "You haven't registered any …". */
  registeredMany: 'fingerprints',
  /** Its key in `images`. */
  picture: 'fingerprintBlue',
} as const;

const faceID = {
  title: 'Face ID',
  signIn: 'Face ID',
  sentence: 'Face ID',
  registered: 'Your Face',
  registeredMany: 'face',
  picture: 'faceIdBlue',
} as const;

const touchID = {
  ...fingerprint,
  title: 'Touch ID',
  signIn: 'Touch ID',
  sentence: 'Touch ID',
  registered: 'A Finger',
} as const;

/** What the phone's sensor is called. */
export function biometricWords(biometryType: BiometryKind | null) {
  if (platformOS === 'android') return fingerprint;
  return biometryType === 'FaceID' ? faceID : touchID;
}
