import { developmentSettings } from '@/platform/developmentSettings';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupSnackbar } from '@/shared/overlays';
import { createAppStore } from '../../store';
import { describeDevice } from './describeDevice';
import {
  deregisterDevice,
  disableDevice,
  enableDevice,
  registerDevice,
  subscribeToPushNotifications,
  unsubscribeFromPushNotifications,
} from './pushDevices';

const mockAnswer = jest.fn();
jest.mock('../openApi', () => ({
  openApi: async () =>
    new Proxy({}, { get: (_, name) => (name === 'then' ? undefined : () => mockAnswer(name)) }),
}));

beforeEach(() => {
  developmentSettings().pushToken = 'token';
});

const phone = describeDevice('token', undefined);
const { NOTIFICATIONS_SETTINGS: settings, ACCOUNT_LISTING: home } = sceneNames;

function arrange(scene: typeof settings | typeof home, bank: 'agrees' | 'refuses') {
  jest.spyOn(router, 'getCurrentRoute').mockReturnValue(scene);
  const store = createAppStore();
  const loaderAtCalls: boolean[] = [];
  mockAnswer.mockReset().mockImplementation(async () => {
    loaderAtCalls.push(store.getState().global.isFetching);
    if (bank === 'refuses') throw { status: '500' };
    return {};
  });
  return { store, loaderAtCalls };
}

describe.each([
  ['subscribeToPushNotifications', subscribeToPushNotifications(), false],
  ['unsubscribeFromPushNotifications', unsubscribeFromPushNotifications(), true],
  ['registerDevice', registerDevice(phone), false],
  ['deregisterDevice', deregisterDevice('token'), false],
  ['enableDevice', enableDevice('token'), false],
  ['disableDevice', disableDevice('token'), false],
])('%s', (operation, action, blocksElsewhere) => {
  test.each([
    [settings, 'agrees', [true, false]],
    [settings, 'refuses', [true, true]],
    [home, 'agrees', [blocksElsewhere, false]],
  ] as const)('on %s ends its own loader when the bank %s', async (scene, bank, loaders) => {
    const { store, loaderAtCalls } = arrange(scene, bank);
    PopupSnackbar.show('You have been heard.');
    await store.dispatch(action);
    expect(mockAnswer.mock.calls[0]).toEqual([operation]);
    // What goes out by itself takes no message away.
    expect(PopupSnackbar.isShowing()).toBe(!loaders[0]);
    expect(loaderAtCalls).toEqual(loaders);
    expect(store.getState().global.isFetching).toBe(false);
  });
});

const apology = 'Sorry, there was an issue assigning this device to you.';

test.each([
  [
    home,
    'agrees',
    true,
    [["Great! You'll now get your personalized notifications on this device."]],
  ],
  [
    home,
    'refuses',
    true,
    [
      [
        `${apology} You can try again on the Settings page.`,
        5000,
        expect.objectContaining({ text: 'Go' }),
      ],
    ],
  ],
  [home, 'refuses', false, []],
  [settings, 'agrees', true, []],
  [settings, 'refuses', true, [[apology, 5000]]],
] as const)(
  'registering on %s when the bank %s, asked for: %s',
  async (scene, bank, notify, told) => {
    const show = jest.spyOn(PopupSnackbar, 'show');
    await arrange(scene, bank).store.dispatch(registerDevice(phone, notify));
    expect(show.mock.calls).toEqual(told);
  },
);
