import type { App } from '../journeys/App';

/** From the login to the keypad. */
export async function setUpQuickSend(app: App) {
  await app.press('Quick Send', 'Setup Quick Send', 'Enable');
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify', 'Quick Send Account', 'CHEQUING', 'Select Account');
  await app.sees('Quick Send has been enabled!');
}
