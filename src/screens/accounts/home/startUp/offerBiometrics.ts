import { platformOS } from '@/platform/platformOS';
import { BiometricsError, biometrics } from '@/platform/security/biometrics';
import { PopupModal } from '@/shared/overlays';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { isSensorAnothers, readBiometricSwitch } from '@/state/actions/auth/biometricLogin';
import { readPasswordPrompt } from '@/state/actions/auth/passwordPrompt';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { watchSession } from '@/state/actions/watchSession';
import type { Thunk } from '@/state/thunk';
import { type BiometricFacts, biometricOffer } from './biometricOffer';
import { offerPasswordPrompt } from './passwordPromptOffer';

const answeredAutomaticKey = 'isAutomaticBiometricAuthenticationFeatureUsed';

/** Asks at most one question about logging in with a fingerprint or face, and waits for its answer. */
export const offerBiometrics = (): Thunk<Promise<void>> => async (_, getState) => {
  const isLoggedOut = watchSession(getState);
  const wasAutomatic = getState().global.isAutomaticBiometricAuthenticationUsed;
  const [sensor, isBiometricLoginOn, isAnothers, hasAnsweredAutomatic, prompt] = await Promise.all([
    askSensor(),
    readBiometricSwitch(),
    isSensorAnothers(),
    getDataFromAsyncStorage(answeredAutomaticKey),
    readPasswordPrompt(),
  ]);
  // How the sensor logs its own customer in isn't for this one to say.
  if (isLoggedOut() || (isBiometricLoginOn === true && isAnothers)) return;

  const offer = biometricOffer({
    sensor,
    isBiometricLoginOn,
    hasCredentials: keptCredentials.areKept(),
    wasAutomatic,
    hasAnsweredAutomatic,
    isPasswordPromptOn: prompt.isEnabled,
    biometricLogins: prompt.interval,
  });
  if (offer === 'biometricLogin') {
    await PopupModal.ask('EnableBiometricAuthentication');
    return;
  }
  // Only that offer has a use for the password.
  keptCredentials.forget();
  if (offer === 'automaticLogin') {
    void storeDataToAsyncStorage(answeredAutomaticKey, true);
    await PopupModal.ask('DisableAutomaticBiometricLogin');
  } else if (offer === 'passwordPrompt') {
    await offerPasswordPrompt();
  }
};

async function askSensor(): Promise<BiometricFacts['sensor']> {
  try {
    await biometrics.support();
    return 'ready';
  } catch (error) {
    const isNotEnrolled = error instanceof BiometricsError && error.code === 'NOT_ENROLLED';
    return isNotEnrolled && platformOS === 'android' ? 'notEnrolled' : 'none';
  }
}
