import * as localAuthentication from 'expo-local-authentication';

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: jest.fn(async () => true),
  isEnrolledAsync: jest.fn(async () => true),
  supportedAuthenticationTypesAsync: jest.fn(async () => [1]),
  authenticateAsync: jest.fn(async () => ({ success: true })),
  cancelAuthenticate: async () => {},
}));

const phone = jest.requireActual<typeof import('./biometrics')>('./biometrics?phone');
const device = jest.mocked(localAuthentication);

const ready = { os: 'ios', isAvailable: true, isEnrolled: true, recognisesFaces: false } as const;

test.each([
  ['an iPhone with Face ID', { ...ready, recognisesFaces: true }, 'FaceID'],
  ['an iPhone with a finger sensor', ready, 'TouchID'],
  ['an Android phone', { ...ready, os: 'android', recognisesFaces: true } as const, true],
])('%s', (_, sensor, kind) => expect(phone.kindOf(sensor)).toBe(kind));

test.each([
  ['no sensor, or one that the app may not use', { isAvailable: false }, 'NOT_AVAILABLE'],
  ['nobody registered', { isEnrolled: false }, 'NOT_ENROLLED'],
])('%s', (_, sensor, code) => {
  expect(() => phone.kindOf({ ...ready, ...sensor })).toThrow(expect.objectContaining({ code }));
});

test('the prompt succeeds when the customer is recognised', async () => {
  await expect(
    phone.biometrics.prompt('Use your fingerprint', 'jane.brown'),
  ).resolves.toBeUndefined();
});

test.each([
  ['not_available', 'NOT_AVAILABLE'],
  ['not_enrolled', 'NOT_ENROLLED'],
  ['user_cancel', 'CANCELLED'],
  ['lockout', 'CANCELLED'],
] as const)('a prompt answered by "%s" rejects with %s', async (error, code) => {
  device.authenticateAsync.mockResolvedValueOnce({ success: false, error });
  await expect(phone.biometrics.prompt('Use your fingerprint', 'jane.brown')).rejects.toMatchObject(
    { code },
  );
});

test('without a registered finger the passcode alone opens nothing', async () => {
  device.isEnrolledAsync.mockResolvedValueOnce(false);

  await expect(phone.biometrics.prompt('Use your fingerprint', 'jane.brown')).rejects.toMatchObject(
    {
      code: 'NOT_ENROLLED',
    },
  );
  expect(device.authenticateAsync).not.toHaveBeenCalled();
});
