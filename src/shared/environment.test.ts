import { readSettings } from './environment';

test('without settings the app runs on its local bank', () => {
  const { env, buildFlags } = readSettings({});
  expect(env).toMatchObject({ ENVIRONMENT: 'local', LOCAL_SERVER: true, API_KEY: '' });
  expect(buildFlags.EnableDebugger).toBe(false);
});

test('a production build can turn on neither the local bank nor the developer panel', () => {
  const { env, buildFlags } = readSettings({
    PROFILE: 'production',
    LOCAL_SERVER: 'true',
    ENABLE_DEBUGGER: 'true',
  });
  expect(env).toMatchObject({ ENVIRONMENT: 'production', LOCAL_SERVER: false });
  expect(buildFlags.EnableDebugger).toBe(false);
});

test.each([
  [{}, 'production', false],
  [{ LOCAL_SERVER: 'true' }, 'production', false],
  [{ PROFILE: 'staging', LOCAL_SERVER: 'true' }, 'staging', false],
  [{ PROFILE: 'local' }, 'local', true],
])('a release for the phones with %j is for %s; local bank: %s', (given, profile, isLocal) => {
  const { env } = readSettings(given, true);
  expect(env).toMatchObject({ ENVIRONMENT: profile, LOCAL_SERVER: isLocal });
});

test('a setting overrides its profile', () => {
  const { env } = readSettings({ LOCAL_SERVER: 'false', MOBILE_API_URL: 'https://bank.test' });
  expect(env).toMatchObject({ LOCAL_SERVER: false, MOBILE_API_URL: 'https://bank.test' });
});

test('only the local profile brings a public key of its own', () => {
  const hasKey = (PROFILE: string) => readSettings({ PROFILE }).env.PIN_VERIFICATION_PUBLIC_KEY;
  const profiles = ['local', 'local-development', 'development', 'staging', 'production'];
  expect(profiles.filter(hasKey)).toEqual(['local']);
});

test('a mistyped profile is refused', () => {
  expect(() => readSettings({ PROFILE: 'prod' })).toThrow('prod');
});
