/*
 * Checks that the app tells the truth when the bank's answer is bad, late or missing. The first
 * loop gives useless answers and expects the old state to stay. The second has the bank carry out
 * a request but lose the answer, so the app must find the success by asking how things stand. The
 * last two journeys cover a change that shows only later, and a bank that then falls silent.
 */
import { creditCards } from '@/mock/cards/creditCards';
import { devices } from '@/mock/notifications/devices';
import { autoPayments } from '@/mock/payments/autoPayments';
import { newSession } from '../bank/ordinaryDay';
import type { App } from './App';
import { refusals } from './badAnswers';
import { bankJourney } from './journey';

// Each kind of bad answer gets a journey of its own, with its name in the title.
for (const [kind, refusal] of Object.entries(refusals)) {
  bankJourney(`${kind} is never taken for a yes`, async ({ app, bank }) => {
    bank.answer('POST /api/login', newSession({ lifetime: 36_000_000 }));
    bank.answer('POST /api/accountAlias', refusal);
    bank.answer('POST /api/debitCard/changeStatus', refusal);
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING', 'edit button');
    await app.type('Account Nickname', 'Household');
    await app.press('SAVE');
    await app.seesAtLast('There was an error creating your bank account alias.');
    // The old name must still be shown, as nothing confirmed the new one.
    await app.sees('CHEQUING');

    await app.press('Block card', 'Yes');
    await app.seesAtLast('We have encountered an error.');
    // A block that was not confirmed leaves the card shown as active.
    await app.sees('ACTIVE');
    await app.press('Back');
    await app.sees('CHEQUING');
  });
}

/**
 * One request whose answer gets lost. `call` and `tells` are handed to `bank.answer`, so both need
 * the method before the path. `ask` starts on the home screen after login and has to end up making
 * `call`.
 */
type LostAnswer = {
  /** What the customer asks for. */
  readonly call: string;
  /** Where the bank tells how things stand: before, and once it has been carried out. */
  readonly tells: string;
  /**
   * The body that `tells` gives from before login until `call` arrives; from then on it gives
   * `after`.
   */
  readonly before: unknown;
  readonly after: unknown;
  readonly ask: (app: App) => Promise<void>;
  /**
   * May be empty when `ask` has already checked the result itself.
   */
  readonly sees: readonly string[];
};

const visa = creditCards[1];
/**
 * Has no `cardStatus`, as each use adds the one it needs.
 */
const debitCard = {
  product: 'VISA',
  maskedCardNumber: '5518',
  linkedAccounts: [{ accountNumber: '404118265' }],
};
const cheque = { accountNumber: '404118265', accountType: 'CHEQUING' };
/**
 * The required resync is what puts Sync Now on the screen.
 */
const unsynced = {
  hasToken: true,
  isPinSet: true,
  isLinkedToRSAApp: true,
  locked: false,
  resyncRequired: true,
};
const [, phone] = devices;

const lostAnswers: Readonly<Record<string, LostAnswer>> = {
  'a blocked credit card': {
    call: `POST /api/cc/changeStatus/${visa?.serialNumber}/block`,
    tells: `GET /api/accounts/cc/${visa?.serialNumber}/50/details`,
    before: { status: 'A', transactions: [] },
    after: { status: 'I', transactions: [] },
    // The card is chosen by its last digits, which must belong to the same card as the serial
    // number in `call`.
    async ask(app) {
      await app.press('Credit Cards');
      await app.choose('•••8814');
      await app.press('Block card', 'Yes');
    },
    sees: ['Your credit card has been successfully blocked!', 'TAP TO UNBLOCK'],
  },
  'a debit card that is open again': {
    call: 'POST /api/debitCard/changeStatus',
    tells: 'GET /api/debitCard/status',
    before: { ...debitCard, cardStatus: 'PERC' },
    after: { ...debitCard, cardStatus: 'NORM' },
    // The button is called Block card even when the card is blocked, and pressing it then unblocks
    // the card.
    async ask(app) {
      await app.press('Bank Accounts');
      await app.choose('•••8265');
      await app.press('Block card', 'Yes');
    },
    sees: ['Your debit card has been successfully unblocked!', 'TAP TO BLOCK CARD'],
  },
  'a blocked Lumio card': {
    call: 'POST /api/accounts/status',
    tells: 'GET /api/accounts/status',
    before: { cardStatus: 'ACTIVE' },
    after: { cardStatus: 'BLOCKED' },
    // Opened directly by its scene. Were the development hook absent, this line would do nothing
    // and the next press would fail.
    async ask(app) {
      await app.page.evaluate(() => window.zavDevelopment?.openScene?.('CARD_MANAGEMENT'));
      await app.press('Block card', 'Block Card');
    },
    sees: ['Your lumio card was blocked successfully', 'TAP TO UNBLOCK CARD'],
  },
  'a nickname': {
    call: 'POST /api/accountAlias',
    tells: 'GET /api/accountAlias',
    before: [],
    after: [{ ...cheque, alias: 'Household' }],
    async ask(app) {
      await app.press('Bank Accounts', 'CHEQUING', 'edit button');
      await app.type('Account Nickname', 'Household');
      await app.press('SAVE');
    },
    sees: ['Nickname created successfully.', 'HOUSEHOLD'],
  },
  'a token that is set right': {
    call: 'POST /api/rsa/user/token/resync/next',
    tells: 'GET /api/rsa/user/token/info',
    before: unsynced,
    after: { ...unsynced, resyncRequired: false },
    // Two codes are needed in turn. The first is answered normally, and only the answer to the
    // second is lost.
    async ask(app) {
      await app.press('Sync Now');
      await app.type('RSA INPUT FIELD', '111111');
      await app.press('Next');
      await app.sees('Enter New Token');
      await app.type('RSA INPUT FIELD', '222222');
      await app.press('Resync');
    },
    sees: ['Your token was successfully resynced!'],
  },
  'a phone that gets no more messages': {
    call: 'POST /api/notifications/push-notification-device/disable',
    tells: 'GET /api/notifications/push-notification-devices',
    before: [phone],
    after: [{ ...phone, notificationEnabled: 'false' }],
    async ask(app) {
      await app.press('Menu', 'Settings', 'Notifications', 'Samsung S10');
      // The switch is the only sign of success, so it is awaited here and `sees` stays empty. The
      // list tells the state as the text 'false'.
      await app.page.getByRole('switch', { name: 'Samsung S10', checked: false }).waitFor();
    },
    sees: [],
  },
};

for (const [what, lost] of Object.entries(lostAnswers)) {
  bankJourney(
    `${what} shows as such though the bank's answer was lost`,
    async ({ app, bank }) => {
      // Only the token journey asks for this first step; for the others it lies unused.
      bank.answer('POST /api/rsa/user/token/resync', { body: { authenticationToken: 'step 1' } });
      bank.answer(lost.tells, { body: lost.before });
      // Runs when the request arrives: the new state is in place first, then the 504 goes out. An
      // app that believed the 504 alone would report a failure.
      bank.answer(lost.call, () => {
        bank.answer(lost.tells, { body: lost.after });
        return { status: 504, body: { status: '504' } };
      });
      await app.logIn();
      await lost.ask(app);
      await app.sees(...lost.sees);
    },
    { plays: { permissions: { notifications: 'granted' } } },
  );
}

bankJourney(
  'an auto-payment that a slow bank ends after all leaves the list',
  async ({ app, bank }) => {
    const [first, ...others] = autoPayments();
    const list = 'GET /api/payments/recurring/active';
    bank.answer(list, { body: [first, ...others] });
    // Unlike the lost answers above, the list does not change yet, so a look at it straight after
    // the 504 still finds the payment.
    bank.answer(`DELETE /api/payments/recurring/cancel/${first?.reqId}`, { status: 504 });
    await app.logIn();
    await app.press('Menu', 'Pay Bill', 'Auto-Payment', 'DELETE NWC', 'Yes');
    await app.sees('Please check your auto-payments');
    // Changed only after the message is shown, so pressing Okay must load the list again for NWC
    // to go.
    bank.answer(list, { body: others });
    await app.press('Okay');
    await app.noLongerSees('NWC');
  },
);

bankJourney(
  'whoever could not block a card may soon try again, however silent the bank is',
  async ({ app, bank }) => {
    const status = 'GET /api/debitCard/status';
    bank.answer(status, { body: { ...debitCard, cardStatus: 'NORM' } });
    bank.answer('POST /api/debitCard/changeStatus', () => {
      // The status worked until now. From here on, asking how the card stands gets no answer
      // either.
      bank.answer(status, { hangs: 'before' });
      return { status: 504, body: { status: '504' } };
    });
    await app.logIn();
    await app.press('Bank Accounts');
    await app.choose('•••8265');
    await app.untilAnswered('/api/debitCard/changeStatus', () => app.press('Block card', 'Yes'));
    // Stopped there, or the journey itself would wait long enough.
    await app.page.clock.pauseAt((await app.page.evaluate(() => Date.now())) + 12_000);
    await app.press('Block card');
    await app.sees('Block Debit Card');
  },
);
