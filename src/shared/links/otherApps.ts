import { type OtherApp, opening } from '@/platform/otherApps/opening';
import { rsaApp } from './rsaApp';

/** The apps that customers are handed over to. Those of the bank's group stand in until it names its own. */
export const externalAppLinks = {
  rsa: rsaApp,
  /** For Android alone. */
  tavixWallet: {
    androidPackage: 'com.zav.tavix',
    iosScheme: '',
    storeAddress: {
      android: 'https://play.google.com/store/apps/details?id=com.zav.tavix',
      ios: '',
    },
  },
  kesmer: {
    androidPackage: 'com.zav.kesmer',
    iosScheme: 'kesmer://',
    storeAddress: {
      android: 'https://play.google.com/store/apps/details?id=com.zav.kesmer',
      ios: 'https://apps.apple.com/search?term=kesmer',
    },
  },
  orlune: {
    androidPackage: 'com.zav.orlune',
    iosScheme: 'orlune://',
    storeAddress: {
      android: 'https://play.google.com/store/apps/details?id=com.zav.orlune',
      ios: 'https://apps.apple.com/search?term=orlune',
    },
  },
} satisfies Record<string, OtherApp>;

/** Where this app itself is updated. */
export const ownStorePage = {
  android: 'https://play.google.com/store/apps/details?id=com.zav.mobile',
  ios: 'https://apps.apple.com/search?term=zav%20mobile',
};

type ExternalApp = keyof typeof externalAppLinks;

/** Opens the app, or its store page where it isn't installed. */
export const openApp = (app: ExternalApp) => opening.otherApp(externalAppLinks[app]);

export const isAppInstalled = (app: ExternalApp) => opening.isInstalled(externalAppLinks[app]);
