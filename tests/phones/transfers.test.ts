/*
 * Sends two transfers in one session, the second started from the receipt of the first, so its
 * balance already reflects the first.
 */
import { walk } from './walk';

/**
 * Matches the start of the label alone, so one pattern serves both transfers.
 */
const amountField = /^Send, /;

walk('money goes to another customer and to another bank, with receipts', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Transfer', 'Make Transfer');
  await app.cannotPress('Next');
  await app.choose('•••8265');
  await app.press('Next', 'OTHER ZAV', 'Sherene', 'Next', 'Transfer Currency', 'USD');
  await app.type(amountField, '100.00');
  // 100.00 USD at 124.70 makes 12,470.00 JMD.
  await app.sees('JMD 12,470.00');
  await app.type('FOR', 'School fees');
  await app.press('Next', 'Submit');
  await app.sees('Successfully Sent!', 'USD 100.00', 'School Fees');
  expect(await app.share('Share Receipt')).toMatchObject({ title: 'ZAV Mobile Transfer Receipt' });

  await app.press('Transfer Again', 'OTHER BANK', 'Landlord', 'Next', 'RTGS', 'OKAY');
  await app.sees('61,530.00');
  await app.type(amountField, '61,530.00');
  // Typing the full 61,530.00 just seen is refused, while 500.00 passes.
  await app.sees('Amount exceeds available balance.');
  await app.type(amountField, '500.00');
  await app.press('Next', 'Submit');
  await app.sees('Successfully Sent!', 'Rohan Dacosta', 'JMD 198.95');
  await app.press('Back to Accounts', 'Log Out', 'Yes');
  await app.sees('Forgot Password?');
  // A receipt was shared on the way, yet no copy may remain after logging out.
  expect([...app.handedOver.copies]).toEqual([]);
});
