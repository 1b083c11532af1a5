/*
 * Presses buttons faster than anyone can read, on a small screen where the next screen's buttons
 * lie under the same finger. A table of payments is crossed with three outcomes, so each payment
 * is checked for being sent once and for leaving its outcome on show. The cases after it cover
 * presses that must not reach the following screen, and end with the opposite: quick presses on
 * the right buttons must all count.
 */
import { bankDay } from '@/mock/bankClock';
import { merchantDetails } from '@/mock/payments/merchants';
import { dateTimeFormats } from '@/shared/dates/dates';
import { newSession } from '../bank/ordinaryDay';
import type { Answer } from '../bank/startBank';
import type { App } from './App';
import { bankJourney, journey } from './journey';

type Payment = {
  /**
   * Method and path in one string: it sets the bank's answer and is also compared, as a whole,
   * with the recorded calls.
   */
  readonly call: string;
  /** Up to the press that sends. */
  readonly fillIn: (app: App) => Promise<void>;
  readonly send: string;
  readonly yes: Answer;
  readonly receipt: string;
  /**
   * Skips the ordinary login and lets the fingerprint sensor accept, as this payment starts from
   * the login screen.
   */
  readonly isBeforeLogin?: true;
};

/** Where one screen's buttons lie on the last one's. */
const smallPhone = { width: 360, height: 640 };

/**
 * A transfer is answered with one object, a payment with a list holding one result per bill.
 */
const sent = { transferStatus: 'SUCCESS', transactionId: 'S7001' };
const paid = [{ status: 'Success', amount: 625, currency: 'JMD', txnId: 'P7002' }];

const payments: Readonly<Record<string, Payment>> = {
  'a top-up': {
    call: 'POST /api/payment',
    async fillIn(app) {
      await app.press('Top-Up', '1 From');
      await app.choose('•••8265');
      await app.press('2 To');
      await app.choose('Keisha');
      await app.press('3 Amount', 'JMD 500');
    },
    send: 'Send',
    yes: { body: paid },
    receipt: 'On Its Way!',
  },
  'Quick Send': {
    call: 'POST /api/transfer/me-to-you',
    isBeforeLogin: true,
    // This path asks for username and password itself, so the login answer must be set before it
    // is filled in.
    async fillIn(app) {
      await app.press('Quick Send', 'Setup Quick Send', 'Enable');
      await app.type('Username', 'jane.brown');
      await app.type('Password', 'Sunshine1');
      await app.press('Verify', 'Quick Send Account');
      await app.choose('CHEQUING (8265)');
      await app.press('Select Account', '5', 'Send');
      await app.choose('Keisha');
    },
    send: 'Send',
    yes: { body: sent },
    receipt: 'Successfully Sent!',
  },
  'a transfer': {
    call: 'POST /api/transfer/me-to-you',
    async fillIn(app) {
      await app.press('Transfer', 'CHEQUING', 'Next', 'OTHER ZAV', 'Sherene', 'Next');
      await app.type(/^Send, /, '500.00');
      await app.press('Next');
    },
    send: 'Submit',
    yes: { body: sent },
    receipt: 'Successfully Sent!',
  },
  'a bill': {
    call: 'POST /api/payment',
    async fillIn(app) {
      await app.press('Bill Pay', 'Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Landline');
      await app.type(/^Bill 1, /, '625.00');
      await app.press('Make Payment');
    },
    send: 'Submit',
    yes: { body: paid },
    receipt: 'Payment Successful!',
  },
  'an auto-payment': {
    call: 'POST /api/payments/recurring',
    async fillIn(app) {
      await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'Set-Up Auto-Payment');
      await app.press('Payee', 'Landline', 'From', 'CHEQUING', 'Payment Frequency', 'Weekly');
      await app.type('Amount', '625.00');
      await app.press('Start Date', bankDay({}, dateTimeFormats.date.extended), 'Installments');
      await app.type('Installments', '3');
      await app.press('Review');
    },
    send: 'Confirm',
    yes: {},
    receipt: 'Auto-Payment Created',
  },
};

for (const [name, { call, fillIn, send, yes, receipt, isBeforeLogin }] of Object.entries(
  payments,
)) {
  const details = 'The account is frozen.';
  // The text beside each answer is what must still be readable after the burst of presses. With
  // five payments this makes fifteen cases.
  const outcomes: readonly [string, Answer, string][] = [
    ['a refusal', { status: 400, body: { status: '400', details } }, ''],
    ['a yes', yes, receipt],
    ['a lost answer', { status: 500, body: { status: '500' } }, 'Please check your'],
  ];
  for (const [outcome, answer, told] of outcomes) {
    bankJourney(
      `${name} with ${outcome}: impatience sends it once, and leaves its outcome to be read`,
      async ({ app, bank }) => {
        bank.answer('POST /api/login', newSession());
        bank.answer('GET /api/payments/merchantDetails/DTOP', { body: merchantDetails('DTOP') });
        bank.answer(call, answer);
        if (!isBeforeLogin) await app.logIn();
        await fillIn(app);
        await app.pressImpatiently(send);
        await app.sees(told);
        // Compared in full, so a request to '/api/payments/recurring' is not counted as one to
        // '/api/payment'.
        expect(bank.calls.filter(it => `${it.method} ${it.path}` === call)).toHaveLength(1);
      },
      { size: smallPhone, plays: isBeforeLogin && { sensor: 'ACCEPTED' } },
    );
  }
}

journey(
  'a credit that is pressed twice, or corrected at once, is not bought',
  async ({ app }) => {
    await app.logIn();
    await app.press('Top-Up', '1 From');
    await app.choose('•••8265');
    await app.press('2 To');
    await app.choose('Keisha');
    await app.press('3 Amount', 'SEE MORE OPTIONS');
    // The burst must not carry through to buying the credit: the notice about the delivered amount
    // has to be still there afterwards.
    await app.pressImpatiently('JMD 1,000');
    await app.sees('Only $1,000 will be delivered');
  },
  { size: smallPhone },
);

bankJourney(
  'LOGIN, pressed again and again after a failure, opens nothing else',
  async ({ app, bank }) => {
    bank.answer('POST /api/login', { status: 500, body: { status: '500' } });
    await app.type('USERNAME', 'jane.brown');
    await app.type('PASSWORD', 'Sunshine1');
    await app.pressImpatiently('Login');
    await app.sees('We have encountered an error.');
    // Unlike a payment, a failed login may be sent again. More than one call proves that the later
    // presses did reach the button.
    expect(bank.callsTo('/api/login').length).toBeGreaterThan(1);
  },
  { size: smallPhone },
);

journey(
  'an auto-payment that is pressed impatiently stays until its question is read',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Pay Bill', 'Auto-Payment');
    await app.pressImpatiently('DELETE NWC');
    await app.sees('Are you sure you want to delete NWC');
  },
  { size: smallPhone },
);

journey(
  'whoever knows the way presses ten times a second, and every press counts',
  async ({ app }) => {
    const { clock } = app.page;
    await app.logIn();
    // From here the page's time moves only through runFor, so the gaps between presses are exact
    // however slow the machine is. The pause is set a second ahead because the clock can't be
    // stopped at a moment already past.
    await clock.pauseAt((await app.page.evaluate(() => Date.now())) + 1000);
    async function hurry(...names: readonly string[]) {
      for (const name of names) {
        await clock.runFor(100);
        await app.press(name);
      }
    }
    await hurry('Menu', 'Transfer', 'Make Transfer', 'CHEQUING', 'Next', 'Back', 'Close');
    // With the 100 ms that `hurry` adds before each press, the question gets 400 ms before it is
    // answered with Yes.
    await clock.runFor(300);
    await hurry('Yes', 'Bank Accounts');
    await app.sees('•••8265');
  },
);
