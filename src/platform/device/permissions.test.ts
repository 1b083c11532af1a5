jest.mock('react-native-permissions', () => ({
  PERMISSIONS: { ANDROID: { WRITE_EXTERNAL_STORAGE: 'storage' }, IOS: {} },
  request: jest.fn(async () => 'blocked'),
}));

test.each([
  { android: '9', platformApiLevel: 28, storage: 'blocked' },
  { android: '10', platformApiLevel: 29, storage: 'granted' },
])('storage is $storage on Android $android for a customer who refuses it', async phone => {
  jest.resetModules();
  jest.doMock('expo-device', () => ({ platformApiLevel: phone.platformApiLevel }));
  const { permissions } = jest.requireActual<typeof import('./permissions')>('./permissions?phone');

  expect(await permissions.request(['storage'])).toMatchObject({ storage: phone.storage });
});
