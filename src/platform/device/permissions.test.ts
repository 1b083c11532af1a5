import type { PermissionState } from './permissions';

const mockAndroid = { check: jest.fn(), request: jest.fn() };
const mockDisk = jest.requireMock('@react-native-async-storage/async-storage');

jest.mock('react-native-permissions', () => ({
  PERMISSIONS: { ANDROID: {}, IOS: {} },
  ...mockAndroid,
}));

function startApp(platformApiLevel = 28) {
  jest.resetModules();
  jest.doMock('expo-device', () => ({ platformApiLevel }));
  jest.doMock('@react-native-async-storage/async-storage', () => mockDisk);
  return jest.requireActual<typeof import('./permissions')>('./permissions?phone').permissions;
}

beforeEach(() => mockDisk.clear());

test.each([
  { android: '9', apiLevel: 28, storage: 'blocked' },
  { android: '10', apiLevel: 29, storage: 'granted' },
])('storage is $storage on Android $android for a customer who refuses it', async phone => {
  mockAndroid.request.mockResolvedValue('blocked');

  const { storage } = await startApp(phone.apiLevel).request(['storage']);
  expect(storage).toBe(phone.storage);
});

type Answer = ['check' | 'request', PermissionState];
const refusedForGood: Answer = ['request', 'blocked'];

test.each<[string, Answer[], PermissionState]>([
  ['never asked for', [], 'denied'],
  ['refused once', [['request', 'denied']], 'denied'],
  ['refused for good', [refusedForGood, ['check', 'denied']], 'blocked'],
  ['allowed in the settings, then taken back', [refusedForGood, ['check', 'granted']], 'denied'],
  ['that Android is willing to ask for again', [refusedForGood, ['request', 'denied']], 'denied'],
])('what a check after a restart says of a permission %s', async (_, answers, state) => {
  for (const [question, answer] of answers) {
    mockAndroid[question].mockResolvedValue(answer);
    await startApp()[question](['location']);
  }

  mockAndroid.check.mockResolvedValue('denied');
  const states = await startApp().check(['location', 'storage']);
  expect(states).toMatchObject({ location: state, storage: 'denied' });
});
