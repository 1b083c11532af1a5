import { bankDay } from '@/mock/bankClock';
import { openBooks } from '@/mock/books';
import { cardOperations } from '@/mock/cards/cardOperations';
import { creditCards } from '@/mock/cards/creditCards';
import { merchantDetails } from '@/mock/payments/merchants';
import { pastPayments } from '@/mock/payments/pastPayments';
import { fxRates } from '@/mock/tools/fxRates';
import { dateTimeFormats } from '@/shared/dates/dates';
import { setUpQuickSend } from './setUpQuickSend';
import { stopwatch } from './stopwatch';

stopwatch('before the login, and Quick Send', async ({ app, bank, press, type }) => {
  bank.answer('POST /api/transfer/me-to-you', { body: { transferStatus: 'SUCCESS' } });

  await press('login → menu', 'More ...', 'ABM Locator');
  await type('a key in the search of the menu', 'Search the menu', 'p', 'Pension Calculator');
  await app.press('Clear search');
  await press('menu → locator', 'ABM Locator', 'MORE OPTIONS');
  await app.press('Currency Converter');
  await type("a key in the converter's amount", 'Enter Amount', '10000', '100.00');
  await app.goBack();
  await press('login → sign-up', 'SIGN UP', 'Sign Up for Mobile Banking');
  await app.goBack();

  await setUpQuickSend(app);
  await app.page.reload();
  await press('login → Quick Send', 'Quick Send', 'Step 1 of 2');
  await app.press('2');
  await press("a key of Quick Send's keypad", '5', '25');
  await press('Quick Send → recipients', 'Send', 'Step 2 of 2');
  await app.press('Keisha', 'Send');
  await app.type('Password', 'Sunshine1');
  // Here and in the top-up, the receipt waits on purpose until the full bar has been seen.
  await press('Quick Send → progress', 'Verify', 'Making sure');
  await app.sees('Successfully Sent!');
});

stopwatch('accounts and services', async ({ app, press }) => {
  await app.pressLogin();
  await press('terms → home', 'Accept', ', Marlon');
  await press('home → menu', 'Menu', 'Manage Accounts');
  await app.goBack();
  await app.press('Bank Accounts');
  await press('home → account', 'CHEQUING', 'TRANSACTIONS (JMD)');
  await app.press('More');
  await press('account → statements', 'View Statements', 'Statement Date');
  await press('statements → account', 'Back', 'TRANSACTIONS (JMD)');
  await press('account → home', 'Back', 'Bank Accounts');

  await app.press('Menu');
  await press('menu → inbox', 'Offers and Alerts', 'MESSAGES');
  await app.press('Back', 'Menu');
  await press('menu → settings', 'Settings', 'Marlon Bennett');
  await app.press('Back', 'Menu', 'Profile');
  await press('menu → profile', 'Update Email Address', 'PROFILE MANAGEMENT');
  await app.press('Close', 'Yes', 'Menu', 'Support');
  await press('menu → FAQ', 'FAQ', 'General Questions');
  await app.press('Back');
  await press('home → chat', 'Live Chat', 'Welcome to Live Chat');
});

stopwatch('transfers, bills and top-ups', async ({ app, bank, press, type }) => {
  bank.answer('POST /api/transfer/me-to-me', { body: { transferStatus: 'SUCCESS' } });
  bank.answer('POST /api/payment', { body: [{ status: 'Success', txnCode: '000', amount: 25 }] });
  bank.answer('GET /api/payments/history', { body: pastPayments('2026-01-01', '2026-03-31') });
  const card = creditCards[0]?.serialNumber ?? '';
  bank.answer(`GET /api/accounts/cc/${card}/50/details`, {
    body: await cardOperations(openBooks()).getCreditCardDetails(card),
  });
  bank.answer('GET /api/fxrates/USD/JMD', { body: fxRates() });
  for (const provider of ['DTOP', 'FTOP']) {
    bank.answer(`GET /api/payments/merchantDetails/${provider}`, {
      body: merchantDetails(provider),
    });
  }
  await app.logIn();

  await press('home → transfer', 'Transfer', 'TRANSFER FROM');
  await app.press('CHEQUING');
  await press('transfer → destinations', 'Next', 'TRANSFER TO');
  await app.choose('•••1907');
  await press('transfer → amount', 'Next', 'MAKE TRANSFER');
  await type("a key in a transfer's amount", /^Send, /, '2500', '25.00');
  await app.press('Next');
  await press('transfer → receipt', 'Submit', 'Successfully Sent!');
  await press('receipt → home', 'Back to Accounts', ', Marlon');

  await press('home → bills', 'Bill Pay', 'Select Payee');
  await app.press('Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Landline');
  await type("a key in a bill's amount", /^Bill 1, /, '2500', '25.00');
  await app.press('Make Payment');
  await press('bills → receipt', 'Submit', 'Payment Successful!');
  await app.press('Back to Accounts');

  await press('home → top-up', 'Top-Up', 'Select phone number');
  await app.press('1 From', 'CHEQUING', '2 To', 'Keisha', '3 Amount', 'JMD 500');
  await press('top-up → progress', 'Send', 'Making sure');
  await app.press('Back to Accounts', 'Menu', 'Pay Bill');
  await press('menu → history', 'Bill Payment History', 'Pending');
  await app.press('Close', 'Credit Cards');
  await app.choose('•••3026');
  await app.sees('USD 18,750.00');
  await press("card → card's bill", 'PAY CC BILL', 'PAY CREDIT CARD BILL');
  await app.press('FROM', '•••8265');
  await type("a key in a card's bill", 'Enter amount you would like to pay', '2500', '25.00');
  await app.press('Pay This Bill');
  await press("card's bill → receipt", 'Submit', 'Payment Successful!');
});

stopwatch('recipients, auto-payments and a new account', async ({ app, bank, press }) => {
  bank.answer('POST /api/payments/recurring', {});
  bank.answer('POST /api/newAccount/existing/submitApplication', {
    body: { submitted: true, complete: true, accountNumber: '555000111' },
  });
  await app.logIn();

  await app.press('Menu', 'Transfer');
  await press('menu → beneficiaries', 'Edit/Delete Beneficiary', 'Keisha');
  await app.press('Back', 'Menu', 'Pay Bill');
  await press('menu → payees', 'Edit/Delete', 'Landline');
  await app.press('Back', 'Menu', 'Pay Bill');
  await press('menu → merchants', 'Add Payee', 'Select Merchant');
  await app.press('Close', 'Yes', 'Menu', 'Pay Bill');

  await press('menu → auto-payments', 'Auto-Payment', 'Set-Up Auto-Payment');
  await press('auto-payments → form', 'Set-Up Auto-Payment', 'Select Start Date');
  await app.press('Payee', 'Landline', 'From', 'CHEQUING', 'Payment Frequency', 'Weekly');
  await app.type('Amount', '1,500.00');
  await app.press('Start Date', bankDay({}, dateTimeFormats.date.extended), 'Installments');
  await app.type('Installments', '3');
  await app.press('Review');
  await press('auto-payment → receipt', 'Confirm', 'Auto-Payment Created');
  await app.press('Back to Accounts', 'Menu');

  await press('menu → new account', 'Open New Account', 'SELECT ACCOUNT TYPE');
  await app.press('Savings Accounts', 'Summit Plan');
  await press('new account → form', 'Next', 'Purpose Of Account');
  await app.press('Preferred ZAV Branch', 'KING STREET BRANCH');
  await app.press('Purpose Of Account', 'INVESTMENT', 'Source Of Funds', 'GIFT');
  await app.press('Source Of Income', 'WAGES');
  await app.type('Estimated Monthly Deposit', '250000');
  await app.press('YES', 'Next', 'Country Of Birth', 'JAMAICA');
  for (const no of await app.page.getByRole('radio', { name: 'No Button.' }).all())
    await no.click();
  await app.press('Next', 'That I have read', 'That I hereby consent', 'The details including');
  await press('new account → receipt', 'Submit', 'Account Successfully Opened');
});
