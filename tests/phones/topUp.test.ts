/*
 * Adds a recipient in the middle of a top-up and picks it by its new nickname. The receipt must
 * show the 500.00 of credit and a total of 625.00, and "Top-Up Again" must start with all three
 * choices empty.
 */
import { walk } from './walk';

walk('a phone that is added on the way gets its credit', async ({ app }) => {
  await app.logIn();
  await app.press('Top-Up', '1 From');
  await app.choose('•••8265');
  await app.press('2 To', 'Add New Recipient', 'Flow');
  await app.type('Mobile Number', '8765550101');
  await app.type('Recipient Nickname', 'Mum');
  await app.press('Add');
  await app.choose('Mum');
  await app.press('3 Amount', 'JMD 500', 'Send');
  await app.sees('8765550101', '$500.00', 'JMD 625.00');
  await app.press('Top-Up Again');
  await app.sees('Select account', 'Select phone number', 'Select top-up amount');
});
