/*
 * Tops up phones from login to receipt and checks both what the customer is told and what the bank
 * is sent. The steps From, To and Amount are opened by their headers and can be revisited in any
 * order. The first journey runs on the app's default answers and follows the balance; the other
 * two set the bank's answers one by one, each before the press that asks for it. Answers that are
 * held back let a journey act while a request is still under way.
 */
import { creditCards } from '@/mock/cards/creditCards';
import { accountNumbers } from '@/mock/customer';
import { merchantDetails } from '@/mock/payments/merchants';
import { payees } from '@/mock/payments/payees';
import { afterTokenCode } from '../bank/challenges';
import { recipient } from '../samples';
import type { App } from './App';
import { hit } from './hit';
import { bankJourney, journey } from './journey';

// A step's header begins with its number, or with a tick once it is done.
const open = (app: App, step: 'From' | 'To' | 'Amount') =>
  hit(app.page.getByRole('button', { name: new RegExp(`^(\\d )?${step} `) }));

/**
 * The step is opened first, as `choose` needs its options on the screen.
 */
async function pick(app: App, step: 'From' | 'To', text: string) {
  await open(app, step);
  await app.choose(text);
}

journey(
  'a phone that is added on the way gets its credit, and the balance follows',
  async ({ app }) => {
    await app.logIn();
    await app.press('Top-Up');
    await pick(app, 'From', '•••8265');
    await app.isAccessible();

    await open(app, 'To');
    await app.press('Add New Recipient');
    await app.type('Mobile Number', '8765550101');
    await app.type('Recipient Nickname', 'Mum');
    // Number and nickname are filled in, but the form stays shut until a carrier such as Flow is
    // picked.
    await app.cannotPress('Add');
    await app.press('Flow');
    await app.isAccessible();
    // Enter in the nickname field adds the recipient here, in place of a press on Add.
    await app.page.getByLabel('Recipient Nickname', { exact: true }).press('Enter');
    await app.choose('Mum');
    await app.isAccessible();

    await open(app, 'Amount');
    await app.press('SEE MORE OPTIONS');
    await app.isAccessible();
    // The credit is 4,000, but the account pays 5,000.00, as GCT adds a quarter.
    await app.press('JMD 4,000');
    await app.sees(
      'Mum | 8765550101 (Flow)',
      '$4,000 | With GCT = JMD 5,000.00',
      'Only $4,000 will',
    );
    await app.isAccessible();

    await app.press('Send');
    await app.sees('Making sure Mum gets their $4,000 credit...', 'On Its Way!', '$4,000.00');
    await app.isAccessible();
    await app.press('Top-Up Again');
    await app.sees('Select account', 'Select phone number', 'Select top-up amount');
    await open(app, 'From');
    // The account had 74,000.00, so the whole 5,000.00 was taken and not just the credit of 4,000.
    await app.sees('JMD 69,000.00');

    await app.press('Close', 'Yes', 'Bank Accounts');
    await app.choose('•••7342');
    await app.press('Top-Up');
    await app.sees('Retirement Fund - •••7342 | USD 17.64');
    await open(app, 'Amount');
    // With GCT this would cost JMD 5,625.00, far more than USD 17.64 can pay for.
    await app.press('SEE MORE OPTIONS', 'JMD 4,500');
    await app.sees('The credit amount selected exceeds your available balance');
    await app.press('JMD 100.25');
    await app.sees('$100.25 | With GCT = USD 0.73');
  },
);

/** The answer as the bank inside the app gives it, but for one value. */
const changed = (answer: unknown, from: string, to: string) => ({
  text: JSON.stringify(answer).replaceAll(from, to),
});

bankJourney('a top-up goes out once, as shown, and each outcome is told', async ({ app, bank }) => {
  const payment = 'POST /api/payment';
  const cards = 'GET /api/accounts/creditCards';
  const credits = 'GET /api/payments/merchantDetails';
  const recipients = 'GET /api/payments/payees';
  // Sets the outcome of the next payment, sends it and waits for the words that tell it. It needs
  // a top-up that is filled in and ready to send.
  async function send(result: object, told: string) {
    bank.answer(payment, { body: [result] });
    await app.press('Send');
    await app.sees(told);
  }
  bank.answer(`${credits}/DTOP`, { body: merchantDetails('DTOP') });
  // The Flow amounts are held back and then fail, so both the loading text and the error can be
  // seen. The Digicel amounts on the line above are answered at once.
  const releaseFlow = bank.holdBack(`${credits}/FTOP`, { status: 500, body: { status: 500 } });
  bank.answer(cards, { status: 500, body: { status: 500 } });
  await app.logIn();
  await app.press('Top-Up');
  await pick(app, 'From', '•••8265');
  // Only the credit cards failed, so pressing their error loads them while the chosen bank account
  // stays.
  bank.answer(cards, { body: creditCards });
  await app.press('Error loading your credit card accounts');
  await app.sees('•••8814');
  await pick(app, 'To', 'Andre');
  await open(app, 'Amount');
  await app.sees('Loading credit options...');
  releaseFlow();
  await app.sees('There Was An Error Getting The Top-up Amounts.');
  // Flow's price becomes 640 while Digicel's stays 625. The same JMD 500 credit thus shows whose
  // amounts are in use: 640.00 for Andre, then 625.00 once Keisha is picked, without choosing the
  // credit again.
  bank.answer(`${credits}/FTOP`, changed(merchantDetails('FTOP'), ':625', ':640'));
  await app.press('Get Top-Up Amounts', 'JMD 500');
  await app.sees('With GCT = JMD 640.00');
  await app.sleep(0.1);
  await pick(app, 'To', 'Keisha');
  await open(app, 'To');
  await app.sees('With GCT = JMD 625.00');

  const errorMsg = 'Telephone number is not registered to Digicel';
  // The status says Success, yet the code and the message say that the number was refused, and
  // that is what the customer must be told.
  await send({ status: 'Success', txnCode: '120', errorMsg }, 'number for Keisha is not a valid');
  await app.press('Update Recipient', 'Keisha', 'EDIT');
  await app.type('PHONE NUMBER', '8765550177');
  bank.answer('PUT /api/payments/payees', afterTokenCode({}));
  // The list gets the new number before the update is sent, so that loading it afterwards shows
  // 8765550177 for Keisha.
  bank.answer(recipients, changed(payees, '8763824417', '8765550177'));
  await app.press('UPDATE', 'Update');
  await app.giveTokenCode();
  await app.sees('Payee has been updated successfully.');
  await app.sleep(0.1);
  await app.press('Back');
  await app.sees('Keisha | 8765550177 (Digicel)');

  // The same code without the message, and with Pending, tells of money that should come back.
  await send({ status: 'Pending', txnCode: '120' }, 'payment of JMD 625.00 should be returned');
  await app.press('Okay');
  await send({ status: 'Failed' }, 'Your top-up was not successful. Please try again.');
  await app.sleep(0.1);
  // An outcome that is neither a success nor a plain failure sends the customer to the account
  // balance.
  await send({ status: 'Queued' }, 'Please check your account balance');
  await app.press('Dismiss');

  // The answer waits while the customer taps twice, goes back and uses the keyboard. None of this
  // may send a second payment or leave the screen.
  const answer = bank.holdBack(payment, { body: [{ status: 'Pending', finacleTxnId: 'JM42' }] });
  await app.pressTwice('Send');
  await app.sees('Making sure Keisha gets their $500 credit...');
  await app.isAccessible();
  await app.goBack();
  await app.page.keyboard.press('Escape');
  await app.page.keyboard.press('Enter');
  answer();
  await app.sees('Top-Up is Being Processed', 'JM42', '8765550177');
  // Going back during the payment must not have left the question about cancelling behind.
  await app.noLongerSees('Cancel Mobile Top-Up');

  // `amount` is the 625 to be paid with GCT, while `fieldValue` is the credit of 500. The payee
  // goes by id, so the changed phone number does not alter the request.
  const line = {
    accountNumber: accountNumbers.chequing,
    amount: 625,
    payeeId: 1388201,
    payeeNickname: 'Keisha',
    txnCurrency: 'JMD',
    listValues: [{ fieldId: 'DTOP_CREDIT_AMT_MFM', fieldValue: '500' }],
  };
  const sent = bank.callsTo('/api/payment');
  // Four payments through `send` and one through the double press make five, so the second tap
  // sent nothing.
  expect(sent.map(({ body }) => body)).toEqual(Array(5).fill({ paymentDetails: [line] }));

  await app.press('Top-Up Again');
  await pick(app, 'From', '•••8265');
  await pick(app, 'To', 'Keisha');
  await open(app, 'Amount');
  await app.press('JMD 500');
  await send({ status: 'Success', txnCode: '120', errorMsg }, 'Invalid Phone Number');
  await app.untilAnswered('/payees', () => app.press('Update Recipient'));
  await app.press('Keisha');
  bank.answer('DELETE /api/payments/payees', {});
  // With the deleted payee gone from the list, the top-up must drop her as its choice, and the
  // amounts along with her.
  bank.answer(recipients, { body: [] });
  await app.press('DELETE', 'Delete');
  await app.sees('There Are No Recipients To Display');
  await app.press('Back');
  await app.sees('Select phone number');
  await app.noLongerSees('Disclaimer');
});

bankJourney(
  'a phone can be added whatever becomes of the payees, and stays',
  async ({ app, bank }) => {
    const list = 'GET /api/payments/payees';
    async function fillIn(name: string, number: string) {
      await app.type('Mobile Number', number);
      await app.type('Recipient Nickname', name);
      await app.press('Flow');
    }
    // The answer is a function, so the list gains Mum only when the bank is really asked to add
    // her.
    bank.answer('POST /api/payments/payees', () => {
      bank.answer(list, { body: [...payees, recipient(7, 'Mum')] });
      return {};
    });
    await app.logIn();
    await app.untilAnswered('/payees', () => app.press('Menu', 'Top-Up', 'Edit/Delete Recipients'));
    await app.press('Back');

    // This is the list from before Mum was added. It arrives after her and must not push her out.
    const tellAsBefore = bank.holdBack(list, { body: payees });
    // The wait begins before the press, and the held answer is taken by this request before
    // another answer is set for the list.
    const isAsked = app.page.waitForRequest(/payees/);
    await app.press('Top-Up');
    await isAsked;
    await open(app, 'To');
    bank.answer(list, { body: payees });
    await app.press('Add New Recipient');
    await fillIn('Mum', '8765550101');
    await app.press('Add');
    await app.sees('Mum');
    // The old list has reached the app by the end of this line, so choosing Mum next proves that
    // she outlasted it.
    await app.untilAnswered('/payees', tellAsBefore);
    await app.choose('Mum');
    await app.press('Close', 'Yes');

    // Adding works while the list fails. The customer must still hear of the success, and finds
    // Granny once the list can be loaded again.
    bank.answer(list, { status: 500, body: { status: 500 } });
    bank.answer('POST /api/payments/payees', {});
    await app.press('Menu', 'Top-Up', 'Add Recipient');
    await fillIn('Granny', '8765550102');
    await app.press('Save');
    await app.sees('Your recipient has been successfully added.');
    await app.press('Top-Up');
    await open(app, 'To');
    await app.sees('Error loading your recipients');
    bank.answer(list, { body: [recipient(8, 'Granny')] });
    await app.press('Error loading your recipients');
    await app.choose('Granny');
  },
);
