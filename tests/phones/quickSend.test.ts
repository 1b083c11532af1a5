import { hasHardwareAsync } from 'expo-local-authentication';
import { walk } from './walk';

walk('Quick Send is set up by way of the settings, and then sends by sensor', async ({ app }) => {
  await app.press('Quick Send', 'Setup Quick Send');
  await app.sees('Please setup biometric access for your device');
  jest.mocked(hasHardwareAsync).mockResolvedValue(true);
  await app.leaveAndComeBack();
  await app.sees('Your Quick Actions will be securely verified using');
  await app.press('Enable');
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify', 'Quick Send Account', 'CHEQUING', 'Select Account');
  await app.sees('Quick Send has been enabled!');

  await app.press('2', '5', 'Send');
  await app.choose('Keisha');
  await app.type('For', 'Lunch');
  await app.press('Send');
  await app.sees('Successfully Sent!', 'JMD 25.00', 'Keisha Morgan');
  await app.press('Back to Login');
  await app.sees('Remember Me');
});
