import { biometrics } from '@/platform/security/biometrics';
import { credentials } from '@/platform/storage/secureStorage';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';
import { createAppStore } from '../../store';
import { disableBiometricLogin, readBiometricLogin, setAutomaticLogin } from './biometricLogin';

beforeEach(async () => {
  jest.spyOn(biometrics, 'support').mockResolvedValue(true);
  await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', true);
  await storeDataToAsyncStorage('username', 'remembered');
  await credentials.replace({ username: 'jane.brown', password: 'Sunshine1' });
});

test.each([true, false])('a choice (%s) holds though the home screen never asked', async choice => {
  createAppStore().dispatch(setAutomaticLogin(choice));

  const nextStart = createAppStore();
  expect(await nextStart.dispatch(readBiometricLogin())).toEqual({ startsByItself: choice });
  expect(nextStart.getState().global.automaticBiometricAuthenticationStatus).toBe(choice);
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
