import { biometrics } from '@/platform/security/biometrics';
import { credentials } from '@/platform/storage/secureStorage';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { createAppStore } from '../../store';
import {
  disableBiometricLogin,
  readBiometricLogin,
  renewSensorPassword,
  restSensor,
  setAutomaticLogin,
} from './biometricLogin';

beforeEach(async () => {
  jest.spyOn(biometrics, 'support').mockResolvedValue(true);
  await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', true);
  await storeDataToAsyncStorage('username', 'remembered');
  await credentials.replace({ username: 'jane.brown', password: 'Sunshine1' });
});

test.each([true, false])('a choice (%s) holds though the home screen never asked', async choice => {
  createAppStore().dispatch(setAutomaticLogin(choice));

  const nextStart = createAppStore();
  expect(await nextStart.dispatch(readBiometricLogin())).toMatchObject({
    startsByItself: choice,
  });
  expect(nextStart.getState().global.automaticBiometricAuthenticationStatus).toBe(choice);
});

test('a password that the bank has refused is not sent again, until the new one is typed', async () => {
  const isOfferedAtNextStart = async () => {
    const { dispatch, getState } = createAppStore();
    await dispatch(readBiometricLogin());
    return getState().global.biometryAuthenticationStatus;
  };
  const { dispatch } = createAppStore();
  await dispatch(restSensor({ username: 'jane.brown', password: 'mistyped' }));
  expect(await isOfferedAtNextStart()).toBe(true);
  await dispatch(restSensor({ username: 'jane.brown', password: 'Sunshine1' }));
  expect(await isOfferedAtNextStart()).toBe(false);
  await dispatch(renewSensorPassword({ username: 'jane.brown', password: 'Moonlight2' }));
  expect(await isOfferedAtNextStart()).toBe(true);
});

test.each([
  ['remembers the name that was kept for the sensor', false, 'jane.brown'],
  ['leaves the remembered name where none was kept', true, 'remembered'],
])('switching off %s', async (_, isLost, username) => {
  if (isLost) await credentials.remove();
  await createAppStore().dispatch(disableBiometricLogin());

  expect(await getDataFromAsyncStorage('username')).toBe(username);
  expect(await getDataFromAsyncStorage('isBiometricAuthenticationEnabled')).toBe(false);
  expect(await credentials.read()).toBeNull();
});
