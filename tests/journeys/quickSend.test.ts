/*
 * Follows Quick Send from its setup through sending, requesting, failing and switching it off. The
 * helpers at the top carry out the setup in its fixed order, with the password verified before an
 * account is chosen, and the journeys start it from the login screen, the inbox, the settings and
 * an opened message. Journeys that are handed a bank also script its answers and count the logins
 * and transfers it receives, because a doubled or wrongly addressed call would not show on the
 * screen.
 */
import { accountNumbers } from '@/mock/customer';
import { afterTokenCode } from '../bank/challenges';
import { newSession, startOrdinaryDay } from '../bank/ordinaryDay';
import type { App } from './App';
import { bankJourney, journey } from './journey';

const transfer = '/api/transfer/me-to-you';

const wrongPassword = {
  status: 401,
  body: { status: '401', detail: 'Username or password incorrect', attempts: 1 },
};

/**
 * The amount is text with a thousands separator, as a message carries it, and has to become the
 * number 1500.5 in a transfer.
 */
const moneyRequest = (senderAccountNumber: string) => ({
  data: {
    notificationType: 'quickRequest',
    senderAccountNumber,
    amount: '1,500.50',
    remark: 'Dinner',
  },
});

/**
 * Hands the message to the page as if the customer had opened it, which works on any screen the
 * journey is on.
 */
const openMessage = (app: App, message: { data: Record<string, string> }) =>
  app.page.evaluate(opened => window.zavDevelopment?.open?.(opened), message);

/**
 * Fills in the same form at setup and when a send or request asks for the password.
 */
async function verify(app: App, password = 'Sunshine1') {
  await app.type('Username', 'jane.brown');
  await app.type('Password', password);
  await app.press('Verify');
}

async function chooseAccount(app: App) {
  // No account is chosen beforehand, so the button must wait for a choice.
  await app.cannotPress('Select Account');
  await app.press('Quick Send Account');
  await app.choose('CHEQUING (8265)');
  await app.press('Select Account');
  await app.sees('Quick Send has been enabled!');
}

async function setUp(app: App) {
  await app.press('Setup Quick Send', 'Enable');
  await verify(app);
  await chooseAccount(app);
}

journey(
  'set up on the login screen, money is sent and asked for after a restart',
  async ({ app }) => {
    await app.press('Quick Send');
    await setUp(app);
    await app.page.reload();
    // The finished setup has saved the username, which survives the reload.
    await app.hasTyped('USERNAME', 'jane.brown');

    await app.press('Quick Send');
    await app.cannotPress('Send');
    // These keys make 1234.5, which the confirmation shows as JMD 1,234.50.
    await app.press('1', '2', '3', '4', '.', '5');
    await app.isAccessible();
    // Going offline brings up a notice. The key must not move under the customer's finger when it
    // does.
    await app.keepsItsPlace('5', async () => {
      await app.goOffline();
      await app.sees('You seem to have lost your internet connection.');
    });
    await app.goOnline();
    await app.press('Send');
    await app.type('To', 'nobody');
    await app.sees('No Match Found');
    await app.type('To', 'kei');
    await app.choose('Keisha');
    // The full stop is not allowed in a remark, so the disclaimer stays away until it is removed.
    await app.type('For', 'Lunch.');
    await app.sees('JMD 1,234.50', 'Special characters');
    await app.noLongerSees('Disclaimer');
    await app.type('For', 'Lunch');
    await app.isAccessible();
    await app.press('Send');
    await app.hasTyped('Username', 'jane.brown');
    await app.isAccessible();
    await verify(app);
    await app.sees('Successfully Sent!', 'Keisha Morgan (•••0815)');
    await app.isAccessible();

    await app.press('Send Again');
    await app.cannotPress('Send');
    await app.press('9', 'Send');
    // The transfer just made puts its recipient among the frequent ones.
    await app.sees('Frequent • 1');
    await app.goBack();
    await app.press('Request');
    await app.choose('Andre');
    await app.press('Request');
    await verify(app);
    await app.sees('Request Successfully Sent!', 'JMD 9.00');
    await app.press('Back to Login');

    // No beneficiary has the account 999, so the app offers to add one, and the customer picks
    // Andre instead.
    await openMessage(app, moneyRequest('999'));
    await app.sees('Add This Beneficiary');
    await app.press('Okay');
    await app.choose('Andre');
    await app.sees('How much would you like to send Andre?');
    await app.press('7', 'Send');
    await app.sees('JMD 7.00', 'Andre | •••5104', 'Disclaimer');
  },
);

journey('the inbox sets it up to answer a request, and the settings switch it', async ({ app }) => {
  await app.logIn();
  await app.press(
    'Menu',
    'Offers and Alerts',
    'MESSAGES',
    'Request from Keisha',
    'Send with Quick',
  );
  // The setup is reached from within the message and must lead on to its answer, with the amount
  // and Keisha already filled in.
  await setUp(app);
  await app.sees('JMD 500.00', 'Keisha | •••0815');
  await app.press('Send');
  await verify(app);
  await app.press('Send Again');
  // Send Again starts over at the first step, and going back from there returns to the message,
  // not to the finished transfer.
  await app.sees('Step 1 of 2');
  await app.goBack();
  await app.sees('Request from Keisha');
  await app.goBack();

  // It was set up above, so the first press switches it off. Switching it on again takes the whole
  // setup, password included.
  await app.press('Menu', 'Settings', 'Quick Send');
  await app.sees('Quick Send has been disabled.');
  await app.press('Quick Send');
  await setUp(app);
});

journey(
  'it is offered after a first transfer, also to a phone without a sensor, until a "Cancel"',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Transfer', 'Make Transfer', 'CHEQUING', 'Next', 'MY ZAV');
    await app.choose('•••1907');
    await app.press('Next');
    await app.type(/^Send, /, '5');
    await app.press('Next', 'Submit', 'Back to Accounts', 'Log Out', 'Yes', 'Setup Quick Send');
    await app.sees('Please setup biometric access for your device');
    // The customer may leave to set the sensor up in the phone's settings. The offer has to be
    // there still when they return.
    await app.leaveAndComeBack();
    await app.press('Yes');
    await app.sees('Your username will be saved');
    await app.press('Enable');
    await verify(app);
    await app.sees('Quick Send Account');
    await app.press('Cancel');

    await app.page.reload();
    // Cancelling at the last step saves nothing, not even the username entered on the way.
    await app.hasTyped('USERNAME', '');
    await app.pressLogin();
    await app.sees(', Marlon');
  },
  { plays: { sensor: 'NOT_AVAILABLE' } },
);

bankJourney(
  'with the sensor one press makes one login and one transfer, however it ends',
  async ({ app, bank }) => {
    await app.sees('Remember Me');
    await openMessage(app, moneyRequest('064330815'));
    await app.press('Setup Quick Send', 'Enable');
    // One failed attempt in the answer becomes "locked out after 2" in the message.
    bank.answer('POST /api/login', wrongPassword);
    await verify(app, 'mistyped');
    await app.sees('Invalid username or password. You will be locked out after 2');
    bank.answer('POST /api/login', newSession());
    await verify(app);
    await chooseAccount(app);

    // The new session id lets the transfer below prove that it uses the login made for it and not
    // the one from the setup.
    bank.answer('POST /api/login', newSession({ sessionId: 'session-2' }));
    bank.answer(
      `POST ${transfer}`,
      afterTokenCode({ body: { transferStatus: 'SUCCESS', transactionId: 'T-77' } }),
    );
    await app.pressTwice('Send');
    await app.giveTokenCode();
    await app.sees('Successfully Sent!', 'T-77');
    const sent = {
      fromAccountNumber: accountNumbers.chequing,
      beneficiaryId: 520417,
      amount: 1500.5,
      remarks: 'Dinner',
      currency: 'JMD',
    };
    // The mistyped password, the corrected one, and a single login for the doubled press on Send.
    expect(bank.callsTo('/api/login')).toHaveLength(3);
    // The same transfer twice: first challenged, then repeated with the token code, both under the
    // second session.
    expect(bank.callsTo(transfer)).toMatchObject(
      [1, 2].map(() => ({ body: sent, headers: { 'session-id': 'session-2' } })),
    );

    bank.answer('POST /api/notifications/quick-request', { status: 403, body: { status: '403' } });
    await app.press('Send Again', '7', 'Request');
    await app.choose('Andre');
    await app.press('Request');
    await app.sees('Request was not successful');
    expect(bank.callsTo('/api/notifications/quick-request').map(({ body }) => body)).toEqual([
      {
        amount: 7,
        beneficiaryAccountNumber: '064775104',
        remark: '',
        senderAccountNumber: accountNumbers.chequing,
      },
    ]);

    bank.answer(`POST ${transfer}`, { status: 401, body: { status: '401' } });
    await app.goBack();
    await app.press('Send', 'Send', 'Check Account');
    await app.sees('BILL PAY');
    await app.untilAnswered('/api/featureToggle', () => app.goBack());
    await app.sees('Remember Me');
    // Back on the login screen the session is over, so the newest call must not carry its
    // authorization any more.
    expect(bank.calls.at(-1)?.headers.authorization).toBeUndefined();

    await app.press('Quick Send', '1', 'Send');
    await app.choose('Andre');
    // The password saved at setup no longer works, as if it had been changed elsewhere. After this
    // refusal the next Send asks for it although the sensor accepts.
    bank.answer('POST /api/login', wrongPassword);
    await app.press('Send');
    await app.sees('You will be locked out');
    await app.goBack();
    bank.answer('POST /api/login', newSession());
    await app.press('Send');
    await verify(app, 'Changed2');
    await app.press('Check Account');
    expect(bank.callsTo('/api/login').at(-1)?.body).toMatchObject({ password: 'Changed2' });
    await app.sees('BILL PAY');
    // Idle long enough to be logged out, so the next round has to log in by itself.
    await app.sleep(6);
    await app.sees('You have been logged out.');

    await app.press('Quick Send', '1', 'Send');
    await app.choose('Andre');
    // The accounts fail to load during this send. Its outcome must still appear, and Check Account
    // works once the bank answers again.
    bank.answer('GET /api/accounts/finacle', { status: 500 });
    await app.press('Send');
    await app.sees('Check Account');
    await startOrdinaryDay(bank);
    await app.press('Check Account');
    await app.sees('BILL PAY');
    // Nobody typed a password in this round, so Changed2 has replaced the old one in what the
    // sensor unlocks.
    expect(bank.callsTo('/api/login').at(-1)?.body).toMatchObject({ password: 'Changed2' });
  },
  { plays: { sensor: 'ACCEPTED' } },
);

bankJourney(
  "no message interrupts a transfer, and another customer's password sends nothing",
  async ({ app, bank }) => {
    await app.press('Quick Send');
    await setUp(app);
    await app.press('5', 'Send');
    await app.choose('Andre');
    // Opens a message while the transfer is under way, before the bank answers. The result must
    // still be shown.
    bank.answer(`POST ${transfer}`, async () => {
      await openMessage(app, { data: { notificationType: 'message' } });
      return { body: { transferStatus: 'SUCCESS', transactionId: 'T-78' } };
    });
    await app.press('Send');
    await verify(app);
    await app.sees('Successfully Sent!', 'T-78');

    await app.press('Send Again', '6', 'Send');
    await app.choose('Andre');
    // Nothing has been sent yet at this point, so here the message does take over: 6 for Andre
    // gives way to 1,500.50 for Keisha.
    await openMessage(app, moneyRequest('064330815'));
    await app.sees('JMD 1,500.50', 'Keisha | •••0815');
    await app.goBack();

    // The login succeeds but belongs to a different customer than the one who did the setup.
    bank.answer('POST /api/login', newSession({ crmId: 'another' }));
    await app.press('Quick Send', '7', 'Send');
    await app.choose('Andre');
    await app.press('Send');
    await verify(app);
    await app.sees('set up by another customer', 'Remember Me');
    // The one transfer is the first. Neither the abandoned one nor the other customer's reached
    // the bank.
    expect(bank.callsTo(transfer)).toHaveLength(1);
  },
);

bankJourney(
  'a press asks again for feature switches that failed to load',
  async ({ app, bank }) => {
    await app.sees('Remember Me');
    bank.answer('GET /api/featureToggle', { status: 500 });
    // The switches are requested at start-up, so the page is reloaded to make that request fail.
    await app.untilAnswered('/api/featureToggle', async () => void (await app.page.reload()));
    await app.press('Quick Send');
    await app.sees('We have encountered an error.');
    await startOrdinaryDay(bank);
    // No reload this time: the press itself has to fetch the switches again.
    await app.press('Quick Send', 'Setup Quick Send');
  },
);
