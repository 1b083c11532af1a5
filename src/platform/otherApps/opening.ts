import { openApplication, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { platformOS } from '../platformOS';
import { mailAddress } from './mailAddress';

export interface OtherApp {
  androidPackage: string;
  /** The address that opens the app, such as "maps://". */
  iosScheme: string;
  storeAddress: { android: string; ios: string };
}

/** Hands the customer over to another app. Nothing rejects; true says that something opened. */
export interface Opening {
  address(url: string): Promise<boolean>;
  dial(phoneNumber: string): Promise<boolean>;
  composeMail(mail: { to: string; subject: string; body: string }): Promise<boolean>;
  /** The inbox of the phone's own mail app. */
  mailInbox(): Promise<boolean>;
  /** This app's page in the phone's settings. */
  appSettings(): Promise<boolean>;
  /** Where the phone learns a finger or a face. iOS leads no nearer than this app's page. */
  lockSettings(): Promise<boolean>;
  /** The app, or its page in the store when it can't be opened. */
  otherApp(app: OtherApp): Promise<boolean>;
  isInstalled(app: OtherApp): Promise<boolean>;
}

async function opened(open: () => unknown): Promise<boolean> {
  try {
    await open();
    return true;
  } catch {
    return false;
  }
}

const address = (url: string) => opened(() => Linking.openURL(url));

// Within this app's own task the answer would only come when the customer is back.
const newTask = { flags: 0x10000000 };

const appSettings = () => opened(() => Linking.openSettings());

export const opening: Opening = {
  address,
  dial: phoneNumber => address(`tel://${phoneNumber.replace(/[^\d+]/g, '')}`),
  composeMail: mail => address(mailAddress(mail)),

  mailInbox: () =>
    platformOS === 'ios'
      ? address('message://')
      : opened(() =>
          startActivityAsync('android.intent.action.MAIN', {
            category: 'android.intent.category.APP_EMAIL',
            ...newTask,
          }),
        ),

  appSettings,

  lockSettings: () =>
    platformOS === 'ios'
      ? appSettings()
      : opened(() => startActivityAsync('android.settings.SECURITY_SETTINGS', newTask)),

  async otherApp({ androidPackage, iosScheme, storeAddress }) {
    const hasOpened = await (platformOS === 'ios'
      ? address(iosScheme)
      : opened(() => openApplication(androidPackage)));
    return hasOpened || address(storeAddress[platformOS]);
  },

  async isInstalled({ androidPackage, iosScheme }) {
    try {
      if (platformOS === 'ios') return await Linking.canOpenURL(iosScheme);
      const { default: sharing } = await import('react-native-share');
      return (await sharing.isPackageInstalled(androidPackage)).isInstalled;
    } catch {
      return false;
    }
  },
};
