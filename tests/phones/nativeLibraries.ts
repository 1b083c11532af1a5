// All that is played in the walk: what lies below the app and has no script to run.
import type { LocalAuthenticationResult } from 'expo-local-authentication';
import type { SecureStoreOptions } from 'expo-secure-store';
import { Linking, Platform } from 'react-native';
import type { ShareOptions } from 'react-native-share';
import type { WebViewProps } from 'react-native-webview';
import { handedOver as mockHandedOver } from './handedOver';
import { hasPackage as mockHasPackage, opensAddress } from './installedApps';
import { noteListeners } from './listeners';
import { sensor as mockSensor } from './sensor';

// React Native gives the version as a string on iOS and as a number on Android, so code that
// compares it meets the right type on each.
Object.defineProperty(Platform, 'Version', { value: Platform.OS === 'ios' ? '18.0' : 35 });

// Has to run before the app subscribes, as a listener added through the unwrapped functions would
// be missing from the noted ones.
noteListeners();
jest.mocked(Linking.getInitialURL).mockResolvedValue(null);
jest.mocked(Linking.canOpenURL).mockImplementation(async address => opensAddress(address));
// Rejects before anything is noted, so the addresses hold just what some app could open. A "tel:"
// address passes on a bare phone, while an app's own scheme fails until a walk adds that app to
// installedApps.
jest.mocked(Linking.openURL).mockImplementation(async address => {
  if (!opensAddress(address)) throw new Error(`No app opens "${address}".`);
  mockHandedOver.addresses.push(address);
});

// Jest lifts these mocks above the imports and lets their factories refer to outer variables whose
// names begin with "mock", which is why some imports are renamed. Renaming them back would break
// the transform.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () => ({
  ...require('react-native-keyboard-controller/jest'),
  // Its own is played as a plain view, which the keyboard would cover.
  KeyboardAvoidingView: require('react-native').KeyboardAvoidingView,
}));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@react-native-community/netinfo', () => {
  const netInfo = require('@react-native-community/netinfo/jest/netinfo-mock');
  // The real one tells each new listener how things stand.
  netInfo.addEventListener.mockImplementation((listener: () => void) => {
    // The listener hears the state in a later microtask, once addEventListener has already
    // returned its unsubscribe function.
    netInfo.fetch().then(listener);
    return () => {};
  });
  return netInfo;
});

// No emulator, whose developers may do what they like with it.
jest.mock('expo-device', () => ({ ...jest.requireActual('expo-device'), isDevice: true }));
// A mock function, so that a walk can later turn this into a jailbroken phone.
jest.mock('jail-monkey', () => ({ isJailBroken: jest.fn(() => false) }));

jest.mock('expo-crypto', () => {
  const { randomFillSync, randomUUID } = require('node:crypto');
  // Like the real getRandomValues, randomFillSync fills the array it is given and returns that
  // same array.
  return { getRandomValues: randomFillSync, randomUUID };
});

jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  // Letters, digits, underscore, dot and hyphen pass; "my key" or an empty key throws, which the
  // async methods below turn into a rejected promise.
  const checked = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`The secure store refuses the key "${key}".`);
    return key;
  };
  const onThisDevice = 6;
  return {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: onThisDevice,
    getItemAsync: async (key: string) => secrets.get(checked(key)) ?? null,
    // Without the device-only option this complains through console.error, yet still stores the
    // text, so the walk goes on. The map outlives a new drawing of the app within the same test
    // file.
    async setItemAsync(key: string, text: string, options?: SecureStoreOptions) {
      if (options?.keychainAccessible !== onThisDevice) {
        console.error(`The secret "${key}" would travel in the phone's backups.`);
      }
      secrets.set(checked(key), text);
    },
    deleteItemAsync: async (key: string) => void secrets.delete(checked(key)),
  };
});

// A phone without a sensor, until a walk makes the first of these say otherwise.
jest.mock('expo-local-authentication', () => {
  const isAndroid = require('react-native').Platform.OS === 'android';
  const ask = (resolve: (result: LocalAuthenticationResult) => void) => {
    // Android's takes no second question while it waits for the first one's answer.
    if (isAndroid && mockSensor.answer) return resolve({ success: false, error: 'app_cancel' });
    // The open question is kept here until someone answers it: the line below at once, or a walk
    // or cancelAuthenticate later. It clears itself first, so that Android takes the next
    // question.
    mockSensor.answer = result => {
      mockSensor.answer = undefined;
      resolve(result);
    };
    if (!mockSensor.isFingerAway) mockSensor.answer({ success: true });
  };
  return {
    hasHardwareAsync: jest.fn(async () => false),
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [],
    authenticateAsync: jest.fn(() => new Promise(ask)),
    // An iPhone's has none.
    ...(isAndroid && {
      // With no question open, this does nothing.
      cancelAuthenticate: async () => mockSensor.answer?.({ success: false, error: 'user_cancel' }),
    }),
    AuthenticationType: {},
  };
});

jest.mock('expo-location', () => ({
  getLastKnownPositionAsync: async () => ({ coords: { latitude: 18.0075, longitude: -76.7836 } }),
}));

jest.mock('expo-intent-launcher', () => ({
  // Throws at the call itself, unlike startActivityAsync, which returns a promise. Package names
  // and actions join the same list as web addresses, so a walk can check the newest entry
  // whichever way the app went out.
  openApplication(name: string) {
    if (!mockHasPackage(name)) throw new Error(`There is no app "${name}".`);
    mockHandedOver.addresses.push(name);
  },
  startActivityAsync: async (action: string) => void mockHandedOver.addresses.push(action),
}));

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  // Drops the analytics instance and keeps the rest of the arguments, which findLeaks later
  // searches for secrets.
  logEvent: async (_: unknown, ...event: unknown[]) => void mockHandedOver.events.push(event),
  setUserId: async () => {},
}));

jest.mock('react-native-share', () => {
  // Notes where the phone leaves its copy of a shared file. For a PNG named "receipt", an iPhone's
  // plain sheet leaves /app/tmp/receipt, saving to files leaves /app/tmp/receipt.png, and Android
  // with internal storage leaves /app/cache/Download/receipt.png.
  const open = async (options: ShareOptions) => {
    mockHandedOver.shares.push(options);
    const { OS } = require('react-native').Platform;
    const [, type] = /^data:\w+\/(\w+)/.exec(options.url ?? '') ?? [];
    // Only the plain sheet of an iPhone takes the name as it is.
    const ending = OS === 'ios' && !options.saveToFiles ? '' : `.${type}`;
    const cache = options.useInternalStorage ? '/app/cache' : '/sdcard/cache';
    const folder = OS === 'ios' ? '/app/tmp' : `${cache}/Download`;
    mockHandedOver.copies.add(`${folder}/${options.filename}${ending}`);
    // An iPhone's question for a folder, which the customer swipes away.
    if (options.saveToFiles) return new Promise(() => {});
    // Reached for the plain sheet alone. When saving to files the promise stays open, so nothing
    // the app awaits after it will run, although the copy is already noted.
    return { success: true };
  };
  return {
    open,
    isPackageInstalled: async (name: string) => ({ isInstalled: mockHasPackage(name) }),
  };
});

jest.mock('react-native-blob-util', () => ({
  fs: {
    // An iPhone's shared copies lie in /app/tmp, outside this CacheDir, whereas Android's internal
    // ones lie in the Download folder beneath it.
    get dirs() {
      const { OS } = require('react-native').Platform;
      const CacheDir = OS === 'ios' ? '/app/Library/Caches' : '/app/cache';
      return { CacheDir, DocumentDir: '/documents', LegacyDownloadDir: '/downloads' };
    },
    // Lists shared copies by their path below the folder: /app/tmp/receipt becomes "receipt" for
    // /app/tmp. A folder with no copies gives an empty list, and what writeFile stored is not
    // listed, as it goes to files.
    ls: async (folder: string) =>
      [...mockHandedOver.copies]
        .filter(path => path.startsWith(`${folder}/`))
        .map(path => path.slice(folder.length + 1)),
    writeFile: async (path: string, base64: string) =>
      void mockHandedOver.files.push({ path, base64 }),
    unlink: async (path: string) => void mockHandedOver.copies.delete(path),
  },
  MediaCollection: { copyToMediaStore: async () => 'content://downloads/1' },
  android: { actionViewIntent: async () => {} },
  ios: { openDocument: async () => {} },
}));

jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'data:image/png;base64,' }));
jest.mock('react-native-pdf', () => 'Pdf');

jest.mock('react-native-webview', () => ({
  WebView({ incognito }: WebViewProps) {
    if (!incognito) console.error('The next customer would be logged in to this web page.');
    return null;
  },
}));

jest.mock('react-native-maps', () => {
  const { Component } = require('react');
  // A class, because a ref to it must offer the map's and the marker's methods. It draws its
  // children, so what stands inside a marker can still be found.
  class MapPart extends Component {
    animateToRegion() {}
    showCallout() {}
    render() {
      return this.props.children;
    }
  }
  return { __esModule: true, default: MapPart, Marker: MapPart };
});
