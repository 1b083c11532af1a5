/*
 * Runs `forgetLeftovers` with the phone's settings in three states: in place, wiped, and failing
 * to load. Each test begins with a stored password, a Quick Send owner and one obsolete list, and
 * then looks at what survives.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { savings } from '@tests/samples';
import { credentials } from '@/platform/storage/secureStorage';
import { readQuickSendUsername, storeQuickSend } from '@/shared/storage/quickSendStore';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { forgetLeftovers } from './forgetLeftovers';

const jane = { username: 'jane', password: 'secret' };
const otherBanks = 'frequentTransferOtherBankBeneficiaries';

async function start() {
  await forgetLeftovers();
  return { password: await credentials.read(), owner: await readQuickSendUsername() };
}

beforeEach(async () => {
  await AsyncStorage.clear();
  await credentials.replace(jane);
  await storeQuickSend(jane.username, savings, []);
  // Without this switch the stored password would count as a leftover and be removed.
  await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', true);
  await storeDataToAsyncStorage(otherBanks, [{ accountNumber: '1' }]);
});

test("a start leaves alone what is in use, and removes a list that isn't", async () => {
  expect(await start()).toEqual({ password: jane, owner: jane.username });
  expect(await AsyncStorage.getItem(otherBanks)).toBeNull();
});

test('secrets that have outlived their app are removed', async () => {
  // Wipes the settings but not the credentials, as when an iPhone app is deleted and installed
  // again.
  await AsyncStorage.clear();
  expect(await start()).toEqual({ password: null, owner: undefined });
});

test('settings that cannot be read remove nothing', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  expect(await start()).toMatchObject({ password: jane });
});
