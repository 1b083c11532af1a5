import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const id = 'com.zav.mobile';
const navy = '#002a53';

const faceIDPermission = 'ZAV uses Face ID to log you in and to make sure that it is really you.';
const locationPermission =
  'ZAV uses your location to show the ABMs and branches near you and to help keep your accounts safe.';

/** The apps that ours opens or asks for; a phone denies that any other is installed. */
export const otherApps = {
  androidPackages: [
    'com.rsa.securidapp',
    'com.zav.tavix',
    'com.zav.kesmer',
    'com.zav.orlune',
    'com.google.android.gm',
  ],
  iosSchemes: ['com.rsa.securid', 'kesmer', 'orlune'],
};

/** Issued to the bank and never committed; a system without its file builds and has no push. */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasFirebase = {
  android: existsSync(firebaseFiles.android),
  ios: existsSync(firebaseFiles.ios),
};

/** The stores want a higher one with every upload. */
const buildNumber = process.env.EXPO_PUBLIC_BUILD_NUMBER || '1';
if (!/^[1-9]\d*$/.test(buildNumber)) {
  throw new Error(`The build number "${buildNumber}" is no whole number above 0.`);
}

const config: ExpoConfig = {
  name: 'ZAV Mobile',
  slug: 'zav-mobile',
  version,
  scheme: 'jzav',
  orientation: 'portrait',
  icon: './assets-native/icon.png',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './assets-native/icon.png' },

  android: {
    package: id,
    versionCode: Number(buildNumber),
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets-native/icon-foreground.png',
      monochromeImage: './assets-native/icon-foreground.png',
      backgroundColor: navy,
    },
    permissions: [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'POST_NOTIFICATIONS',
      'WRITE_EXTERNAL_STORAGE',
    ],
    blockedPermissions: ['SYSTEM_ALERT_WINDOW', 'com.google.android.gms.permission.AD_ID'],
    ...(hasFirebase.android && { googleServicesFile: firebaseFiles.android }),
  },

  ios: {
    bundleIdentifier: id,
    buildNumber,
    userInterfaceStyle: 'light',
    // Connections, key stores and RSA for the customer's own secrets are all exempt.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      LSApplicationQueriesSchemes: otherApps.iosSchemes,
      NSPhotoLibraryAddUsageDescription: 'ZAV saves a receipt to your photos when you ask for it.',
      NSPhotoLibraryUsageDescription: 'ZAV uses your photos when you share a receipt as a picture.',
      NSAppleMusicUsageDescription:
        'ZAV uses your media library only to attach a file that you choose.',
      ...(hasFirebase.ios && { UIBackgroundModes: ['remote-notification'] }),
    },
    ...(hasFirebase.ios && {
      googleServicesFile: firebaseFiles.ios,
      entitlements: { 'aps-environment': 'development' },
    }),
  },

  plugins: [
    ['expo-secure-store', { faceIDPermission }],
    ['expo-local-authentication', { faceIDPermission }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationPermission,
        locationAlwaysPermission: locationPermission,
        locationAlwaysAndWhenInUsePermission: locationPermission,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-splash-screen',
      { image: './assets-native/splash.png', imageWidth: 200, backgroundColor: navy },
    ],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'FaceID',
          'LocationAlways',
          'LocationWhenInUse',
          'MediaLibrary',
          'Notifications',
        ],
      },
    ],
    // Without any key the map closes the app; with a wrong one it only stays empty.
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_MAPS_KEY || 'not-issued' },
    ],
    [
      'expo-build-properties',
      {
        android: {
          manifestQueries: {
            package: otherApps.androidPackages,
            intent: [{ action: 'VIEW', data: { mimeType: 'image/png' } }],
          },
        },
        ios: {
          enableSceneSupport: true,
          useFrameworks: 'static',
          // Expo overlooks that the map needs React Native too, whose headers may not fit into a framework.
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging', 'react-native-maps'],
        },
      },
    ],
    './plugins/withLightTheme',
    './plugins/withLatestIntent',
    './plugins/withBankRequests',
    './plugins/withPdfViewer',
    './plugins/withPods',
    './plugins/withFirebase',
  ],
};

export default config;
