/*
 * Plays a customer's way through the bill payment screens: several bills at once, a card paid
 * across currencies, and auto-payments from set-up to deletion. Cases run with `journey` rely on
 * the mock bank's own figures, so the expected sums follow from its balances and rates. Those run
 * with `bankJourney` also hold `bank`, swap its answers in the middle of a case and read back the
 * calls it recorded. An answer must be in place before the press that asks for it, so the order of
 * lines within a case matters.
 */
import { bankDay, bankTime } from '@/mock/bankClock';
import { bankOperations } from '@/mock/bankOperations';
import { openBooks } from '@/mock/books';
import { accountNumbers } from '@/mock/customer';
import { autoPayments } from '@/mock/payments/autoPayments';
import { merchantDetails } from '@/mock/payments/merchants';
import { pastPayments } from '@/mock/payments/pastPayments';
import { payees } from '@/mock/payments/payees';
import { date, dateTimeFormats, toBankDay } from '@/shared/dates/dates';
import { caller } from '../bank/caller';
import { firstChallenge } from '../bank/challenges';
import type { Bank } from '../bank/startBank';
import { payee } from '../samples';
import type { App } from './App';
import { hit } from './hit';
import { bankJourney, journey } from './journey';

const amountOf = (bill: number) => new RegExp(`^Bill ${bill}, `);
const today = bankDay({}, dateTimeFormats.date.extended);
const cardAmount = 'Enter amount you would like to pay';

const inside = bankOperations(openBooks(), caller());

async function fillBill(app: App, bill: number, source: string, payee: string, amount: string) {
  await app.press(`Source of bill ${bill}`, source, `Payee of bill ${bill}`, payee);
  await app.type(amountOf(bill), amount);
}

/**
 * Matches by beginning, so that query strings and ids may follow. '/api/payment' therefore also
 * takes in '/api/payments/recurring' sent with the same method; a case that counts payments must
 * not order an auto-payment too.
 */
const asked = (bank: Bank, method: string, beginning: string) =>
  bank.calls.filter(call => call.method === method && call.path.startsWith(beginning));

/** So long ago. */
const day = (months: number, days = 0) =>
  toBankDay(bankTime().subtract({ months }).subtract({ days }));

const failure = (status: number) => ({ status, body: { status: String(status) } });

journey('four bills are paid at once, and found in the history', async ({ app }) => {
  await app.logIn();
  await app.press('Bill Pay');
  await app.press('Payee of bill 1', 'NWC', 'Source of bill 1', 'GOLD');
  await app.sees('Payments to this merchant using a Credit Card are not allowed.');
  // The refused card does not stay as the source, so even with payee and amount filled in the bill
  // can't be paid until another source is chosen.
  await app.type(amountOf(1), '70,000.00');
  await app.cannotPress('Make Payment');
  await app.sees('From (required)');
  await app.press('Source of bill 1', 'CHEQUING', 'Add Another Bill');
  // Both bills draw on the same account of 74,000.00: 70,000.00 and 4,000.01 together are one cent
  // too much, though either would fit alone.
  await fillBill(app, 2, 'CHEQUING', 'Landline', '4,000.01');
  await app.sees('Amount exceeds available balance.');
  await app.cannotPress('Make Payment');
  await app.type(amountOf(2), '1,000.00');
  await app.press('Add Another Bill', 'Add Another Bill');
  await app.cannotPress('Add Another Bill');
  await fillBill(app, 3, 'GOLD', 'Car Loan', '9.00');
  await fillBill(app, 4, 'CHEQUING', 'Credit Card Bill 2', '30.00');
  // Removing the third bill moves the fourth up, so the new one is number 4 again. The total is
  // 70,000.00 + 1,000.00 + 30.00, without the removed 9.00.
  await app.press('Remove Bill #3', 'Add Another Bill');
  await app.sees('TOTAL PAYMENT: JMD 71,030.00');
  await app.isAccessible();
  await fillBill(app, 4, 'GOLD', 'Car Loan', '0.50');

  await app.press('Make Payment');
  await app.sees('Bill: Credit Card Bill 2', 'From: Zav Visa Gold (8814)', 'JMD 71,030.50');
  await app.press('Submit');
  await app.sees('Payment Successful!', 'JMD 70,000.00');
  await app.isAccessible();
  await app.press('Pay Another Bill');
  await app.noLongerSees('Bill Payment #2');
  await app.press('Source of bill 1');
  // Of 74,000.00, the three bills from this account took 71,030.00. The 0.50 went to the card and
  // leaves this balance alone.
  await app.sees('2,970.00');
  await app.press('CHEQUING', 'Close', 'Yes');

  await app.press('Menu', 'Pay Bill', 'Bill Payment History');
  await app.sees('JMD 70,000.00');
  await app.isAccessible();
  await app.press('Failed');
  await app.pressTwice('MORE DETAILS');
  await app.noLongerSees('JMD 70,000.00');
  await app.press('Show Payments Before');
  await app.sees('Show Payments Before');
  await app.sees('•••0276');
  expect((await app.share('SHARE RECEIPT')).title).toBe('ZAV Mobile Bill Payment Receipt');
  await app.goBack();
  await app.sees(', Marlon');
});

journey('a card in dollars is paid from an account in Jamaican dollars', async ({ app }) => {
  await app.logIn();
  await app.press('Credit Cards');
  await app.choose('•••3026');
  await app.sees('USD 18,750.00');
  await app.press('PAY CC BILL', 'Minimum Payment');
  await app.cannotPress('Pay This Bill');
  await app.press('FROM', '•••8265');
  await app.sees('Insufficient funds available on the selected account.');
  // The amount is in the card's dollars; the account pays JMD 12,470.00 for 100.00, which is a
  // rate of 124.70.
  await app.type(cardAmount, '100.00');
  await app.noLongerSees('Insufficient funds');
  await app.sees('JMD 12,470.00');
  await app.isAccessible();

  await app.press('Pay This Bill');
  await app.sees('Pay: JMD 12,470.00', 'From: Chequing (•••8265)');
  await app.press('Submit');
  await app.sees('Payment Successful!');
  await app.noLongerSees('Pay Another Bill');
  await app.press('Back to Accounts', 'Bill Pay');
  await app.sees('Select Payee');
});

journey('an auto-payment is set up, changed and ended', async ({ app }) => {
  await app.logIn();
  await app.press('Menu', 'Pay Bill', 'Auto-Payment');
  await app.sees('JPS 14 HOPE RD');
  await app.isAccessible();
  await app.press('Set-Up Auto-Payment', 'Payee', 'NWC');
  await app.sees('This payee already has an active auto-payment configured.', 'Select Bill');
  await app.press('Payee', 'Landline', 'From', 'CHEQUING', 'Payment Frequency', 'Weekly');
  await app.type('Amount', '1,500.00');
  await app.press('Start Date', today, 'Installments');
  await app.cannotPress('Review');
  await app.type('Installments', '003');
  await app.sees('Your weekly bill payment will be paid 3 times');
  await app.isAccessible();
  await app.press('Review');
  await app.sees('No. of Installments: 3', 'Amount: JMD 1,500.00');
  await app.press('Confirm');
  await app.sees('Auto-Payment Created');
  await app.isAccessible();
  await app.press('Set-Up Another');
  await app.sees('Select Bill', 'Select Start Date');
  await app.goBack();

  await app.press('EDIT Landline');
  await app.hasTyped('Amount', '1,500.00');
  await app.isAccessible();
  await app.cannotPress('UPDATE');
  await app.type('Amount', '1,750.00');
  await app.press('UPDATE');
  await app.sees('Auto-Payment has been updated successfully.', 'JMD 1,750.00');
  await app.press('DELETE DIGICEL', 'Yes');
  await app.noLongerSees('DIGICEL');

  await app.press('Close', 'Menu', 'Pay Bill', 'Edit/Delete', 'AUTO-PAYMENT');
  await hit(app.page.getByRole('radio', { name: /^Landline JMD/ }));
  await app.isAccessible();
  // click() fails when more than one element matches, so buttons inside an inert part of the page
  // and hidden ones are left out.
  await app.page
    .locator('button:not([inert] *)', { hasText: 'DELETE' })
    .filter({ visible: true })
    .click();
  await app.sees('The remaining 3 payments will not be made.');
  await app.press('Yes');
  await app.sees('Auto-Payment was successfully deleted.');
  await app.noLongerSees('JMD 1,750.00');
});

bankJourney('what is shown is sent, once, and again only for a code', async ({ app, bank }) => {
  // Without a passcode the bank answers with a challenge, with one it reports both bills as
  // failed. One submission thus takes two requests, and their bodies can be compared.
  bank.answer('POST /api/payment', ({ headers }) =>
    headers['x-rsa-passcode']
      ? { body: [{ status: 'Failed' }, { status: 'Failed' }] }
      : firstChallenge,
  );
  // With the same id on these payees, only the nickname still tells one card from another.
  const cardsUnderOneId = payees.map(it => (it.bnfId === 'CCCT' ? { ...it, payeeId: 7 } : it));
  bank.answer('GET /api/payments/payees', { body: cardsUnderOneId });
  await app.logIn();
  await app.press('Bill Pay');
  await app.press('Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Credit Card Bill 2');
  // The payees arrive anew while one is chosen. The bill must keep its card, though the id alone
  // no longer says which one that is.
  await app.untilAnswered('/api/payments/payees', () => app.pull('Bill Payment #1'));
  await app.type(amountOf(1), '25.50');
  await app.press('Add Another Bill', 'Payee of bill 2');
  // The card that bill 1 already pays is closed to bill 2, while its namesake with the same id can
  // still be chosen.
  await app.cannotPress('Credit Card Bill 2');
  await app.press('Credit Card Bill', 'Payee of bill 2', 'Mama');
  await app.press('Source of bill 2', 'ZAV INTL');
  await app.type(amountOf(2), '3.00');
  // One bill is in JMD and the other, from the card, in USD, so there is no single sum to show.
  await app.noLongerSees('TOTAL PAYMENT');
  await app.pressTwice('Make Payment');
  await app.pressTwice('Submit');
  await app.giveTokenCode();
  await app.sees('Your bill payments were all unsuccessful.', 'Bill Payment #2');

  const paymentDetails = [
    {
      accountNumber: accountNumbers.chequing,
      payeeId: 7,
      payeeNickname: 'Credit Card Bill 2',
      amount: 25.5,
    },
    {
      accountNumber: '541877******3026',
      serno: '2104817',
      payeeId: 1392245,
      payeeNickname: "Mama's Light Bill",
      amount: 3,
    },
  ];
  const sent = asked(bank, 'POST', '/api/payment').map(({ body }) => body);
  // Exactly two requests: one that was challenged and one with the code. The doubled presses on
  // both buttons add none, and the code changes nothing in the body.
  expect(sent).toEqual([{ paymentDetails }, { paymentDetails }]);

  // The history is the way to know, and it can fail as well.
  bank.answer('POST /api/payment', failure(502));
  bank.answer('GET /api/payments/history', failure(500));
  await app.noLongerSees('Your bill payments were all unsuccessful.');
  await app.press('Make Payment', 'Submit', 'Check History');
  await app.sees('Unable To Retrieve Your Bill Payments');
  // Each request takes the next list: one day's payments for the retry, then nothing for the
  // period before it.
  const periods = [pastPayments('2026-01-05', '2026-01-05'), []];
  bank.answer('GET /api/payments/history', () => ({ body: periods.shift() }));
  await app.untilAnswered(`endDate=${day(3, 1)}`, () => app.press('Retry'));
  await app.sees('JMD 5,200.00');
  // The failed request and its retry ask for the same three months. The next period ends one day
  // before those begin, so no day is fetched twice or left out.
  expect(asked(bank, 'GET', '/api/payments/history').map(({ path }) => path.split('?')[1])).toEqual(
    [
      `fromDate=${day(3)}&endDate=${day(0)}`,
      `fromDate=${day(3)}&endDate=${day(0)}`,
      expect.stringContaining(`endDate=${day(3, 1)}`),
    ],
  );
});

bankJourney("a card is paid only at the rate of its source's currency", async ({ app, bank }) => {
  const account = (await inside.getFinacleAccounts()).find(it => it.accountType === 'CHEQUING');
  const accountIn = (currency: string, accountNumber: string) => ({
    ...account,
    currency,
    accountNumber,
  });
  // One unit of the base currency costs `units` JMD, under both rate codes: at 200, JMD 1,600.00
  // comes to GBP 8.00.
  const rates = (baseCurrency: string, units: number) => ({
    body: ['CNS', 'CNB'].map(rateCode => ({
      baseCurrency,
      counterCurrency: 'JMD',
      rateCode,
      units,
    })),
  });
  const [card] = await inside.getCreditCardAccounts();
  bank.answer('GET /api/accounts/creditCards', { body: [{ ...card, currency: 'JMD' }] });
  bank.answer('GET /api/accounts/finacle', failure(500));
  bank.answer(`GET /api/accounts/cc/${card?.serialNumber}/50/details`, {
    body: await inside.getCreditCardDetails(card?.serialNumber ?? ''),
  });
  // The dollar rate stays on its way until `answerForDollars` is called, long after the source has
  // changed to the account in pounds.
  const answerForDollars = bank.holdBack('GET /api/fxrates/JMD/USD', rates('USD', 160));
  bank.answer('GET /api/fxrates/JMD/GBP', failure(500));
  await app.logIn();
  await app.press('Credit Cards');
  await app.choose('•••3026');
  await app.sees('18,750.00');
  await app.press('PAY CC BILL');
  bank.answer('GET /api/accounts/finacle', {
    body: [accountIn('USD', '100001111'), accountIn('GBP', '100002222')],
  });
  await app.press('Error loading your bank', 'FROM', '•••1111', 'FROM', '•••2222');
  await app.type(cardAmount, '1,600.00');
  await app.sees('Unable to retrieve the exchange rate.');
  await app.cannotPress('Pay This Bill');

  bank.answer('GET /api/fxrates/JMD/GBP', rates('GBP', 200));
  await app.press('Unable to retrieve');
  await app.sees('GBP 8.00');
  // The late dollar rate must not touch the payment in pounds. At 160 the same JMD 1,600.00 would
  // come to 10.00, so the amount of 8 sent below proves which rate was used.
  await app.untilAnswered('/api/fxrates/JMD/USD', answerForDollars);
  await app.press('Pay This Bill');
  await app.untilAnswered('/api/payment', () => app.press('Submit'));
  expect(asked(bank, 'POST', '/api/payment').map(({ body }) => body)).toMatchObject([
    { paymentDetails: [{ accountNumber: '100002222', amount: 8 }] },
  ]);
});

bankJourney(
  'an auto-payment waits for the others only after a lost answer',
  async ({ app, bank }) => {
    const list = 'GET /api/payments/recurring/active';
    const order = 'POST /api/payments/recurring';
    const [water] = autoPayments();
    // The list stays unanswered, yet the first order can be reviewed and sent. The bank's 409 is
    // then what reveals an existing auto-payment.
    bank.answer(list, { hangs: 'before' });
    bank.answer(order, failure(409));
    await app.logIn();
    await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'Set-Up Auto-Payment');
    await app.type('Amount', '1,500.00');
    await app.press('Payee', 'Landline', 'From');
    await app.choose('•••3026');
    await app.press('Payment Frequency', 'Weekly', 'Start Date', today, 'Installments');
    await app.type('Installments', '3');
    await app.press('Review');
    await app.sees('Amount: USD 1,500.00');
    await app.press('Confirm');
    await app.sees('An auto-payment already exists for this payee.');

    // After a 500 nobody knows whether the order was carried out, so from here on a review first
    // asks for the list. If that request fails, the review still opens.
    bank.answer(order, failure(500));
    await app.press('Review', 'Confirm');
    await app.sees('Please check your auto-payments to see whether this was carried out');
    bank.answer(list, failure(500));
    await app.press('Okay', 'Review');
    await app.sees('Amount: USD 1,500.00');
    // The same auto-payment under the new payee's name: the list will show that the order with the
    // lost answer did go through.
    const tellOthers = bank.holdBack(list, {
      body: [{ ...water, trqd: { ...water?.trqd, payeeNickname: 'Landline' } }],
    });
    await app.press('Cancel', 'Review');
    await app.sees('One moment please');
    // Neither ten seconds nor closing and reopening the review ends the wait; only the list's
    // answer does.
    await app.page.clock.fastForward(10_000);
    await app.press('Cancel', 'Review');
    await app.sees('One moment please');
    tellOthers();
    await app.sees('This payee already has an active auto-payment configured.');
    await app.isFreeOfMessages('Review');
    // The 409 and the 500 account for both orders. None of the later reviews has sent another.
    expect(asked(bank, 'POST', '/api/payments/recurring')).toHaveLength(2);

    bank.answer(`DELETE /api/payments/recurring/cancel/${water?.reqId}`, failure(404));
    await app.press('Close', 'Yes');
    // Set before the deletion, because its refusal makes the app load the list again: the customer
    // sees both the error and that nothing is left.
    bank.answer(list, { body: [] });
    await app.press('DELETE Landline', 'Yes');
    await app.sees('Please try again.', 'No Auto-Payment Found');
  },
);

bankJourney('what has been saved is not kept waiting for its list', async ({ app, bank }) => {
  const [water] = autoPayments();
  const card = (await inside.getCreditCardAccounts()).find(it => it.cardNumber.endsWith('1057'));
  bank.answer('GET /api/payments/recurring/active', { body: [water] });
  bank.answer(`PUT /api/payments/recurring/${water?.reqId}`, {});
  await app.logIn();
  // The first load has to be answered before the failure is set, so that payees are already known
  // when the refresh fails. Editing below works with those.
  await app.untilAnswered('/payees', () => app.press('Bill Pay'));
  bank.answer('GET /api/payments/payees', failure(500));
  await app.pull('Bill Payment #1');
  await app.sees('Error loading your payees.');
  await app.press('Close', 'Yes', 'Menu', 'Pay Bill', 'Auto-Payment', 'EDIT NWC');
  await app.type('Installments', '8');
  // From here the list gets no answer, so the success message and the 8 in the reopened form can't
  // come from a fresh one.
  bank.answer('GET /api/payments/recurring/active', { hangs: 'before' });
  await app.press('UPDATE');
  await app.sees('Auto-Payment has been updated successfully.');
  // Whoever changes it once more must not send the old terms back.
  await app.press('EDIT NWC');
  await app.hasTyped('Installments', '8');
  await app.press('Close', 'Yes', 'Close', 'Credit Cards');
  await app.choose('•••8814');
  await app.press('PAY CC BILL');
  await app.sees('Pay This Bill');
  await app.press('Back', 'Back');

  bank.answer(`GET /api/accounts/cc/${card?.serialNumber}/50/details`, {
    body: await inside.getCreditCardDetails(card?.serialNumber ?? ''),
  });
  bank.answer('GET /api/payments/merchantDetails/CCCT', { body: merchantDetails('CCCT') });
  bank.answer('GET /api/payments/payees', { body: payees });
  bank.answer('POST /api/payments/payees', {});
  await app.choose('•••1057');
  await app.press('PAY CC BILL', 'Add Card');
  await app.type('CARD NUMBER', '4765330000001057');
  await app.type('Bill Nickname', 'Signature');
  // The same for payees: the new card's list never arrives, and saving must still be confirmed and
  // lead back to the card.
  bank.answer('GET /api/payments/payees', { hangs: 'before' });
  await app.press('Save');
  await app.sees('Your payee has been successfully added.', 'PAY CC BILL');
});

bankJourney('auto-payments that the bank refuses stay as they are', async ({ app, bank }) => {
  const [water, light] = autoPayments();
  // Its nickname matches no payee, which is what later keeps UPDATE closed.
  const orphan = { ...light, trqd: { ...light?.trqd, payeeNickname: 'Old Flat' } };
  bank.answer('GET /api/payments/recurring/active', failure(500));
  bank.answer(`PUT /api/payments/recurring/${water?.reqId}`, failure(404));
  bank.answer('GET /api/accounts/finacle', failure(500));
  bank.answer('GET /api/payments/payees', failure(500));
  await app.logIn();
  await app.press('Bill Pay');
  await app.sees('Error loading your bank accounts');
  bank.answer('GET /api/accounts/finacle', { body: await inside.getFinacleAccounts() });
  await app.press('Error loading your bank', 'AUTO-PAYMENT');
  await app.sees('Unable To Retrieve Your Auto-payments');
  bank.answer('GET /api/payments/recurring/active', { body: [water, orphan] });
  await app.press('Retry', 'Set-Up Auto-Payment');
  await app.sees('Error loading your payees');
  bank.answer('GET /api/payments/payees', { body: payees });
  await app.press('Error loading your payees', 'Payee', 'Landline', 'Close', 'Yes', 'EDIT NWC');
  await app.type('Installments', '8');
  await app.press('UPDATE');
  await app.sees('Auto-Payment was not found.');
  // A refused change leaves the form as it was typed, so it can be sent again or corrected.
  await app.hasTyped('Installments', '8');
  expect(asked(bank, 'PUT', '/api/payments/recurring').map(({ body }) => body)).toMatchObject([
    { payeeId: 1389077, accountNumber: accountNumbers.chequing, amount: 52, noOfInstances: 8 },
  ]);

  // Ending on the very day of the next payment leaves exactly one to be made.
  const nextDay = date(water?.trqd.date).format(dateTimeFormats.date.extended) ?? '';
  await app.press('End Date Button', 'End Date, Select', nextDay);
  await app.sees('Your daily bill payment will be paid 1 times');

  await app.press('Close', 'Yes', 'EDIT Old Flat');
  await app.type('Installments', '8');
  await app.sees('This payee is no longer among your payees.');
  await app.cannotPress('UPDATE');

  // Once a payee bears the nickname, the reopened form can be updated. The last press is itself
  // the check, as the button could not be pressed before.
  bank.answer('GET /api/payments/payees', { body: [...payees, payee(7, 'Old Flat')] });
  await app.press('Close', 'Yes', 'EDIT Old Flat');
  await app.type('Installments', '8');
  await app.press('UPDATE');
});
