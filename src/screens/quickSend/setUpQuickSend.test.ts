import AsyncStorage from '@react-native-async-storage/async-storage';
import { sessionToken } from '@tests/bank/sessionToken';
import { openScenes } from '@tests/openScenes';
import { BiometricsError, biometrics } from '@/platform/security/biometrics';
import type { Credentials, KeptCredentials } from '@/platform/storage/credentialStore';
import { credentials } from '@/platform/storage/secureStorage';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { readQuickSendUsername } from '@/shared/storage/quickSendStore';
import { readBiometricLogin, setBiometricLogin } from '@/state/actions/auth/biometricLogin';
import { actionTypes } from '@/state/actionTypes';
import { createAppStore } from '@/state/store';
import { setUpQuickSend } from './setUpQuickSend';
import { findSensorCredentials } from './verification/sensor';

const jane = { username: 'jane', password: 'right' };
const janeBefore = { username: 'jane', password: 'old' };
const paul = { username: 'paul', password: 'right' };
const refused = { ...paul, isRefused: true };
const account = { accountNumber: '100', accountType: 'SAVINGS' };

const openSession = (username: string) =>
  appAuthToken.storeSessionToken({ sessionToken: sessionToken({ username, crmId: username }) });

const mockBank = {
  login: jest.fn(async ({ username, password }: Credentials) => {
    if (password === 'right') return openSession(username);
    throw { status: 401, detail: 'Username or password incorrect', attempts: 1 };
  }),
  checkForUpdates: async () => ({ latestVersion: '0.0.1' }),
  getAccountAliases: async () => [],
  getFinacleAccounts: async () => [account],
  getBeneficiaryDetails: async () => [],
};
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

type Phone = {
  kept?: KeptCredentials;
  typed: Credentials;
  remembered?: string;
  isLoggedIn?: boolean;
  cancels?: boolean;
};

async function setUp({ kept, typed, remembered = '', isLoggedIn, cancels }: Phone) {
  const scenes = isLoggedIn
    ? openScenes(sceneNames.ACCOUNT_LISTING, sceneNames.SETTINGS)
    : openScenes(sceneNames.LOGIN);
  const { dispatch, getState } = createAppStore();
  dispatch({ type: actionTypes.GET_USERNAME_SUCCESS, payload: remembered });
  if (isLoggedIn) {
    await openSession('jane');
    dispatch({ type: actionTypes.SET_CRM_ID, payload: 'jane' });
  }
  if (kept) {
    await credentials.replace(kept);
    await dispatch(setBiometricLogin(true));
    await dispatch(readBiometricLogin());
  }

  jest.spyOn(PopupModal, 'ask').mockResolvedValue('yes');
  jest.spyOn(PopupModal, 'askForFields').mockImplementation(async dialog => {
    const isAccountAsked = typeof dialog === 'object' && dialog.header === 'Quick Send Account';
    if (!isAccountAsked) return { button: 'yes', fields: typed };
    return cancels ? { button: 'no' } : { button: 'yes', fields: account };
  });
  return { outcome: await dispatch(setUpQuickSend()), scenes: scenes.names(), getState };
}

beforeEach(async () => {
  await Promise.all([
    AsyncStorage.clear(),
    credentials.remove(),
    appAuthToken.deleteSessionToken(),
  ]);
  jest.spyOn(biometrics, 'support').mockResolvedValue(true);
  jest.spyOn(biometrics, 'prompt').mockResolvedValue();
});

// biome-ignore format: a table
test.each([
  ['stands for the password', { kept: jane, typed: paul }, [jane], jane],
  ['is asked once for a password that has changed', { kept: janeBefore, typed: jane }, [janeBefore, jane], jane],
  ['is left out under another name', { kept: jane, typed: paul, remembered: 'paul' }, [paul], jane],
  ['has nothing to stand for', { typed: jane }, [jane], jane],
  ["stays another customer's", { kept: paul, typed: jane, isLoggedIn: true }, [jane], paul],
  ["stays another customer's while it rests", { kept: refused, typed: jane, isLoggedIn: true }, [jane], refused],
])('the sensor %s', async (_, phone, sent, keptAfter) => {
  const { outcome, getState } = await setUp(phone);
  expect(outcome).toBe('enabled');
  const isPromised = JSON.stringify(jest.mocked(PopupModal.ask).mock.calls).includes('Fingerprint');
  const isInUse = await findSensorCredentials(getState(), await readQuickSendUsername());
  expect(isPromised).toBe(isInUse !== undefined);
  expect(mockBank.login.mock.calls.map(([used]) => used)).toEqual(sent);
  expect(await credentials.read()).toEqual(keptAfter);
});

test("another customer's sensor doesn't confirm a Quick Send", async () => {
  const { getState } = await setUp({ kept: paul, typed: jane, isLoggedIn: true });
  await appAuthToken.deleteSessionToken();
  expect(await findSensorCredentials(getState(), await readQuickSendUsername())).toBeUndefined();
});

test('a finger that is not recognised sends no password and switches nothing on', async () => {
  jest.spyOn(biometrics, 'prompt').mockRejectedValue(new BiometricsError('CANCELLED'));

  expect((await setUp({ kept: jane, typed: jane })).outcome).toBe('stopped');
  expect(mockBank.login).not.toHaveBeenCalled();
});

test('"Cancel" in the last dialog leaves neither session nor anything but the answer', async () => {
  expect((await setUp({ typed: jane, cancels: true })).outcome).toBe('cancelled');
  expect(await AsyncStorage.getAllKeys()).toEqual([expect.stringContaining('quickSendDismissed')]);
  expect(await credentials.read()).toBeNull();
  expect(await appAuthToken.getSessionToken()).toBeNull();
});

test("another customer's password ends the session that it would take over", async () => {
  expect(await setUp({ typed: paul, isLoggedIn: true })).toMatchObject({
    outcome: 'stopped',
    scenes: [sceneNames.LOGIN],
  });
  expect(await appAuthToken.getSessionToken()).toBeNull();
});
