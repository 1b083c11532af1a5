/*
 * Plays a second customer on a phone whose fingerprint login, Quick Send and messages belong to an
 * earlier one. `meetNextCustomer` swaps in its own bank, logs the newcomer in and checks that
 * looking at the settings, cancelling or mistyping a password takes nothing over. It then shows
 * that the sensor still logs the earlier customer in, and finally hands the sensor over. The
 * caller must have set up Quick Send and the sensor beforehand, and supplies `askForMoney` to open
 * a request on the login screen.
 */
import { screen } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';
import { env } from '@/shared/environment';
import { newSession, startOrdinaryDay } from '../../bank/ordinaryDay';
import { playFetch } from '../../bank/playFetch';
import { openCounter } from '../../bank/startBank';
import type { App } from '../App';

const registration = '/api/notifications/subscriber-device-registration';

const pauls = newSession({ crmId: '2', username: 'paul.reid' });
const wrongPassword = {
  status: 401,
  body: { status: '401', detail: 'Username or password incorrect', attempts: 1 },
};

/** A bank that notes what it is asked, and that sends this phone's messages to somebody else. */
async function openBank() {
  const bank = openCounter();
  await startOrdinaryDay(bank);
  bank.answer('POST /api/login', pauls);
  for (const list of ['accounts/finacle', 'accounts/creditCards', 'transfers/beneficiaries/']) {
    bank.answer(`GET /api/${list}`, { body: [] });
  }
  // The phone is registered, but to another customer, which is what brings up the offer to
  // register it.
  bank.answer('POST /api/notifications/push-notification-device/registered-status', {
    body: { isDeviceRegistered: true, isDeviceRegisteredToCrmId: false },
  });
  playFetch(bank);
  jest.replaceProperty(env, 'LOCAL_SERVER', false);
  return bank;
}

/**
 * Logs in as Paul where the sensor, Quick Send and the messages are Jane's, and leaves them to her, until
 * he wants the sensor for himself.
 */
export async function meetNextCustomer(app: App, askForMoney: () => Promise<void>) {
  const bank = await openBank();
  await app.logIn('paul.reid');
  await app.sees('Register Device to Me');
  // Logging in and seeing the offer must not register the phone unasked.
  expect(bank.callsTo(registration)).toEqual([]);
  await app.press('No, Dismiss', 'Menu', 'Settings');
  // Both features are in use on this phone, yet for this customer the switches must be off.
  for (const name of [/^Quick Send/, /^Fingerprint/]) {
    expect(screen.getByRole('switch', { name, checked: false })).toBeOnTheScreen();
  }

  await app.press('Quick Send', 'Setup Quick Send');
  await app.sees("Another customer's Quick Send on this device will end.", 'Your username will be');
  await app.press('Cancel');

  // Giving up on it after a wrong password takes nothing from Jane.
  bank.answer('POST /api/login', wrongPassword);
  await app.press('Fingerprint Sign In');
  await app.sees("Another customer's Fingerprint Login on this device will end.");
  await app.type('Password', 'Moonlight');
  await app.press('Enable', 'Dismiss');
  // The right answer has to be back before the next login, or the fingerprint login further down
  // would be refused too.
  bank.answer('POST /api/login', pauls);

  await app.press('Back', 'Log Out', 'Yes');
  await app.hasTyped('USERNAME', 'paul.reid');
  await app.cannotPress('Login');
  // Refuses the sensor for one prompt only. The test needs just the prompt's text, which must name
  // the owner of Quick Send although another username stands in the login form.
  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  await askForMoney();
  await app.press('Send');
  expect(authenticateAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({ promptDescription: 'jane.brown' }),
  );
  await app.goBack();

  // The remembered name is cleared before the sensor is used.
  await app.type('USERNAME', '');
  await app.press('Fingerprint Login');
  await app.sees(', Marlon');
  // The bank answers any login with the same session, so only the request shows whose credentials
  // the sensor released.
  expect(bank.callsTo('/api/login').at(-1)?.body).toMatchObject({ username: 'jane.brown' });

  await app.press('No, Dismiss', 'Menu', 'Settings', 'Fingerprint Sign In');
  await app.type('Password', 'Sunshine1');
  await app.press('Enable', 'Auto-login With Fingerprint');
}
