import type { App } from './App';

export const chosenPassword = 'Sunshine1!';

export async function fillIdentity(app: App) {
  await app.type('Last 4 Digits of Lumio/Debit Card Number', '5518');
  await app.press('TRN');
  await app.type('Enter your TRN', '104582396');
}

export async function fillPassword(app: App) {
  await app.type('Create Password', chosenPassword);
  await app.type('Confirm Password', chosenPassword);
}
