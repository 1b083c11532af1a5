/*
 * Plays the messaging library so that push messages arrive at chosen moments: one that opened the
 * app, one during login and one afterwards. The walk then goes through the inbox and an offer to
 * the settings, where devices and notifications are managed.
 */
import { act } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';
import { walk } from './walk';

/**
 * Filled when the app subscribes through onMessage, so it can be called only after that. The
 * prefix lets the mock's factory refer to it.
 */
let mockReceive: (message: object) => void;

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => 'this-phone',
  getInitialNotification: async () => ({ notification: { title: 'Closed on Friday' } }),
  onNotificationOpenedApp: () => () => {},
  onMessage: (_: unknown, listener: typeof mockReceive) => {
    mockReceive = listener;
    return () => {};
  },
}));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

walk(
  'from a push message to the inbox, an offer and the notification settings',
  async ({ app }) => {
    await app.sees('Closed on Friday');
    await app.press('Okay');
    await app.pressLogin();
    await app.sees('Accept');
    const data = { notificationType: 'transaction', title: 'Money in', body: 'JMD 5.00' };
    // Arrives while the terms still wait for Accept, and must not keep the login from reaching the
    // accounts.
    await act(async () => mockReceive({ data }));
    await app.press('Accept');
    await app.wait(10_000);
    await app.sees('Bank Accounts');

    // The same message again, now that the customer is logged in, where pressing it leads on to
    // the inbox.
    await act(async () => mockReceive({ data }));
    await app.press('Money in', 'Unread BUTTON', 'Request from Keisha');
    await app.sees('2 hours ago', 'Send with Quick Send');
    await app.noLongerSees('Happy Birthday!');

    await app.press('OFFERS 7 unread', 'Credit Card Offer', 'COPY CODE');
    await app.sees('CODE COPIED');
    expect(setStringAsync).toHaveBeenCalledWith('637TQ9');
    await app.goBack();

    await app.press('Menu', 'Settings', 'Notifications', 'Remove Samsung S10', 'Remove Button');
    await app.noLongerSees('Samsung S10');
    await app.sees("Marlon's iPhone");
    // Switching this off also takes the list of devices away.
    await app.press('Personalized Notifications');
    await app.noLongerSees("Marlon's iPhone");
    await app.press('Notifications');
    expect(Linking.openSettings).toHaveBeenCalled();
  },
);
