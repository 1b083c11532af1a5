/*
 * Runs the stored-value functions and the session token against AsyncStorage, emptied before each
 * test, while a spy records the names of logged events. The event lists are compared whole, so a
 * call left over from an earlier test would fail them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { analyticsService } from '@/platform/services/analyticsService';
import { appAuthToken, getValueFromToken } from '../session/appToken';
import { toBase64 } from '../texts/base64';
import {
  deleteDataFromAsyncStorage,
  getDataFromAsyncStorage,
  storeDataToAsyncStorage,
} from './storage';

const logEvent = jest.spyOn(analyticsService, 'logEvent');
const events = () => logEvent.mock.calls.map(([name]) => name);

beforeEach(async () => {
  await AsyncStorage.clear();
});

test('values come back as they were, in the order issued', async () => {
  // Neither writes nor reads are awaited until the end, so each read must see the call issued just
  // before it: true, then false, then null after the delete.
  storeDataToAsyncStorage('quickSendEnabled', true);
  const first = getDataFromAsyncStorage('quickSendEnabled');
  storeDataToAsyncStorage('quickSendEnabled', false);
  const second = getDataFromAsyncStorage('quickSendEnabled');
  deleteDataFromAsyncStorage('quickSendEnabled');
  const third = getDataFromAsyncStorage('quickSendEnabled');

  expect(await Promise.all([first, second, third])).toEqual([true, false, null]);
  expect(events()).toEqual([]);
});

test('damaged data reads as nothing and is reported', async () => {
  // Written past the storage module, since this is no valid JSON. It must give undefined, as null
  // would mean that nothing is stored.
  await AsyncStorage.setItem('cookie', '{');
  expect(await getDataFromAsyncStorage('cookie')).toBeUndefined();
  expect(events()).toEqual(['Error_Getting_Async_Storage_Value_cookie']);
});

test('a failed write is reported without the username in its key, and nobody hears it is done', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  const onDone = jest.fn();
  await storeDataToAsyncStorage('termsAgreement:janebrown', { agreed: true }, onDone);
  expect(onDone).not.toHaveBeenCalled();
  // The name stops at 40 characters: 34 up to the key, then six of "termsAgreement".
  expect(events()).toEqual(['Error_Setting_Async_Storage_Value_termsA']);
});

test('the session token is kept with its own fields only, until it is deleted', async () => {
  const sessionToken = `head.${toBase64('{"crmId":42}')}.signature`;
  const record = { sessionToken, expiry: '567', lifetime: 300 };
  // Object.assign's result escapes the excess property check that an object literal gets, so the
  // password reaches the code that must drop it.
  appAuthToken.storeSessionToken(Object.assign({ password: 'secret' }, record));

  expect(await appAuthToken.getSessionToken()).toEqual(record);
  expect(await getValueFromToken('crmId')).toBe('42');
  expect(await getValueFromToken('role')).toBe('');

  await appAuthToken.deleteSessionToken();
  expect(await appAuthToken.getSessionToken()).toBeNull();
  await expect(getValueFromToken('crmId')).rejects.toThrow('Failed to fetch token value');
});
