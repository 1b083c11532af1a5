import type { LocalAuthenticationResult } from 'expo-local-authentication';

type Sensor = {
  /** Without one, each question is answered at once. */
  isFingerAway: boolean;
  /** Answers the question that is open. */
  answer?: ((result: LocalAuthenticationResult) => void) | undefined;
};

export const sensor: Sensor = { isFingerAway: false };
