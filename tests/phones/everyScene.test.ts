/*
 * Opens the app's scenes by way of two tables, one for before the login and one for after it, and
 * fails if a registered scene was never reached. Each visit takes its steps from the first scene,
 * waits for words that prove the last one is showing, and returns to the top. Along the way the
 * router's moves are gathered in `opened`, and listeners that outlive a visit in `leftListening`.
 * Both are judged only after all visits, so one run reports all the gaps together.
 */
import { act } from '@testing-library/react-native';
import { scenes } from '@/app/scenes/scenes';
import { creditCards } from '@/mock/cards/creditCards';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { appStore } from './installedApps';
import { listeners } from './listeners';
import { walk } from './walk';

/** The name of a control, the end of an account's number, or a move of the router. */
type Step = string | (() => void);

/** A way from the first scene through others, and words that the last one shows. */
type Visit = readonly [way: readonly Step[], words: string];

const { push } = router;
/**
 * Stands in for what the earlier sign-up scenes would have passed on, since the table pushes the
 * later ones directly.
 */
const applicant = { cardNumber: '5518', trn: '104582396', pin: '7391' };
/**
 * The first card, or undefined if the list were empty. The row that uses it tests for that and
 * would then push nothing, so its words would not appear.
 */
const [account] = creditCards;
const farewell = { status: 'Success', liveChatMessage: 'Goodbye!' };

// The router cuts short the long forms, which the features' own walks fill in.
// biome-ignore format: a table
const beforeLogin: readonly Visit[] = [
  [['More', 'ABM Locator'], 'ABMs near you'],
  [[() => push(sceneNames.QUICK_SEND_AMOUNT), '5', 'Send'], '5.00'],
  [['SIGN UP', 'Sign Up for Mobile Banking', "LET'S BEGIN", 'I have read', 'NEXT'], 'Identifying You'],
  [[() => push(sceneNames.SIGN_UP_PIN_VERIFICATION, applicant)], 'Confirm your account'],
  [[() => push(sceneNames.SIGN_UP_CREATE_USERNAME, applicant)], 'Create Username'],
  [[() => push(sceneNames.SIGN_UP_CREATE_PASSWORD, { ...applicant, username: 'marlon86' })], 'Create your Password'],
];

// biome-ignore format: a table
const afterLogin: readonly Visit[] = [
  [['Investments', '•••', 'Stocks', 'VIEW DETAILS'], 'Average Purchase Price:'],
  [['Credit Cards', '•••3026', 'PAY CC BILL'], 'Minimum Payment'],
  [['Bank Accounts', '•••8265', 'TRANSFER'], 'RETIREMENT FUND'],
  [['Menu', 'Manage Accounts', 'View Statements', 'CHEQUING', 'Next', 'Statement Date: ', 'VIEW'], 'Statement: Feb 28'],

  [['Transfer', '•••8265', 'Next', '•••1907', 'Next'], 'SAVINGS (•••1907)'],
  [['Menu', 'Transfer', 'Add ZAV Beneficiary'], 'ZAV Business'],
  [['Menu', 'Transfer', 'Edit/Delete Beneficiary', 'Keisha', 'EDIT'], 'FIRST AND LAST NAME'],
  [['Menu', 'Transfer', 'Edit/Delete Beneficiary', 'OTHER BANK', 'Landlord', 'EDIT'], 'BENEFICIARY NAME'],

  [['Bill Pay', 'Add New Payee', 'Caribbean Maritime', 'Next'], 'Category: Education'],
  [['Menu', 'Pay Bill', 'Edit/Delete', 'Landline', 'EDIT'], 'BILL NICKNAME'],
  [['Menu', 'Pay Bill', 'Auto-Payment', 'Set-Up Auto-Payment'], 'Select Start Date'],
  [['Menu', 'Pay Bill', 'Auto-Payment', 'EDIT NWC'], 'will be paid 5 times'],
  [['Menu', 'Pay Bill', 'Bill Payment History'], 'JMD 5,200.00'],

  [['Top-Up'], 'Select top-up amount'],
  [['Menu', 'Top-Up', 'Add Recipient'], 'PREPAID MOBILE NUMBER'],
  [['Menu', 'Top-Up', 'Edit/Delete Recipients', 'Keisha', 'EDIT'], 'RECIPIENT NICKNAME'],

  [['Menu', 'Open New Account', 'Savings Accounts', 'Summit Plan', 'Next'], 'PURPOSE OF ACCOUNT'],
  [[() => push(sceneNames.NEW_ACCOUNT_MORE_ABOUT_YOU_PAGE)], 'COUNTRY OF BIRTH'],
  [[() => push(sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE)], 'Summit Plan Agreement'],

  [['Menu', 'Offers and Alerts'], 'Credit Card Offer'],
  [['Menu', 'Settings', 'Notifications'], 'Personalized Notifications'],
  [['Menu', 'Profile', 'Update Email Address'], '14 Hope Road'],
  [['Menu', 'Support', 'FAQ'], 'General Questions'],
  [['Live Chat'], 'Welcome to Live Chat, Marlon.'],
  [[() => push(sceneNames.TRANSACTION_SUMMARY, { transactionType: 'liveChat', summaryData: [farewell] })], 'Goodbye!'],
  [[() => push(sceneNames.NPS), 'Score: 9', 'Submit', 'Rate in'], 'Thanks for your feedback!'],

  [[() => push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE), 'Soft Token', 'Next'], 'Setup Soft Token'],
  [[() => push(sceneNames.SIGN_UP_REQUEST_HARD_TOKEN)], 'Setup Hard Token'],
  [[() => push(sceneNames.SIGN_UP_REGISTER_HARD_TOKEN)], 'Register your Hard Token'],
  [[() => push(sceneNames.SIGN_UP_CONGRATULATIONS)], "You're All Set!"],

  // Nothing in the app leads to these.
  [[() => push(sceneNames.BILL_PAYMENT)], 'Bill Payment #1'],
  [[() => push(sceneNames.MANAGE_PAYEES)], 'Landline'],
  [[() => push(sceneNames.CARD_MANAGEMENT)], 'TAP TO BLOCK CARD'],
  [[() => push(sceneNames.SELECT_CREDIT_CARD)], 'Account Balance'],
  [[() => account && push(sceneNames.MANAGE_CREDIT_CARD, { account })], 'SELECT A REPORT TYPE'],
  [[() => push(sceneNames.TOKEN_MANAGEMENT)], 'Change My RSA Token'],
  [[() => push(sceneNames.USER_VERIFICATION)], 'Verifying You'],
];

walk('every scene of the table is opened', async ({ app }) => {
  // Begins with the route already showing, because the listener below hears only of later moves
  // and would miss the first scene.
  const opened = new Set([router.getCurrentRoute()]);
  // Notes scenes passed on the way too, not just the last of each visit. That is why a scene can
  // count as opened without a row of its own.
  router.moves.listen(() => opened.add(router.getCurrentRoute()));

  async function take(step: Step) {
    // A move of the router changes the screen from outside a press, so it is wrapped in `act` to
    // let React finish rendering before the next step.
    if (typeof step === 'function') await act(async () => step());
    else if (step.startsWith('•••')) await app.choose(step);
    else await app.press(step);
  }

  /** What scenes still listened to when they had closed. */
  const leftListening: string[] = [];

  // Expects to start on the first scene and leaves the app there again, which lets the rows follow
  // one another in any number.
  async function visit(visits: readonly Visit[]) {
    for (const [way, words] of visits) {
      // Taken anew for each visit, so listeners that the app itself keeps are not blamed on a
      // scene. One that a visit leaves behind is reported once, as the next visit already counts
      // it among the old.
      const before = new Set(listeners);
      // One step at a time, since each needs the screen that the step before has brought up.
      for (const step of way) await take(step);
      await app.sees(words);
      // Closes all scenes of this visit. Only after that does a listener that is still there count
      // as left over.
      await take(router.popToTop);
      for (const listener of listeners) {
        // The visit's words say which row to look at, and the event says which subscription was
        // not ended.
        if (!before.has(listener)) leftListening.push(`${words}: ${listener.event}`);
      }
    }
  }

  // Has to run before the login: these rows begin with controls of the login screen, such as "SIGN
  // UP", and after it the first scene is another.
  await visit(beforeLogin);
  await app.logIn();
  await visit(afterLogin);

  expect(leftListening).toEqual([]);
  // Across all visits exactly one address may be handed to the phone, and it must contain the app
  // store's. A row that opened a second one would fail here.
  expect(app.handedOver.addresses).toEqual([expect.stringContaining(appStore)]);
  // Compares names in `scenes` with the routes seen, so a newly registered scene fails this test
  // until some row leads to it. The list of missing names is what the failure shows.
  const neverOpened = Object.keys(scenes).filter(name => !opened.has(name));
  expect(neverOpened).toEqual([]);
});
