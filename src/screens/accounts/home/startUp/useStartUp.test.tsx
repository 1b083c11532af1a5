import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { featuresOn } from '@tests/samples';
import { Provider } from 'react-redux';
import { developmentSettings } from '@/platform/developmentSettings';
import { pushMessages } from '@/platform/services/pushMessages';
import { PopupModal } from '@/shared/overlays';
import { setTraceId } from '@/state/actions/global/startUp';
import { keptCredentials } from '@/state/actions/session/keptCredentials';
import { logout } from '@/state/actions/session/logout';
import { actionTypes } from '@/state/actionTypes';
import { type AppStore, createAppStore } from '@/state/store';
import { useStartUp } from './useStartUp';

const mockBank = { getUserProfile: jest.fn(), getNextBusinessDate: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

let store: AppStore;
let show: jest.SpyInstance;

beforeEach(async () => {
  await AsyncStorage.clear();
  keptCredentials.forget();
  developmentSettings().sensor = 'ACCEPTED';
  mockBank.getUserProfile.mockResolvedValue({ firstName: 'Ann' });
  mockBank.getNextBusinessDate.mockClear();
  show = jest.spyOn(PopupModal, 'show').mockClear();
  store = createAppStore();
  store.dispatch(setTraceId());
});

async function openHome() {
  renderHook(useStartUp, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => new Promise(resolve => setTimeout(resolve)));
}

test.each([
  ['while the password is kept', true, [['EnableBiometricAuthentication']]],
  ['no more once it is gone', false, []],
])('the sensor is offered %s', async (_, isKept, dialogs) => {
  if (isKept) keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(show.mock.calls).toEqual(dialogs);
});

test('a password that no offer needs is forgotten', async () => {
  developmentSettings().sensor = 'NOT_AVAILABLE';
  keptCredentials.keep({ username: 'ann', password: 'secret' });
  await openHome();
  expect(keptCredentials.areKept()).toBe(false);
});

test.each([
  ['another customer', { isDeviceRegistered: true, isDeviceRegisteredToCrmId: false }, true],
  ['this customer', { isDeviceRegistered: true, isDeviceRegisteredToCrmId: true }, false],
  ['nobody', { isDeviceRegistered: false, isDeviceRegisteredToCrmId: false }, false],
])('a phone that gets the messages of %s', async (_, status, isOffered) => {
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(true);
  store.dispatch(featuresOn('pushNotifications'));
  store.dispatch({
    type: actionTypes.GetPushNotificationRegistrationStatus.SUCCESS,
    payload: status,
  });
  await openHome();
  const headers = show.mock.calls.map(([dialog]) => dialog.header);
  expect(headers.includes('Register Device to Me')).toBe(isOffered);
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

test("the question whose phone it is doesn't take a locked token's notice away", async () => {
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(true);
  store.dispatch(featuresOn('pushNotifications'));
  store.dispatch({
    type: actionTypes.GetPushNotificationRegistrationStatus.SUCCESS,
    payload: { isDeviceRegistered: true, isDeviceRegisteredToCrmId: false },
  });
  store.dispatch({ type: actionTypes.GetTokenInfo.SUCCESS, payload: { locked: true } });
  await openHome();
  expect(show.mock.calls.map(([dialog]) => dialog.header)).toEqual(['Your RSA Profile is Locked']);
});
