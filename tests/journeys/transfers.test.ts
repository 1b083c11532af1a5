/*
 * Sends money to an own account, to another customer and to another bank, and adds and deletes
 * beneficiaries. Each journey goes through the form as a customer does, then compares the messages
 * on the screen with the calls the bank received. The bank's answers are set before the press that
 * needs them, and a later answer replaces an earlier one for the same call. Calls that need a
 * token code are made twice, the second time with the code.
 */
import { accountNumbers } from '@/mock/customer';
import { fxRates } from '@/mock/tools/fxRates';
import { afterTokenCode, denial } from '../bank/challenges';
import type { Answer, Bank } from '../bank/startBank';
import type { App } from './App';
import { bankJourney, journey } from './journey';

const amountField = /^Send, /;

/**
 * Needs a logged-in app and stops at the amount. Before an account is chosen there is no way on,
 * which is checked on each use.
 */
async function startTransfer(app: App, from: string, tab: string, to: string) {
  await app.press('Menu', 'Transfer', 'Make Transfer');
  await app.cannotPress('Next');
  await app.press(from, 'Next', tab);
  await app.choose(to);
  await app.press('Next');
}

/**
 * The slash after `transfer` matters: it leaves out calls to `/api/transfers/beneficiaries`.
 */
const transfersAt = (bank: Bank) => bank.calls.filter(({ path }) => path.includes('/transfer/'));

journey('money goes to an own account, and the balances follow', async ({ app }) => {
  await app.logIn();
  await app.press('Transfer', 'CHEQUING');
  await app.isAccessible();
  await app.press('Next');
  await app.choose('•••1907');
  await app.press('Next');
  await app.cannotPress('Next');
  // One cent more than the balance of 74,000.00.
  await app.type(amountField, '74,000.01');
  await app.sees('Amount exceeds available balance. Please reduce the amount.');
  await app.noLongerSees('Next');
  await app.type(amountField, '1,000.00');
  // The hyphen is what is refused; the same note with a space passes below.
  await app.type('FOR', 'School-fees');
  await app.sees('Invalid note. Must contain only alphanumeric characters.');
  await app.cannotPress('Next');
  await app.type('FOR', 'School fees');
  await app.isAccessible();

  await app.press('Next', 'Submit');
  await app.sees('Successfully Sent!', 'JMD 1,000.00', 'Marlon Bennett / School Fees (•••1907)');
  await app.isAccessible();
  await app.press('Transfer Again');
  await app.sees('JMD 1,100.00');
  await app.cannotPress('Next');
  await app.isAccessible();
  await app.choose('•••1907');
  await app.press('Next');
  // 74,000.00 less the 1,000.00 just sent. The note of the last transfer must be gone too.
  await app.sees('73,000.00');
  await app.hasTyped('FOR', '');
});

bankJourney(
  'a transfer goes out once, and only a confirmed one has a receipt',
  async ({ app, bank }) => {
    // The bank gives no answer at all, so the app cannot know whether the money went and may only
    // advise a look at the balance.
    bank.answer('POST /api/transfer/me-to-me', { hangs: 'before' });
    // The account's screen thus opens with an error of its own, which the refusal further down has
    // to stand beside.
    bank.answer('GET /api/debitCard/status', { status: 500 });
    await app.logIn();
    await startTransfer(app, 'CHEQUING', 'MY ZAV', '•••1907');
    await app.type(amountField, '25.50');
    await app.pressTwice('Next');
    await app.pressTwice('Submit');
    await app.sees('One moment please');
    await app.goBack();
    await app.seesAtLast('Please check your account balance');
    await app.press('Check Account');
    await app.sees('BILL PAY');

    // One call in all: neither the second tap, nor going back, nor the long wait sent another. The
    // typed 25.50 goes out as a number, and the empty note as an empty text.
    expect(transfersAt(bank).map(({ body }) => body)).toEqual([
      {
        fromAccountNumber: accountNumbers.chequing,
        toAccountNumber: accountNumbers.savings,
        amount: 25.5,
        remarks: '',
        currency: 'JMD',
      },
    ]);

    // The reason outlasts what the account's screen has to say as it opens.
    const refusal = { transferStatus: 'FAILURE', details: 'The account is frozen.' };
    // The call itself succeeds and only `transferStatus` says no, so the app has to read the body
    // and show its `details`.
    bank.answer('POST /api/transfer/me-to-me', { body: refusal });
    await app.press('TRANSFER');
    await app.choose('•••1907');
    await app.isAccessible();
    await app.press('Next');
    await app.type(amountField, '25.50');
    await app.press('Next', 'Submit');
    await app.sees("Your card's status is unavailable.", 'The account is frozen.');
    await app.sees("There was a problem retrieving your card's status.");
  },
);

const sent: Answer = { body: { transferStatus: 'SUCCESS', transactionId: 'S7001' } };

bankJourney('US dollars reach another customer, but only with a code', async ({ app, bank }) => {
  bank.answer('GET /api/fxrates/JMD/USD', { body: fxRates() });
  await app.logIn();
  await app.press('Menu', 'Transfer', 'Make Transfer');
  // This account holds US dollars, which a transfer to another bank does not accept.
  await app.choose('•••7342');
  await app.press('Next', 'OTHER BANK', 'Landlord');
  await app.sees('For other bank transfers, your source account must be in JMD');
  await app.cannotPress('Next');
  // The message has no end, so it must leave the way on free.
  await app.press('Back', 'Next', 'Back', 'CHEQUING', 'Next', 'OTHER ZAV', 'Sherene', 'Next');
  await app.press('Transfer Currency', 'USD');
  // At 124.70 this is JMD 74,071.80, just above the 74,000.00 in the account. The 100.00 typed
  // next comes to 12,470.00 and fits.
  await app.type(amountField, '594.00');
  await app.sees('JMD 74,071.80', 'Amount exceeds available balance.');
  await app.type(amountField, '100.00');

  bank.answer('POST /api/transfer/me-to-you', denial);
  await app.press('Next', 'Submit');
  await app.sees('Action Restricted');
  await app.press('Cancel');
  bank.answer('POST /api/transfer/me-to-you', afterTokenCode(sent));
  // Cancelling at the code gives up that attempt, so the transfer is submitted afresh and asks for
  // a code again.
  await app.press('Next', 'Submit', 'CANCEL', 'Next', 'Submit');
  await app.giveTokenCode();
  await app.sees('Successfully Sent!', 'USD 100.00', 'Sherene Williams (•••2447)', 'S7001');
  expect(await app.share('Share Receipt')).toMatchObject({ title: 'ZAV Mobile Transfer Receipt' });
  // Going back from a receipt leads to the home screen and not to the form that was already sent.
  await app.goBack();
  await app.sees(', Marlon');

  const body = {
    fromAccountNumber: accountNumbers.chequing,
    beneficiaryId: 520519,
    amount: 100,
    remarks: '',
    currency: 'USD',
  };
  // The first call is denied, the second is cancelled at the code, the third asks for the code and
  // the fourth repeats it with the code. Only that one carries the passcode. The amount stays in
  // US dollars, as typed.
  expect(transfersAt(bank).map(call => [call.body, call.headers['x-rsa-passcode']])).toEqual([
    [body, undefined],
    [body, undefined],
    [body, undefined],
    [body, '123456'],
  ]);
});

bankJourney('another bank is paid on the day that the customer was told', async ({ app, bank }) => {
  /** Writes out a transfer at this time by the bank's clock, up to the choice of its way. */
  async function prepareAt(day: string, time: string, isBusinessDate = true) {
    // The app takes the time from this profile, so the hour of the machine that runs the journey
    // plays no part.
    const currentDateTime = `${day} ${time}:00.000`;
    const profile = { firstName: 'MARLON', lastName: 'BENNETT', currentDateTime };
    bank.answer('GET /api/user/profile', { body: profile });
    bank.answer(`GET /api/date/${day}`, {
      body: { isBusinessDate, nextBusinessDate: '2026-03-09' },
    });
    await app.press('OTHER BANK', 'Landlord');
    await app.untilAnswered('/api/user/profile', () => app.press('Next'));
    // The day is asked about by the bank's clock, which has come only now.
    await app.press('Back');
    await app.untilAnswered(`/api/date/${day}`, () => app.press('Landlord'));
    await app.press('Next');
    await app.type(amountField, '500.00');
  }
  bank.answer('POST /api/transfer/ach', sent);
  bank.answer('POST /api/transfer/rtgs', sent);
  await app.logIn();
  await app.press('Menu', 'Transfer', 'Make Transfer', 'CHEQUING', 'Next');

  // Too early for ACH. Dismissing the message leaves no method chosen, so Next has to ask for one.
  await prepareAt('2026-03-06', '07:00');
  await app.press('ACH');
  await app.sees('You Are Early For ACH Transfers');
  await app.press('Dismiss', 'Next');
  await app.sees('Please Select a Transfer Method');
  await app.press('OKAY', 'Back');

  // At 14:45 RTGS is past its cutoff and would move to Monday, while ACH still goes the same day.
  // Switching to ACH must bring the date back to Friday.
  await prepareAt('2026-03-06', '14:45');
  await app.press('RTGS');
  await app.sees('Cutoff Time Has Passed');
  await app.press('Yes, Proceed');
  await app.sees('Monday, Mar 9, 2026');
  await app.press('ACH', 'OKAY', 'Next');
  await app.sees('On: Friday, Mar 6, 2026', 'Fee: JMD 12.25');
  await app.press('Submit');
  await app.sees('Successfully Sent!', '2:45 PM');
  // Paid on the day it was sent, so the receipt has no separate post date.
  await app.noLongerSees('Post Date');
  await app.press('Transfer Again');

  // On a Saturday ACH is refused outright, while RTGS is accepted today and takes effect on the
  // next business day, Monday.
  await prepareAt('2026-03-07', '10:00', false);
  await app.press('ACH');
  await app.sees('The transaction cannot be submitted on this date');
  await app.press('OKAY', 'RTGS');
  await app.sees('Today Is Not A Business Day');
  await app.press('Yes, Proceed', 'Next', 'Submit');
  await app.sees('Successfully Sent!', 'Saturday, Mar 7, 2026', 'Monday, Mar 9, 2026', '198.95');

  // The lengths are compared as well, so the attempts that were given up sent nothing. Each date
  // is the one shown before submitting: the same day for ACH, Monday for RTGS.
  expect(transfersAt(bank)).toMatchObject([
    { path: '/api/transfer/ach', body: { beneficiaryId: 730128, effectiveDate: '06-Mar-2026' } },
    { path: '/api/transfer/rtgs', body: { beneficiaryId: 730128, effectiveDate: '09-Mar-2026' } },
  ]);
});

bankJourney('a beneficiary comes and goes only when the bank says so', async ({ app, bank }) => {
  const keisha = 'DELETE /api/transfers/beneficiaries/520417';
  bank.answer('POST /api/transfers/beneficiaries/new', afterTokenCode({}));
  await app.logIn();
  await app.press('Menu', 'Transfer', 'Add ZAV Beneficiary');
  await app.type('First and Last Name', 'Tamara Reid');
  await app.type('Account Number', '404550871');
  await app.type('Nickname', 'Tamara');
  await app.press('Save', 'CANCEL');
  // Giving up at the code must not cost the customer what was typed.
  await app.hasTyped('Nickname', 'Tamara');
  await app.press('Save');
  await app.giveTokenCode();
  await app.sees('Your beneficiary has been successfully added.', ', Marlon');

  await app.press('Menu', 'Transfer', 'Edit/Delete Beneficiary', 'Keisha');
  // Without an answer the app can claim neither success nor refusal, so the beneficiary may still
  // be there.
  bank.answer(keisha, { hangs: 'before' });
  await app.press('DELETE', 'Delete');
  await app.seesAtLast('We have encountered an error.');
  await app.sleep(0.1);
  bank.answer(keisha, denial);
  // The list was loaded again, as the bank may have deleted her after all.
  await app.press('Keisha', 'DELETE', 'Delete');
  await app.sees('Action Restricted');
  await app.press('Cancel');
  // Only now does the bank agree, and the success is told after the code is given.
  bank.answer(keisha, afterTokenCode({}));
  await app.press('EDIT', 'DELETE', 'Delete');
  await app.giveTokenCode();
  await app.sees('Your beneficiary has been deleted!', 'EDIT/DELETE BENEFICIARY');
});
