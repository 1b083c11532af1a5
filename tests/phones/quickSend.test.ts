/*
 * Sets up Quick Send on a phone that at first has no sensor, abandons the first attempt, completes
 * a second and sends money without a full login.
 */
import { hasHardwareAsync } from 'expo-local-authentication';
import type { App } from './App';
import { walk } from './walk';

async function verify(app: App) {
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify');
}

walk('Quick Send is set up by way of the settings, and then sends by sensor', async ({ app }) => {
  await app.press('Quick Send', 'Setup Quick Send');
  await app.sees('Please setup biometric access for your device');
  // The sensor appears while the customer is away, and the app must notice it on return.
  jest.mocked(hasHardwareAsync).mockResolvedValue(true);
  await app.leaveAndComeBack();
  await app.sees('Your Quick Actions will be securely verified using');
  await app.press('Enable');
  await verify(app);
  await app.sees('Quick Send Account');
  // Left idle at the choice of account, the setup is dropped, so it starts over below, password
  // included.
  await app.sleep(10);
  await app.noLongerSees('Quick Send Account');

  await app.press('Quick Send', 'Setup Quick Send', 'Enable');
  await verify(app);
  await app.press('Quick Send Account', 'CHEQUING', 'Select Account');
  await app.sees('Quick Send has been enabled!');

  // The keys give whole dollars: 2 and then 5 become JMD 25.00.
  await app.press('2', '5', 'Send');
  await app.choose('Keisha');
  await app.type('For', 'Lunch');
  await app.press('Send');
  await app.sees('Successfully Sent!', 'JMD 25.00', 'Keisha Morgan');
  await app.press('Back to Login');
  await app.sees('Remember Me');
});
