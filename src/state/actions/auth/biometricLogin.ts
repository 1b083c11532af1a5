import { BiometricsError, type BiometryKind, biometrics } from '@/platform/security/biometrics';
import { credentials } from '@/platform/storage/secureStorage';
import { getDataFromAsyncStorage } from '@/shared/storage/storage';
import type { Thunk } from '../../thunk';
import { setBiometryAuthenticationStatus, setBiometryType } from '../global/global';

type Sensor = { readonly kind: BiometryKind | null; readonly isUsable: boolean };

async function findSensor(): Promise<Sensor> {
  try {
    return { kind: await biometrics.support(), isUsable: true };
  } catch (error) {
    // The button is still offered: pressing it leads to the phone's settings.
    const isNotEnrolled = error instanceof BiometricsError && error.code === 'NOT_ENROLLED';
    return { kind: isNotEnrolled ? true : null, isUsable: false };
  }
}

/** Learns whether the phone's sensor can log its customer in, and whether that starts by itself. */
export const readBiometricLogin =
  (): Thunk<Promise<{ readonly startsByItself: boolean }>> => async dispatch => {
    const [sensor, isEnabled, isAutomatic, wasAsked, stored] = await Promise.all([
      findSensor(),
      getDataFromAsyncStorage('isBiometricAuthenticationEnabled'),
      getDataFromAsyncStorage('isAutomaticBiometricAuthenticationEnabled'),
      getDataFromAsyncStorage('isAutomaticBiometricAuthenticationFeatureUsed'),
      credentials.read(),
    ]);
    const isReady = isEnabled === true && Boolean(stored?.password);
    dispatch(setBiometryType(sensor.kind));
    dispatch(setBiometryAuthenticationStatus(isReady));

    // The home screen asks once whether it shall go on like this.
    const isWanted = wasAsked === null || isAutomatic === true;
    return { startsByItself: sensor.isUsable && isReady && isWanted };
  };
