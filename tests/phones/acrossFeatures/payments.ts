/*
 * Describes the orders that must not be doubled: how to reach and fill in each form, which presses
 * send it, which request that makes and how the app tells the outcome. The entries hold no checks;
 * a test runs `setUp` or a login, then `fillIn`, then `presses`, and compares the requests to
 * `call`. Shared parts such as `sent`, `paid` and `series` are spread in first, so a field written
 * after them wins.
 */
import { hasHardwareAsync } from 'expo-local-authentication';
import { autoPayments } from '@/mock/payments/autoPayments';
import type { Answer } from '../../bank/startBank';
import type { App } from '../App';
import { completeApplication, flows, unfold } from './flows';

/** Something that a customer orders and that must never happen twice. */
export type Payment = {
  /** In place of a login, for what begins on the login screen. */
  setUp?(app: App): Promise<void>;
  /** From the accounts home up to the press that sends. */
  fillIn(app: App): Promise<void>;
  /** The presses that send it, its confirmation included. */
  readonly presses: readonly string[];
  /**
   * Method and path with one space between, used both to set the bank's answer and to count
   * requests, so it has to match the request exactly.
   */
  readonly call: string;
  /** What is typed, or chosen, and has to be ordered. */
  readonly amount?: number;
  /** The bank's yes, and how the customer is told of it. */
  readonly confirmation: Answer;
  /**
   * Must not appear on the form or in a failure message, since finding it counts as proof of
   * payment.
   */
  readonly receipt: string;
  /** From there back to the accounts home. */
  readonly wayHome: readonly string[];
  /** It has no question for a token code, so a challenge is a refusal. */
  readonly takesNoCode?: true;
  /** How a refusal is told that has nothing but its status. After any other the money may have gone. */
  readonly refusals?: Readonly<Record<number, string>>;
  /** The bank says yes by its status alone. */
  readonly takesAnyBody?: true;
};

const sent = {
  confirmation: { body: { transferStatus: 'SUCCESS', transactionId: 'S7001' } },
  receipt: 'Successfully Sent!',
};

/**
 * Builds the transfers that differ only in path and recipient. `choices` has to end on the screen
 * with the amount field, because `fillIn` types there next.
 */
const transfer = (path: string, choices: (app: App) => Promise<void>): Payment => ({
  ...sent,
  async fillIn(app) {
    await app.press('Transfer', 'CHEQUING', 'Next');
    await choices(app);
    await app.type(/^Send, /, '500.00');
  },
  amount: 500,
  presses: ['Next', 'Submit'],
  call: `POST /api/transfer/${path}`,
  wayHome: ['Back to Accounts'],
});

/**
 * `amount` is what the request must carry, so a form that spreads this has to lead to an order of
 * 625.
 */
const paid = {
  call: 'POST /api/payment',
  amount: 625,
  confirmation: { body: [{ status: 'Success', amount: 625, currency: 'JMD', txnId: 'P7002' }] },
  wayHome: ['Back to Accounts'],
};

/**
 * Only 403 has words of its own here. A 401 or 409 therefore counts as an uncertain outcome.
 */
const limit = { 403: 'You may have exceeded your payment limit' };

const issue = 'There was an issue submitting your request. Please try again.';
/**
 * `as const` keeps the flags as the literal `true` that `Payment` asks for; without it they would
 * widen to `boolean` and `satisfies` would reject the entries.
 */
const series = {
  confirmation: {},
  takesNoCode: true,
  takesAnyBody: true,
  refusals: { 401: issue, 403: issue, 409: 'An auto-payment already exists for this payee.' },
} as const;

/**
 * The order of the keys is the order of the tests. `satisfies` checks each entry and still keeps
 * the exact names and shapes.
 */
export const payments = {
  'a transfer to an own account': transfer('me-to-me', async app => {
    await app.choose('•••1907');
    await app.press('Next');
  }),
  'a transfer to another customer': transfer('me-to-you', app =>
    app.press('OTHER ZAV', 'Sherene', 'Next'),
  ),
  'a transfer by RTGS': transfer('rtgs', app =>
    app.press('OTHER BANK', 'Landlord', 'Next', 'RTGS', 'OKAY'),
  ),
  'a transfer by ACH': transfer('ach', app =>
    app.press('OTHER BANK', 'Landlord', 'Next', 'ACH', 'OKAY'),
  ),

  'a bill': {
    ...paid,
    // The field's label goes on after "Bill 1, " with the current amount, so the pattern matches
    // only its beginning.
    async fillIn(app) {
      await app.press('Bill Pay', 'Source of bill 1', 'CHEQUING', 'Payee of bill 1', 'Landline');
      await app.type(/^Bill 1, /, '625.00');
    },
    presses: ['Make Payment', 'Submit'],
    receipt: 'Payment Successful!',
    refusals: limit,
  },
  "a card's bill": {
    ...paid,
    async fillIn(app) {
      await unfold(app, 'Credit Cards', '•••8814');
      await app.choose('•••8814');
      await app.press('PAY CC BILL', 'FROM', '•••8265');
      await app.type('Enter amount you would like to pay', '625.00');
    },
    presses: ['Pay This Bill', 'Submit'],
    receipt: 'Payment Successful!',
    refusals: limit,
  },
  'a top-up': {
    ...paid,
    // The option pressed reads JMD 500, while `amount` comes from `paid`: the order must carry
    // 625, not the figure on the button.
    async fillIn(app) {
      await app.press('Top-Up', '1 From');
      await app.choose('•••8265');
      await app.press('2 To');
      await app.choose('Keisha');
      await app.press('3 Amount', 'JMD 500');
    },
    presses: ['Send'],
    receipt: 'On Its Way!',
    refusals: { 401: 'Your top-up was not successful.', 403: 'Your top-up was not successful.' },
    takesNoCode: true,
  },

  'a new auto-payment': {
    ...series,
    async fillIn(app) {
      await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'Set-Up Auto-Payment');
      await app.press('Payee', 'Landline', 'From', 'CHEQUING', 'Payment Frequency', 'Weekly');
      await app.type('Amount', '625.00');
      await app.press('Start Date', 'Friday, March 20', 'Installments');
      await app.type('Installments', '3');
    },
    amount: 625,
    presses: ['Review', 'Confirm'],
    call: 'POST /api/payments/recurring',
    receipt: 'Auto-Payment Created',
    wayHome: ['Back to Accounts'],
  },
  'a changed auto-payment': {
    ...series,
    // "EDIT NWC" has to belong to the first mock auto-payment, because `call` takes its `reqId`
    // from there. If the mock list is reordered, the path no longer fits the button.
    async fillIn(app) {
      await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'EDIT NWC');
      await app.type('Amount', '625.00');
    },
    amount: 625,
    presses: ['UPDATE'],
    call: `PUT /api/payments/recurring/${autoPayments()[0]?.reqId}`,
    receipt: 'Auto-Payment has been updated successfully.',
    wayHome: ['Close'],
  },
  'the end of an auto-payment': {
    ...series,
    // There is nothing to type, so opening the list is enough. The 409 is overridden below, as the
    // shared words about an existing auto-payment do not suit a deletion.
    fillIn: app => app.press('Menu', 'Pay Bill', 'Auto-Payment'),
    presses: ['DELETE NWC', 'Yes'],
    call: `DELETE /api/payments/recurring/cancel/${autoPayments()[0]?.reqId}`,
    receipt: 'Auto-Payment was successfully deleted.',
    refusals: { 401: issue, 403: issue, 409: issue },
    wayHome: ['Close'],
  },

  'an application for an account': {
    // Borrows the first steps from `flows.newAccount` and completes the rest. Having no `amount`,
    // the entry is checked only for repeated requests being equal.
    async fillIn(app) {
      await flows.newAccount.open(app);
      await flows.newAccount.begin(app);
      await completeApplication(app);
    },
    presses: ['Submit'],
    call: 'POST /api/newAccount/existing/submitApplication',
    confirmation: { body: { submitted: true, complete: true, accountNumber: '555000111' } },
    receipt: 'Account Successfully Opened',
    refusals: { 401: issue, 403: issue },
    wayHome: ['Back to Accounts'],
  },

  // Last, because the phone keeps its set-up.
  'Quick Send': {
    ...sent,
    call: 'POST /api/transfer/me-to-you',
    // Starts on the login screen and returns there. The sensor has to be reported as present
    // before Quick Send is opened, and the final message is awaited before going back.
    async setUp(app) {
      jest.mocked(hasHardwareAsync).mockResolvedValue(true);
      await app.press('Quick Send', 'Setup Quick Send', 'Enable');
      await app.type('Username', 'jane.brown');
      await app.type('Password', 'Sunshine1');
      await app.press('Verify', 'Quick Send Account', 'CHEQUING', 'Select Account');
      await app.sees('Quick Send has been enabled!');
      await app.goBack();
    },
    async fillIn(app) {
      // This "Send" only leads from the amount to the choice of a recipient. The one in `presses`
      // places the order.
      await app.press('Quick Send', '5', 'Send');
      await app.choose('Keisha');
    },
    amount: 5,
    presses: ['Send'],
    wayHome: ['Back to Login'],
  },
} satisfies Record<string, Payment>;
