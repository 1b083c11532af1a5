const phone = jest.requireActual<typeof import('./pushMessages')>('./pushMessages?phone');

jest.mock('react-native-permissions', () => ({ PERMISSIONS: { ANDROID: {}, IOS: {} } }));

test('a build without the push service runs and has no push', async () => {
  const { pushMessages } = phone;

  await expect(pushMessages.getDeviceToken()).rejects.toThrow();
  expect(await pushMessages.openedFromClosed()).toBeNull();
  expect(() => pushMessages.onReceivedInForeground(jest.fn())()).not.toThrow();
});

test('a message keeps what the app shows and reads', () => {
  const message = phone.toPushMessage({
    messageId: '1',
    fcmOptions: {},
    data: { notificationId: '7', sender: { name: 'Ann' } },
    notification: {
      title: 'Hello',
      body: 'There',
      android: { imageUrl: 'https://zav.test/a.png' },
    },
  });

  expect(message).toEqual({
    id: '1',
    data: { notificationId: '7', sender: '{"name":"Ann"}' },
    notification: { title: 'Hello', body: 'There', imageUrl: 'https://zav.test/a.png' },
  });
});

test('a message keeps its picture on iOS too', () => {
  const { notification } = phone.toPushMessage({
    data: { fcm_options: { image: 'https://zav.test/a.png' } },
    notification: { title: 'Hello', ios: {} },
  });

  expect(notification?.imageUrl).toBe('https://zav.test/a.png');
});
