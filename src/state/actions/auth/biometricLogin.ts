import { BiometricsError, type BiometryKind, biometrics } from '@/platform/security/biometrics';
import type { Credentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { readSessionClaims } from '@/shared/session/appToken';
import { isSameUsername } from '@/shared/session/isSameUsername';
import {
  deleteDataFromAsyncStorage,
  getDataFromAsyncStorage,
  storeDataToAsyncStorage,
} from '@/shared/storage/storage';
import type { Thunk } from '../../thunk';
import {
  setAutomaticBiometricAuthenticationStatus,
  setBiometryAuthenticationStatus,
  setBiometryType,
} from '../global/global';
import { rememberUsername, saveUsername } from './username';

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

const switchKey = 'isBiometricAuthenticationEnabled';

/** Null until a customer has chosen. It outlives a refusal, after which the store says "not ready". */
export const readBiometricSwitch = () => getDataFromAsyncStorage(switchKey);

/** Whether the sensor stands for another customer than the one who is logged in, or else the one named. */
export async function isSensorAnothers(named = ''): Promise<boolean> {
  const [kept, claims] = await Promise.all([credentials.read(), readSessionClaims()]);
  const username = String(claims?.username ?? '') || named;
  return Boolean(kept && username) && !isSameUsername(username, kept?.username ?? '');
}

/** Learns whether the phone's sensor can log its customer in, and whether that starts by itself. */
export const readBiometricLogin =
  (): Thunk<Promise<{ readonly startsByItself: boolean; readonly owner: string | undefined }>> =>
  async dispatch => {
    const [sensor, isEnabled, isAutomatic, wasAsked, stored] = await Promise.all([
      findSensor(),
      readBiometricSwitch(),
      getDataFromAsyncStorage('isAutomaticBiometricAuthenticationEnabled'),
      getDataFromAsyncStorage('isAutomaticBiometricAuthenticationFeatureUsed'),
      credentials.read(),
    ]);
    const isReady = isEnabled === true && Boolean(stored) && !stored?.isRefused;
    const choice = typeof isAutomatic === 'boolean' ? isAutomatic : null;
    dispatch(setAutomaticBiometricAuthenticationStatus(choice));
    dispatch(setBiometryType(sensor.kind));
    dispatch(setBiometryAuthenticationStatus(isReady));

    // Without a choice it starts once, and the home screen asks whether it shall go on like this.
    const isWanted = choice ?? wasAsked === null;
    return {
      startsByItself: sensor.isUsable && isReady && isWanted,
      owner: stored?.username,
    };
  };

export const setBiometricLogin =
  (isEnabled: boolean): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(setBiometryAuthenticationStatus(isEnabled));
    return storeDataToAsyncStorage(switchKey, isEnabled);
  };

/** Where no password is kept any more, the home screen asks whoever has just logged in. */
export const forgetBiometricLogin = (): Thunk<Promise<void>> => dispatch => {
  dispatch(setBiometryAuthenticationStatus(false));
  return deleteDataFromAsyncStorage(switchKey);
};

/** The bank has accepted a typed password: its customer's sensor stands for this one from now on. */
export const renewSensorPassword =
  (typed: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    const [kept, isSwitchedOn] = await Promise.all([credentials.read(), readBiometricSwitch()]);
    if (isSwitchedOn !== true || !kept || !isSameUsername(kept.username, typed.username)) return;
    if (await credentials.replace(typed)) dispatch(setBiometryAuthenticationStatus(true));
  };

/** The sensor would send a refused password until the lock-out, so it rests until the new one is typed. */
export const restSensor =
  (refused: Credentials): Thunk<Promise<void>> =>
  async dispatch => {
    const kept = await credentials.read();
    if (kept?.username !== refused.username || kept.password !== refused.password) return;
    dispatch(setBiometryAuthenticationStatus(false));
    await credentials.replace({ ...kept, isRefused: true });
  };

export const setAutomaticLogin =
  (isEnabled: boolean): Thunk =>
  dispatch => {
    dispatch(setAutomaticBiometricAuthenticationStatus(isEnabled));
    void storeDataToAsyncStorage('isAutomaticBiometricAuthenticationEnabled', isEnabled);
  };

/** Forgets the password that the sensor stood for; the login screen remembers its username instead. */
export const disableBiometricLogin = (): Thunk<Promise<void>> => async dispatch => {
  const stored = await credentials.read();
  if (stored) {
    dispatch(rememberUsername(true));
    dispatch(saveUsername(stored.username));
  }
  await credentials.remove();
  await dispatch(setBiometricLogin(false));
};
