/*
 * Touches the screen at fixed places and times, as an impatient customer does, and checks that no
 * touch meant for one screen places an order on the next. Each row of the table pairs such an act
 * with the number of orders the bank may receive and a text that must be on screen at the end. The
 * loop turns the rows into journeys on a small phone, sets the usual answers first and then lets
 * the act run.
 */
import { merchantDetails } from '@/mock/payments/merchants';
import type { Bank } from '../bank/startBank';
import { beneficiary } from '../samples';
import { type App, every } from './App';
import { bankJourney } from './journey';

type Act = (app: App, bank: Bank) => Promise<void>;

/**
 * Ends on the keypad with 5 typed, as Send cannot be pressed without an amount.
 */
async function openKeypad(app: App) {
  await app.press('Quick Send', 'Setup Quick Send', 'Enable');
  await app.type('Username', 'jane.brown');
  await app.type('Password', 'Sunshine1');
  await app.press('Verify', 'Quick Send Account');
  await app.choose('CHEQUING (8265)');
  await app.press('Select Account', '5');
}

async function openRecipients(app: App) {
  await openKeypad(app);
  await app.press('Send');
  await app.sees('Friend A');
}

async function fillInTransfer(app: App) {
  await app.logIn();
  await app.press('Transfer', 'CHEQUING', 'Next', 'OTHER ZAV', 'Friend A', 'Next');
  await app.type(/^Send, /, '500.00');
}

/**
 * The amount is the label to press: either a credit or the entry that opens further credits.
 */
async function fillInTopUp(app: App, amount: string) {
  await app.logIn();
  await app.press('Top-Up', '1 From');
  await app.choose('•••8265');
  await app.press('2 To');
  await app.choose('Keisha');
  await app.press('3 Amount', amount);
}

const pressKeypad =
  (pace: number): Act =>
  async app => {
    await openKeypad(app);
    // The place is worked out before the first touch, so the later ones land on the same spot even
    // when another screen has come up under it.
    await app.touch(await app.placeOf('Send'), every(pace, 5));
    await app.noLongerSees('Disclaimer');
  };

const chooseTwice =
  (pace: number): Act =>
  async app => {
    await openRecipients(app);
    // The flick moves the list first, so Friend F is looked up afterwards.
    await app.flick(await app.placeOf('Friend C'));
    await app.touch(await app.placeOf('Friend F'), [0, pace]);
  };

const loseAnswer =
  (pace: number, across: number): Act =>
  async (app, bank) => {
    // The act runs after the loop has set its answers, so this failure replaces the successful
    // transfer.
    bank.answer('POST /api/transfer/me-to-you', { status: 500, body: { status: '500' } });
    await fillInTransfer(app);
    await app.press('Next');
    // Submit is touched at the left, in the middle or at the right, since a different button of
    // the following message may lie under each.
    await app.touch(await app.placeOf('Submit', across), every(pace, 12, 1100));
  };

const correctCredit: Act = async app => {
  await fillInTopUp(app, 'SEE MORE OPTIONS');
  // Looked up before the first credit is touched, because the list may be gone afterwards.
  const second = await app.placeOf('JMD 1,000');
  await app.touch(await app.placeOf('JMD 700'), [0]);
  await app.touch(second, every(420, 2));
};

/**
 * The second touch on Next falls on whatever follows it. It must not send the transfer, nor keep
 * the deliberate Submit after it from counting.
 */
const askTwice =
  (pace: number): Act =>
  async app => {
    await fillInTransfer(app);
    await app.touch(await app.placeOf('Next'), [0, pace]);
    await app.press('Submit');
  };

const submitAtOnce =
  (pace: number): Act =>
  async app => {
    await fillInTransfer(app);
    await app.press('Next');
    await app.touch(await app.placeOf('Submit'), every(pace, 4, pace));
  };

const sendAndLeave: Act = async app => {
  await fillInTopUp(app, 'JMD 500');
  await app.touch(await app.placeOf('Send'), [800, 1500]);
  await app.sees('On Its Way!');
  await app.touch(await app.placeOf('Back to Accounts'), [800, 1500]);
};

const chooseAfterFlick: Act = async app => {
  await openRecipients(app);
  // Taken before the flick, so another recipient may lie there by the time of the touch. That is
  // why the row expects the disclaimer and no name.
  const place = await app.placeOf('Friend C');
  await app.flick(place);
  await app.touch(place, [0]);
};

/** How often the customer pays by it, and what they see at its end. */
const presses: readonly [string, Act, number, string][] = [
  // Who presses on and on, or everything twice, means what was there before.
  ["the keypad's Send every 400 ms chooses nobody", pressKeypad(400), 0, 'Friend A'],
  ["the keypad's Send every 550 ms chooses nobody", pressKeypad(550), 0, 'Friend A'],
  ["the keypad's Send every 800 ms chooses nobody", pressKeypad(800), 0, 'Friend A'],
  ['a recipient pressed twice, 350 ms apart, stays', chooseTwice(350), 0, 'Friend F | •••0105'],
  ['a recipient pressed twice, 700 ms apart, stays', chooseTwice(700), 0, 'Friend F | •••0105'],
  ['a lost answer stays, left, every 400 ms', loseAnswer(400, 0.1), 1, 'Please check your'],
  ['a lost answer stays, in the middle, every 700 ms', loseAnswer(700, 0.5), 1, 'Please check'],
  ['a lost answer stays, right, every 900 ms', loseAnswer(900, 0.9), 1, 'Please check your'],
  ['a credit corrected too late is not bought', correctCredit, 0, 'Only $700 will be'],

  // Who knows the way is heard.
  ['Submit, after Next twice, 350 ms apart', askTwice(350), 1, 'Successfully Sent!'],
  ['Submit, after Next twice, 550 ms apart', askTwice(550), 1, 'Successfully Sent!'],
  ['Submit, after Next twice, 800 ms apart', askTwice(800), 1, 'Successfully Sent!'],
  ['Submit every 500 ms from the first glance on', submitAtOnce(500), 1, 'Successfully Sent!'],
  ['Submit every 700 ms from the first glance on', submitAtOnce(700), 1, 'Successfully Sent!'],
  ['Submit every 950 ms from the first glance on', submitAtOnce(950), 1, 'Successfully Sent!'],
  ['Send and Back to Accounts count at the second touch', sendAndLeave, 1, 'BANK ACCOUNTS'],
  ['a recipient where a flick through the list began', chooseAfterFlick, 0, 'Disclaimer'],
];

for (const [name, act, orders, seen] of presses) {
  bankJourney(
    name,
    async ({ app, bank }) => {
      // Twelve friends make a list long enough to flick. Friend F is at place 5 and gets 105,
      // hence the •••0105 in the table.
      const friends = Array.from('ABCDEFGHIJKL', (letter, place) =>
        beneficiary(100 + place, `Friend ${letter}`),
      );
      bank.answer('GET /api/transfers/beneficiaries/', { body: friends });
      bank.answer('GET /api/payments/merchantDetails/DTOP', { body: merchantDetails('DTOP') });
      bank.answer('POST /api/transfer/me-to-you', { body: { transferStatus: 'SUCCESS' } });
      bank.answer('POST /api/payment', { body: [{ status: 'Success', amount: 500 }] });
      await act(app, bank);
      await app.sees(seen);
      // Counts payments and transfers alike. The slash after "transfer" keeps calls under
      // /api/transfers/ out of the count.
      const isOrder = ({ method, path }: { method: string; path: string }) =>
        method === 'POST' && /^\/api\/(payment|transfer\/)/.test(path);
      // A second order fails here even if the screen looks right.
      expect(bank.calls.filter(isOrder)).toHaveLength(orders);
    },
    { size: { width: 360, height: 640 } },
  );
}
