/*
 * Walks through bill payment in one session: a bill, an auto-payment changed, deleted and created
 * anew, a card's bill, and a receipt shared from the history. The steps build on one another, so
 * the sum paid first has to turn up again in the history at the end.
 */
import { walk } from './walk';

walk('a bill and a card are paid, auto-payments kept, a receipt shared', async ({ app }) => {
  await app.logIn();
  await app.press('Bill Pay', 'Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Landline');
  await app.type('Bill 1, THE CURRENT PAYMENT AMOUNT IS $0.00 JMD', '1,234.50');
  await app.press('Make Payment', 'Submit');
  await app.sees('Payment Successful!', 'JMD 1,234.50');

  await app.press('Pay Another Bill', 'AUTO-PAYMENT', 'EDIT NWC');
  await app.sees('Your daily bill payment will be paid 5 times');
  await app.type('Amount', '75.00');
  await app.press('UPDATE');
  await app.sees('JMD 75.00');
  await app.press('DELETE NWC', 'Yes');
  // The 75.00 typed above marks the edited entry, so its absence shows that this very one was
  // deleted.
  await app.noLongerSees('JMD 75.00');
  await app.press('Set-Up Auto-Payment', 'Payee', 'Landline', 'From', 'CHEQUING');
  await app.type('Amount', '625.00');
  await app.press('Payment Frequency', 'Weekly', 'Start Date', 'Friday, March 20', 'Installments');
  await app.type('Installments', '3');
  await app.press('Review', 'Confirm');
  await app.sees('Auto-Payment Created');

  await app.press('Back to Accounts', 'Credit Cards');
  await app.choose('•••3026');
  await app.sees('USD 18,750.00');
  await app.press('PAY CC BILL', 'FROM', '•••8265');
  await app.type('Enter amount you would like to pay', '100.00');
  await app.press('Pay This Bill', 'Submit');
  // The card's balance is told in USD, yet the receipt is checked for a sum in JMD and not for the
  // 100.00 typed.
  await app.sees('Payment Successful!', 'JMD 12,470.00');

  await app.press('Back to Accounts', 'Menu', 'Pay Bill', 'Bill Payment History');
  await app.sees('JMD 1,234.50');
  expect((await app.share('SHARE RECEIPT')).title).toBe('ZAV Mobile Bill Payment Receipt');
});
