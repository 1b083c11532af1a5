/** Lets PINs be encrypted for the local bank, which reads none: the private half was thrown away. */
const localPublicKey =
  'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEAtHgFY+lq8pF3rfZ3iO9icGCMo7IfBwM0dmVUXl6pO1qbJKsLraxM8GkzGmTDjiIB1tTegaD7dBlJJ3+79a4Xb+NXIuw4dHe5WZGr/KQnBE+PMPxeo036mLZt7wqFEI1CodMEDcEqrHAkMCTj8MLfbQUfIda/COptZ2tfLXlADBtG1fZ6+YPqbhweuIHv8QiwFHUPp3sb39uwbSttqmuXFiucUi4gs+VaBseQD+g1kNHzNd/HZrJdGg1vjEtIRRb3zoOG9/8sEXRetLDjo/Z5vZGk+hAepRg0Gfn7nuf5t2n+KdqgqLg/ihxNyp9i5/nu/feDE1+2VbBEegy0ago5jQIDAQAB';

/** What a profile sets by itself; hosts and the keys issued to the bank come with the build. */
const profiles = {
  local: { LOCAL_SERVER: true, PIN_VERIFICATION_PUBLIC_KEY: localPublicKey },
  'local-development': { MOBILE_API_URL: 'http://localhost:8080', ENABLE_DEBUGGER: true },
  development: { ENABLE_DEBUGGER: true },
  staging: {},
  production: {},
} satisfies Record<string, ProfileSettings>;

type ProfileSettings = {
  LOCAL_SERVER?: boolean;
  MOBILE_API_URL?: string;
  PIN_VERIFICATION_PUBLIC_KEY?: string;
  ENABLE_DEBUGGER?: boolean;
};

type ProfileName = keyof typeof profiles;

// The bundler writes settings into the code only where their full names stand.
const settings = {
  PROFILE: process.env.EXPO_PUBLIC_PROFILE,
  LOCAL_SERVER: process.env.EXPO_PUBLIC_LOCAL_SERVER,
  MOBILE_API_URL: process.env.EXPO_PUBLIC_MOBILE_API_URL,
  API_KEY: process.env.EXPO_PUBLIC_API_KEY,
  PIN_VERIFICATION_PUBLIC_KEY: process.env.EXPO_PUBLIC_PIN_VERIFICATION_PUBLIC_KEY,
  WEB_CHAT_HOST: process.env.EXPO_PUBLIC_WEB_CHAT_HOST,
  FEEDBACK_KEY_ANDROID: process.env.EXPO_PUBLIC_FEEDBACK_KEY_ANDROID,
  FEEDBACK_SIGNATURE_ANDROID: process.env.EXPO_PUBLIC_FEEDBACK_SIGNATURE_ANDROID,
  FEEDBACK_KEY_IOS: process.env.EXPO_PUBLIC_FEEDBACK_KEY_IOS,
  FEEDBACK_SIGNATURE_IOS: process.env.EXPO_PUBLIC_FEEDBACK_SIGNATURE_IOS,
  MONITORING_KEY: process.env.EXPO_PUBLIC_MONITORING_KEY,
  MONITORING_URL: process.env.EXPO_PUBLIC_MONITORING_URL,
  MONITORING_ENABLED: process.env.EXPO_PUBLIC_MONITORING_ENABLED,
  ENABLE_DEBUGGER: process.env.EXPO_PUBLIC_ENABLE_DEBUGGER,
};

type Settings = Partial<Record<keyof typeof settings, string>>;

const isProfileName = (name: string): name is ProfileName => Object.hasOwn(profiles, name);

const flag = (text: string | undefined, otherwise: boolean) =>
  text ? text.trim().toLowerCase() === 'true' : otherwise;

/**
 * Reads the build's settings: flags as booleans, absent texts as "".
 * A release for the phones is for customers unless it names another profile.
 */
export function readSettings(given: Settings, isPhoneRelease = false) {
  const name = given.PROFILE || (isPhoneRelease ? 'production' : 'local');
  if (!isProfileName(name)) throw new Error(`There is no environment profile "${name}".`);

  const profile: ProfileSettings = profiles[name];
  const isProduction = name === 'production';
  const hasLocalBank = isPhoneRelease ? name === 'local' : !isProduction;
  return {
    env: {
      ENVIRONMENT: name,
      LOCAL_SERVER: hasLocalBank && flag(given.LOCAL_SERVER, profile.LOCAL_SERVER ?? false),
      MOBILE_API_URL: given.MOBILE_API_URL || profile.MOBILE_API_URL || '',
      API_KEY: given.API_KEY ?? '',
      PIN_VERIFICATION_PUBLIC_KEY:
        given.PIN_VERIFICATION_PUBLIC_KEY || profile.PIN_VERIFICATION_PUBLIC_KEY || '',
      WEB_CHAT_HOST: given.WEB_CHAT_HOST ?? '',
      FEEDBACK_KEY_ANDROID: given.FEEDBACK_KEY_ANDROID ?? '',
      FEEDBACK_SIGNATURE_ANDROID: given.FEEDBACK_SIGNATURE_ANDROID ?? '',
      FEEDBACK_KEY_IOS: given.FEEDBACK_KEY_IOS ?? '',
      FEEDBACK_SIGNATURE_IOS: given.FEEDBACK_SIGNATURE_IOS ?? '',
      MONITORING_KEY: given.MONITORING_KEY ?? '',
      MONITORING_URL: given.MONITORING_URL ?? '',
      MONITORING_ENABLED: flag(given.MONITORING_ENABLED, isProduction),
    },
    buildFlags: {
      EnableDebugger:
        !isProduction && flag(given.ENABLE_DEBUGGER, profile.ENABLE_DEBUGGER ?? false),
    },
  } as const;
}

export const { env, buildFlags } = readSettings(
  settings,
  process.env.NODE_ENV === 'production' && process.env.EXPO_OS !== 'web',
);
