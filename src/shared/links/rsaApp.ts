import { opening } from '@/platform/otherApps/opening';

/** The app that shows the codes of the customer's security token. */
export const rsaApp = {
  androidPackage: 'com.rsa.securidapp',
  iosScheme: 'com.rsa.securid://',
  storeAddress: {
    android: 'https://play.google.com/store/apps/details?id=com.rsa.securidapp&hl=en',
    ios: 'https://apps.apple.com/app/id318038618',
  },
};

/** Opens the token app, or its store page where it isn't installed. */
export const openRSATokenApp = () => opening.otherApp(rsaApp);
