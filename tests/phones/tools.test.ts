/*
 * Takes the branch finder and the converter before logging in, and the profile and the sign-in
 * settings after it. The later steps lean on the earlier ones: the sensor login works because it
 * was enabled before the session ran out.
 */
import { hasHardwareAsync } from 'expo-local-authentication';
import { Platform } from 'react-native';
import { walk } from './walk';

// Set while the file loads, so the sensor is there before `walk` imports the app inside its test.
jest.mocked(hasHardwareAsync).mockResolvedValue(true);

walk('to a branch, through the rates, the profile and the settings', async ({ app }) => {
  await app.press('More', 'ABM Locator');
  await app.sees('ABMs near you', '~0.3km');
  await app.press('Get Directions');
  // The comma between latitude and longitude has to arrive escaped, as %2C.
  expect(app.handedOver.addresses.at(-1)).toContain('destination=18.0087%2C-76.7858');
  await app.press('Half Way Tree Branch', 'Currency Converter');
  await app.type('Enter Amount', '10000');
  await app.press('USD');
  await app.sees('17,021.00');
  await app.goBack();

  await app.logIn();
  await app.press('Dismiss', 'Menu', 'Profile', 'Update Email Address');
  await app.type('Cellphone Number', '18765550123');
  await app.press('Update');
  await app.sees('updated successfully');
  // The eleven digits typed above come back grouped, and Update can no longer be pressed.
  await app.hasTyped('Cellphone Number', '+1 876 555 0123');
  await app.cannotPress('Update');
  await app.press('Close', 'Yes');

  const signIn = Platform.OS === 'ios' ? 'Touch ID' : 'Fingerprint Sign In';
  await app.press('Menu', 'Settings', signIn);
  await app.type('Password', 'Sunshine1');
  await app.press('Enable', 'Password Prompt', 'Monthly');
  // The session runs out, and the sensor opens the next one.
  await app.wait(12 * 60_000);
  await app.press(Platform.OS === 'ios' ? 'Touch ID Login' : 'Fingerprint Login');
  await app.press('Menu', 'Settings', signIn);
  // Pressing the switch a second time turns the sensor login off, and its two options go with it.
  await app.noLongerSees('Auto-login', 'Password Prompt');
  await app.press('Back', 'Log Out', 'Yes');
  await app.hasTyped('USERNAME', 'jane.brown');
});
