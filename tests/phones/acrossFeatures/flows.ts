/*
 * Describes what a customer can do from the accounts home as a table of flows, each made of steps
 * that drive the app by what is seen. A flow runs as `open`, `begin` and `finish`, since each step
 * starts on the scene where the one before ended. `begin` checks for empty fields and disabled
 * buttons before it fills anything in, so input left over from an earlier run makes it fail. Flows
 * that add or change something take fresh digits from a shared counter, which lets them run again
 * at the same bank. `satisfies` checks the shape of the flows and still keeps their names and
 * optional parts known to the type checker.
 */
import { act } from '@testing-library/react-native';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { App } from '../App';
import { findTexts, isWithinReach } from '../onScreen';

type Step = (app: App) => Promise<void>;

/** Something that a customer begins at the accounts home, and may or may not bring to an end. */
export type Flow = {
  /** From the home to its first scene. */
  readonly open: Step;
  /** The snack bar that it opens with by itself. */
  readonly notice?: string;
  /** Sees that each field and choice is as on the first day, and fills it in. */
  readonly begin: Step;
  /** From there to its end. What is only looked at has none. */
  readonly finish?: Step;
  /** What it takes from the chequing account. */
  readonly cost?: number;
};

/**
 * Only builds the step: the names are pressed in order once the step is given an app, so the table
 * can be written before there is one.
 */
const by =
  (...names: readonly string[]): Step =>
  app =>
    app.press(...names);

/** The accounts home keeps open the group that was last looked at. */
export async function unfold(app: App, group: string, account: string) {
  // Looks once and doesn't wait, so the home must already be drawn. A group that is open with the
  // account in reach isn't pressed again.
  if (!findTexts(account).some(isWithinReach)) await app.press(group);
}

const byAccount =
  (group: string, account: string): Step =>
  async app => {
    await unfold(app, group, account);
    await app.choose(account);
  };

/**
 * Raised before use and shared by the flows: the first call gives "1001", the next "1002". After
 * "9999" there would be five digits, and the numbers built from them would be too long.
 */
let last = 1000;
/** Four digits that the bank hasn't been given yet. */
const unused = () => String(++last);

/**
 * Next is disabled on arrival at each of the three scenes, which shows that no account,
 * beneficiary or amount is left from an earlier transfer. The step stops with the form filled in,
 * so that the caller decides whether to send it. The amount is the text as typed, with its commas.
 */
const transferOf =
  (amount: string): Step =>
  async app => {
    await app.cannotPress('Next');
    await app.press('CHEQUING', 'Next');
    await app.cannotPress('Next');
    await app.press('OTHER ZAV', 'Sherene', 'Next');
    await app.cannotPress('Next');
    await app.hasTyped('FOR', '');
    await app.type(/^Send, /, amount);
    await app.type('FOR', 'School fees');
  };

/**
 * The names include the placeholders "From" and "Select Payee", so they describe fields in which
 * nothing is chosen yet.
 */
const billOf =
  (amount: string): Step =>
  async app => {
    await app.press('Source of bill 1, From', 'CHEQUING');
    await app.press('Payee of bill 1, Select Payee', 'Landline');
    await app.cannotPress('Make Payment');
    await app.type(/^Bill 1, /, amount);
  };

/** What ends with a snack bar stands next to what is opened without the menu. */
export const flows = {
  transfer: {
    open: by('Transfer'),
    begin: transferOf('100.00'),
    finish: by('Next', 'Submit', 'Back to Accounts'),
    cost: 100,
  },
  bill: {
    open: by('Bill Pay'),
    begin: billOf('2,000.00'),
    finish: by('Make Payment', 'Submit', 'Back to Accounts'),
    cost: 2000,
  },
  autoPayment: {
    open: by('Menu', 'Pay Bill', 'Auto-Payment'),
    // "Select" in the names is the placeholder again: payee, account and frequency must still be
    // open choices.
    async begin(app) {
      await app.press('Set-Up Auto-Payment', 'Payee, Select', 'Landline');
      await app.press('From, Select', 'CHEQUING', 'Payment Frequency, Select', 'Weekly');
      await app.hasTyped('Amount', '');
      await app.type('Amount', '625.00');
    },
    // Deletes the series that it has just set up, which leaves the list as it was for the next
    // run.
    async finish(app) {
      await app.press('Start Date, Select', 'Friday, March 20', 'Installments');
      await app.type('Installments', '3');
      await app.press('Review', 'Confirm', 'Set-Up Another');
      await app.goBack();
      await app.press('DELETE Landline', 'Yes');
      await app.sees('Auto-Payment was successfully deleted.');
    },
  },
  portfolio: {
    open: byAccount('Investments', '•••2845'),
    begin: by('Stocks', 'VIEW DETAILS'),
  },
  changedAutoPayment: {
    open: by('Menu', 'Pay Bill', 'Auto-Payment', 'EDIT NWC'),
    // UPDATE stays disabled until something differs from what is saved. A fixed amount would be no
    // change in a second run, hence the fresh one, such as "1001.00".
    async begin(app) {
      await app.cannotPress('UPDATE');
      await app.type('Amount', `${unused()}.00`);
    },
    async finish(app) {
      await app.press('UPDATE');
      await app.sees('Auto-Payment has been updated successfully.');
    },
  },
  cardBill: {
    open: byAccount('Credit Cards', '•••8814'),
    // An account alone isn't enough to pay; the amount typed last is also the cost of the flow.
    async begin(app) {
      await app.press('PAY CC BILL', 'FROM', '•••8265');
      await app.cannotPress('Pay This Bill');
      await app.type('Enter amount you would like to pay', '30.00');
    },
    finish: by('Pay This Bill', 'Submit', 'Back to Accounts'),
    cost: 30,
  },
  refusedBill: {
    open: by('Menu', 'Pay Bill', 'One-Time Payment'),
    begin: billOf('4.00'),
    // Ends at the refusal. The 4.00 that was typed never leaves the account, so the cost is 0.
    async finish(app) {
      await app.press('Make Payment', 'Submit');
      await app.sees('400 Bad Request');
    },
    cost: 0,
  },
  chat: {
    open: by('Live Chat'),
    // The greeting is awaited first, because `noLongerSees` passes at once on a chat that is still
    // empty. The question that must be absent is the one typed below, which an earlier
    // conversation would still show.
    async begin(app) {
      await app.press('Bank Account', 'Balance');
      await app.sees('How may I help you?');
      await app.noLongerSees('Where is my card?');
      await app.hasTyped('Type your message', '');
      await app.type('Type your message', 'Where is my card?');
    },
    finish: by('Send', 'Close', 'Yes', 'Back to Accounts'),
  },
  beneficiary: {
    open: by('Menu', 'Transfer', 'Add ZAV Beneficiary'),
    async begin(app) {
      await app.hasTyped('First and Last Name', '');
      await app.type('First and Last Name', 'Tamara Reid');
    },
    // The prefix and four fresh digits make an account number of nine digits, such as 404551001.
    // The nickname takes the next four, so neither repeats in another run.
    async finish(app) {
      await app.type('Account Number', `40455${unused()}`);
      await app.type('Nickname', `Tamara ${unused()}`);
      await app.press('Save');
      await app.sees('Your beneficiary has been successfully added.');
    },
  },
  account: {
    open: byAccount('Bank Accounts', '•••8265'),
    notice: 'One moment please, fetching card status',
    // Outgoing sums must be seen before the filter is pressed; otherwise their absence could just
    // mean that the list hasn't loaded.
    async begin(app) {
      await app.sees('- $');
      await app.press('Incoming');
      await app.noLongerSees('- $');
    },
    // The same control blocks and unblocks. Waiting for each text keeps the second press from
    // overtaking the first change, and the card ends up usable, as it was found.
    async finish(app) {
      await app.press('Block card', 'Yes');
      await app.sees('TAP TO UNBLOCK');
      await app.press('Block card', 'Yes');
      await app.sees('TAP TO BLOCK');
    },
  },
  overBalance: {
    open: by('Menu', 'Transfer', 'Make Transfer'),
    // `transferOf` returns a step, which is called here with the app. The warning is where this
    // flow ends, so it has neither `finish` nor `cost`.
    async begin(app) {
      await transferOf('90,000.00')(app);
      await app.sees('Amount exceeds available balance.');
    },
  },
  topUp: {
    open: by('Top-Up'),
    // The choice is JMD 500, but the account is charged 625, which is the cost given below.
    async begin(app) {
      await app.sees('Select account', 'Select phone number', 'Select top-up amount');
      await app.press('1 From');
      await app.choose('•••8265');
      await app.press('2 To');
      await app.choose('Keisha');
      await app.press('3 Amount', 'JMD 500');
    },
    finish: by('Send', 'Back to Accounts'),
    cost: 625,
  },
  quickSend: {
    open: by('Menu', 'Offers and Alerts', 'MESSAGES', 'Request from Keisha', 'Send with Quick'),
    // This field doesn't start empty: it carries the text of Keisha's request, so that text is
    // what the first day looks like.
    async begin(app) {
      await app.sees('JMD 500.00', 'Keisha | •••0815');
      await app.hasTyped('For', 'Group dinner');
      await app.type('For', 'My share');
    },
    async finish(app) {
      await app.press('Send');
      await app.sees('Successfully Sent!');
      await app.goBack();
    },
    cost: 500,
  },
  changedBeneficiary: {
    open: by('Menu', 'Transfer', 'Edit/Delete Beneficiary'),
    // Two buttons wait for input: EDIT for a chosen beneficiary, UPDATE for a changed one. The
    // fresh digits, as in 90011001, make sure of a change in each run.
    async begin(app) {
      await app.cannotPress('EDIT');
      await app.press('OTHER BANK', 'Landlord', 'EDIT');
      await app.cannotPress('UPDATE');
      await app.type('Account Number', `9001${unused()}`);
    },
    async finish(app) {
      await app.press('UPDATE');
      await app.sees('Your Beneficiary has been successfully updated!');
    },
  },
  payee: {
    open: by('Menu', 'Pay Bill', 'Add Payee'),
    // Nickname and number each take digits of their own, so a payee from an earlier run is not met
    // again.
    async begin(app) {
      await app.cannotPress('Next');
      await app.press('Caribbean Maritime', 'Next');
      await app.hasTyped('Bill Nickname', '');
      await app.type('Bill Nickname', `Tuition ${unused()}`);
      await app.type('ACCOUNT NUMBER', unused());
    },
    async finish(app) {
      await app.press('Save');
      await app.sees('Your payee has been successfully added.');
    },
  },
  recipient: {
    open: by('Menu', 'Top-Up', 'Add Recipient'),
    // Save is still disabled with nickname and number filled in, which shows that the provider is
    // required and not chosen beforehand. The number has ten digits, such as 8765551001.
    async begin(app) {
      await app.hasTyped('Recipient Nickname', '');
      await app.type('Recipient Nickname', `Auntie ${unused()}`);
      await app.type('Mobile Number', `876555${unused()}`);
      await app.cannotPress('Save');
      await app.press('Digicel');
    },
    async finish(app) {
      await app.press('Save');
      await app.sees('Your recipient has been successfully added.');
    },
  },
  history: {
    open: by('Menu', 'Pay Bill', 'Bill Payment History'),
    // Seeing the payment first also shows that the "Failed" filter of an earlier visit is no
    // longer on.
    async begin(app) {
      await app.sees('JMD 5,200.00');
      await app.press('Failed');
      await app.noLongerSees('JMD 5,200.00');
    },
  },
  statement: {
    open: by('Menu', 'Manage Accounts', 'View Statements'),
    async begin(app) {
      await app.cannotPress('Next');
      await app.press('CHEQUING', 'Next', 'Statement Date: ');
    },
    finish: by('VIEW'),
  },
  newAccount: {
    open: by('Menu', 'Open New Account'),
    // Stops at the branch, which is where `completeApplication` takes over.
    async begin(app) {
      await app.cannotPress('Next');
      await app.press('Savings Accounts', 'Harbor Deposit', 'Next');
      await app.press('Preferred ZAV Branch, Select', 'KING STREET BRANCH');
    },
    // The local bank refuses every application, and hands it to an agent.
    async finish(app) {
      await completeApplication(app);
      await app.press('Submit', 'Chat with Agent');
      await app.sees('Hi, I had an issue with creating');
    },
  },
  profile: {
    open: by('Menu', 'Profile', 'Update Email Address'),
    async begin(app) {
      await app.cannotPress('Update');
      // Eleven digits with the country code, and new in each run, so that there is something to
      // update.
      await app.type('Cellphone Number', `1876555${unused()}`);
    },
    async finish(app) {
      await app.press('Update');
      await app.sees('updated successfully');
    },
  },
  settings: {
    open: by('Menu', 'Settings', 'Notifications'),
    begin: app => app.sees('Samsung S10'),
    // Switches the notifications off and on again, so the next run finds the device listed as
    // `begin` expects. The wait in between makes sure that the first press has taken effect.
    async finish(app) {
      await app.press('Personalized Notifications');
      await app.noLongerSees('Samsung S10');
      await app.press('Personalized Notifications');
    },
  },
  offer: {
    open: by('Menu', 'Offers and Alerts', 'OFFERS'),
    // The code must be hidden until its offer is pressed, so an offer left unfolded by an earlier
    // visit fails here.
    async begin(app) {
      await app.noLongerSees('637TQ9');
      await app.press('Credit Card Offer');
      await app.sees('637TQ9');
    },
  },
  converter: {
    open: by('Menu', 'Money Services', 'Currency Calculator'),
    // The amount comes before the currency, so the press on USD has something to convert: 10000
    // gives 17,021.00.
    async begin(app) {
      await app.hasTyped('Enter Amount', '');
      await app.type('Enter Amount', '10000');
      await app.press('USD');
      await app.sees('17,021.00');
    },
  },
  locator: {
    open: by('Menu', 'Money Services', 'ABM Locator'),
    begin: by('Half Way Tree Branch'),
  },
  faq: {
    open: by('Menu', 'Support', 'FAQ'),
    async begin(app) {
      await app.press('General Questions', 'Who can use the app?');
      await app.sees('Every customer with a ZAV account');
    },
  },
  survey: {
    // No menu leads there.
    open: () => act(async () => router.push(sceneNames.NPS)),
    // Submit is disabled until there is a score, so none can be left from an earlier survey.
    async begin(app) {
      await app.cannotPress('Submit');
      await app.press('Score: 9');
    },
    async finish(app) {
      await app.press('Submit');
      await app.sees('Thanks for your feedback!');
    },
  },
} satisfies Record<string, Flow>;

/** An application for a Harbor Deposit, from its branch up to the press that sends. */
export async function completeApplication(app: App) {
  // Expects the branch to be chosen already, and leaves Submit to the caller.
  await app.press('Currency', 'GBP', 'Purpose Of Account', 'INVESTMENT');
  await app.press('Source Of Funds', 'GIFT', 'Source Of Income', 'WAGES');
  await app.type('Estimated Monthly Deposit', '250000');
  await app.press('Next', 'Country Of Birth', 'AFGHANISTAN');
  // The questions on this page share one name for their "No", so a single call answers them
  // together.
  await app.pressEvery('No Button.');
  await app.press('Next', 'That I have read', 'That I hereby consent');
  await app.press('The details including my name');
}
