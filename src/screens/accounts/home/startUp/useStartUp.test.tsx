import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { sessionToken } from '@tests/bank/sessionToken';
import { openScenes } from '@tests/openScenes';
import { featuresOn } from '@tests/samples';
import { Provider } from 'react-redux';
import { developmentSettings } from '@/platform/developmentSettings';
import { pushMessages } from '@/platform/services/pushMessages';
import { credentials } from '@/platform/storage/secureStorage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal, popupModalEvents } from '@/shared/overlays';
import { appAuthToken } from '@/shared/session/appToken';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { automaticBiometricAuthenticationFeatureUsed } from '@/state/actions/global/global';
import { setTraceId } from '@/state/actions/global/startUp';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { logout } from '@/state/actions/session/logout';
import { actionTypes } from '@/state/actionTypes';
import { type AppStore, createAppStore } from '@/state/store';
import { useStartUp } from './useStartUp';

const mockBank = {
  getUserProfile: jest.fn(),
  getNextBusinessDate: jest.fn(),
  getPushNotificationRegistrationStatus: jest.fn(),
  getPushNotificationSubscriptionStatus: jest.fn(),
  savePushNotificationSubscriber: jest.fn(),
  registerDevice: jest.fn(),
  getRegisteredDevices: async () => [],
};
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

const anothers = { isDeviceRegistered: true, isDeviceRegisteredToCrmId: false };
const own = { isDeviceRegistered: true, isDeviceRegisteredToCrmId: true };
const nobodys = { isDeviceRegistered: false, isDeviceRegisteredToCrmId: false };

let store: AppStore;
/** The dialogs' names, or the headers of those without one. */
let shown: unknown[];
popupModalEvents.listen(event => {
  if (event.kind !== 'show') return;
  shown.push(typeof event.entry === 'string' ? event.entry : event.entry.header);
});

beforeEach(async () => {
  await AsyncStorage.clear();
  keptCredentials.forget();
  developmentSettings().sensor = 'ACCEPTED';
  mockBank.getUserProfile.mockResolvedValue({ firstName: 'Ann' });
  mockBank.getPushNotificationRegistrationStatus.mockResolvedValue(anothers);
  mockBank.getPushNotificationSubscriptionStatus.mockResolvedValue({ active: true });
  developmentSettings().pushToken = 'this phone';
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(true);
  shown = [];
  store = createAppStore();
  store.dispatch(setTraceId());
});

async function openHome() {
  renderHook(useStartUp, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await settle();
}

async function settle() {
  // Long enough for each answer to bring the next question, however busy the machine is.
  for (let turn = 0; turn < 20; turn += 1) {
    await act(() => new Promise(resolve => setTimeout(resolve, 1)));
  }
}

test.each([
  ['while the password is kept', true, ['EnableBiometricAuthentication']],
  ['no more once it is gone', false, []],
])('the sensor is offered %s', async (_, isKept, dialogs) => {
  if (isKept) keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(shown).toEqual(dialogs);
});

test.each([
  ['its own customer', 'ann', ['DisableAutomaticBiometricLogin']],
  ['nobody else', 'bob', []],
])('whether the sensor goes on starting the login is asked of %s', async (_, username, dialogs) => {
  await credentials.replace({ username: 'ann', password: 'secret' });
  await storeDataToAsyncStorage('isBiometricAuthenticationEnabled', true);
  await appAuthToken.storeSessionToken({ sessionToken: sessionToken({ username }) });
  store.dispatch(automaticBiometricAuthenticationFeatureUsed());
  await openHome();
  expect(shown).toEqual(dialogs);
});

test('a password that no offer needs is forgotten', async () => {
  developmentSettings().sensor = 'NOT_AVAILABLE';
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(keptCredentials.areKept()).toBe(false);
});

const takeover = 'Register Device to Me';
const late = (answer: unknown) => () => new Promise(resolve => setTimeout(resolve, 5, answer));
const fails = (status: string) => () => Promise.reject({ status });

test.each([
  ["another customer's", async () => anothers, { isOffered: true, isRegistered: false }],
  ["another customer's, as is told late", late(anothers), { isOffered: true, isRegistered: false }],
  ["this customer's", async () => own, { isOffered: false, isRegistered: false }],
  ["nobody's", async () => nobodys, { isOffered: false, isRegistered: true }],
  ['unknown to the bank', fails('404'), { isOffered: false, isRegistered: true }],
  ['whose is not to be learnt', fails('500'), { isOffered: false, isRegistered: false }],
])('a phone that is %s', async (_, answer, { isOffered, isRegistered }) => {
  store.dispatch(featuresOn('pushNotifications'));
  mockBank.getPushNotificationRegistrationStatus.mockImplementation(answer);
  await openHome();
  expect(shown.includes(takeover)).toBe(isOffered);
  expect(mockBank.registerDevice).toHaveBeenCalledTimes(Number(isRegistered));
});

test.each([
  ['has switched them off', async () => ({ active: false }), []],
  ['has never chosen', async () => ({}), [[true]]],
  ['may have switched them off', fails('500'), []],
])('messages are switched on for a customer who %s', async (_, answer, saved) => {
  store.dispatch(featuresOn('pushNotifications'));
  mockBank.getPushNotificationSubscriptionStatus.mockImplementation(answer);
  await openHome();
  expect(mockBank.savePushNotificationSubscriber.mock.calls).toEqual(saved);
});

test.each([
  ['stays', false, 1],
  ['is logged out meanwhile', true, 0],
])('the business date follows the profile of a customer who %s', async (_, leaves, calls) => {
  mockBank.getUserProfile.mockImplementation(async () => {
    if (leaves) store.dispatch(logout());
    return { firstName: 'Ann' };
  });
  await openHome();
  expect(mockBank.getNextBusinessDate).toHaveBeenCalledTimes(calls);
});

const { GetTokenInfo, CheckToken } = actionTypes;
const unlinked = { hasToken: true, tokenType: 'soft', isLinkedToRSAApp: false };

test.each([
  ['a locked token', GetTokenInfo.SUCCESS, { locked: true }, ['Your RSA Profile is Locked']],
  ['a token that is only half set up', CheckToken.SUCCESS, unlinked, []],
])('no question takes away what is told of %s', async (_, type, payload, dialogs) => {
  store.dispatch(featuresOn('pushNotifications'));
  store.dispatch({ type, payload });
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(shown).toEqual(dialogs);
});

test('whose phone it is is asked once the sensor has its answer', async () => {
  store.dispatch(featuresOn('pushNotifications'));
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(shown).toEqual(['EnableBiometricAuthentication']);
  PopupModal.Helpers.dismissModal();
  await settle();
  expect(shown).toEqual(['EnableBiometricAuthentication', takeover]);
});

test('a late answer asks nothing of a customer who has gone on', async () => {
  const { detach } = openScenes(sceneNames.ACCOUNT_LISTING);
  store.dispatch(featuresOn('pushNotifications'));
  mockBank.getPushNotificationRegistrationStatus.mockImplementation(async () => {
    router.push(sceneNames.SETTINGS);
    return anothers;
  });
  await openHome();
  detach();
  expect(shown).toEqual([]);
});
