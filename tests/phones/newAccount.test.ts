/*
 * Fills in an account application step by step, checking that the buttons stay blocked while an
 * answer or a consent is lacking. The application then fails, and the walk ends in a chat that
 * already holds a message about it.
 */
import { Platform } from 'react-native';
import { bank } from '@/shared/links/bank';
import { findTexts } from './onScreen';
import { walk } from './walk';

walk('through the four steps of a new account, refused, to an agent', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Open New Account', 'Savings Accounts', 'Summit Plan', 'Next');

  await app.press('Preferred ZAV Branch', 'KING STREET BRANCH');
  await app.press('Purpose Of Account', 'INVESTMENT', 'Source Of Funds', 'GIFT');
  await app.press('Source Of Income', 'WAGES');
  await app.type('Estimated Monthly Deposit', '250000');
  // YES has not been answered yet, which is enough to hold Next back.
  await app.cannotPress('Next');
  await app.press('YES', 'Next', 'Country Of Birth', 'JAMAICA');
  await app.pressEvery('No Button.');
  await app.press('Next', 'Summit Plan Agreement');
  await app.sees('I, Marlon Bennett ask');
  await app.press('the ZAV website');
  await app.noLongerSees('I, Marlon Bennett ask');
  // Android hands the website to another app, while the iPhone shows it inside this one, where it
  // must be closed before the walk can go on.
  if (Platform.OS === 'android') {
    expect(app.handedOver.addresses.at(-1)).toBe(bank.website);
  } else {
    await app.sees('ZAV Online');
    await app.press('Close');
  }

  await app.press('That I have read', 'That I hereby consent');
  await app.sees('TRN: 104582396');
  await app.cannotPress('Submit');
  await app.press('The details including my name', 'Submit');
  await app.press('Chat with Agent');
  const prepared = 'Hi, I had an issue with creating a Summit Plan account';
  await app.sees(prepared, 'a few more details?');
  // Exactly one, so the prepared message is not shown twice.
  expect(findTexts(prepared)).toHaveLength(1);
  await app.press('Close', 'Yes', 'Back to Accounts');
  await app.sees(', Marlon');
});
