import { newAccountFlowData } from '@/shared/products/newAccountFlowData';
import { afterTokenCode } from '../bank/challenges';
import type { Bank } from '../bank/startBank';
import type { App } from './App';
import { hit } from './hit';
import { bankJourney } from './journey';

const catalogue = 'GET /api/newAccount/flowData';
const submission = 'POST /api/newAccount/existing/submitApplication';

const profile = 'GET /api/user/profile';
const customerInfo = 'GET /api/user/getCustomerInfo';

const callsTo = (bank: Bank, call: string) =>
  bank.calls.filter(({ method, path }) => `${method} ${path}` === call);

async function answerTaxQuestions(app: App, ...answers: readonly ('Yes' | 'No')[]) {
  const questions = app.page
    .getByRole('radiogroup', { name: /^Are you/ })
    .filter({ visible: true });
  for (const [position, name] of answers.entries()) {
    await app.cannotPress('Next');
    await hit(questions.nth(position).getByRole('radio', { name }));
  }
}

const agree = (app: App) => app.press('That I have read', 'That I hereby consent');
const signature = 'The details including my name';

bankJourney(
  'an account is opened from the default catalogue, after all that can go wrong',
  async ({ app, bank }) => {
    bank.answer(catalogue, { status: 500 });
    bank.answer(profile, { status: 500 });
    bank.answer(customerInfo, { body: { address: '9 Lime Lane' } });
    await app.pressLogin();
    await app.press('Accept', 'Menu', 'Open New Account', 'Savings Accounts');
    await app.cannotPress('Next');
    await app.noLongerSees('Rapid Deposit');
    await app.isAccessible();
    await app.press('More Details about Harbor Deposit');
    await app.sees('Receive wire transfers from overseas');
    await app.press('Select Button', 'Next');

    await app.type('Estimated Monthly Deposit', '50');
    await app.press('Currency', 'GBP', 'Preferred ZAV Branch', 'HILLTOP BRANCH');
    await app.sees('Estimated monthly deposit must be greater than or equal to 1');
    await app.type('Estimated Monthly Deposit', '1234567');
    await app.press('Purpose Of Account', 'EDUCATION', 'Source Of Funds', 'GIFT');
    await app.cannotPress('Next');
    await app.press('Source Of Income', 'WAGES');
    await app.isAccessible();
    await app.press('Next', 'Country Of Birth', 'AFGHANISTAN');
    await answerTaxQuestions(app, 'Yes', 'No', 'No');
    await app.isAccessible();
    await app.press('Next');

    await agree(app);
    await app.cannotPress(signature);
    bank.answer(customerInfo, {
      body: { address: '9 Lime Lane', trn: '123456789' },
    });
    await app.untilAnswered('/getCustomerInfo', () => app.press('RETRY'));
    await app.cannotPress(signature);
    bank.answer(profile, { body: { firstName: 'MARLON', lastName: 'BENNETT' } });
    await app.press('RETRY');
    await app.sees('First and Last Name: Marlon Bennett', 'TRN: 123456789');
    await app.press('Credit Bureau Consent Form');
    await app.sees(
      'I, Marlon Bennett of 9 Lime Lane with the Taxpayer Registration Number 123456789',
    );
    await app.isAccessible();
    await app.press('Dismiss', 'I have carefully read');
    await app.cannotPress('Submit');
    await app.press(signature);
    await app.isAccessible();

    bank.answer(submission, {
      status: 400,
      body: { status: 400, detail: 'Unable to validate' },
      delay: 200,
    });
    await app.pressTwice('Submit');
    await app.sees('Chat with one of our agents');
    await app.press('Dismiss');
    bank.answer(
      submission,
      afterTokenCode({ body: { submitted: true, complete: true, accountNumber: '555000111' } }),
    );
    await app.press('Submit', 'CANCEL');
    await app.noLongerSees('Token Code', 'There was an issue');
    await app.press('Submit');
    await app.type('RSA INPUT FIELD', '123456');
    await hit(app.page.getByRole('dialog').getByRole('button', { name: 'SUBMIT' }));
    await app.sees('Account Successfully Opened', '555000111', 'HILLTOP BRANCH', 'GBP');
    await app.isAccessible();

    const application = {
      accountType: 'harbor-deposit',
      branch: 'HILLTOP BRANCH',
      purposeOfAccount: 'EDUCATION',
      sourceOfFunds: 'GIFT',
      sourceOfIncome: 'WAGES',
      countryOfBirth: 'AFGHANISTAN',
      estimatedMonthlyDeposit: 12_345.67,
      addAccountToDebitCard: false,
      currency: 'GBP',
      taxResidentOfJamaica: true,
      taxResidentOfForeignCountry: false,
      specifiedUSPerson: false,
      agreedToTermsAndConditions: true,
      acceptedCreditBureauConsent: true,
    };
    expect(callsTo(bank, submission).map(({ body }) => body)).toEqual(Array(4).fill(application));

    await app.press('Open Another Account');
    await app.cannotPress('Next');
    await app.press('Savings Accounts', 'Meadow Plan', 'Next', 'Preferred ZAV Branch, Select');
  },
);

const [everyday] = newAccountFlowData.products;
const [details, residency] = everyday?.sections ?? [];

/** A product that the app has never heard of, without a branch and with a question of its own. */
const islandSaver = {
  ...everyday,
  code: 'island-saver',
  name: 'Island Saver',
  category: 'transacting',
  sections: [
    {
      fields: [
        ...(details?.fields ?? []).map(field => ({
          ...field,
          optionKey: null,
          isVisible: field.name === 'estimatedMonthlyDeposit',
          label: 'Monthly Savings',
        })),
        { name: 'motto', label: 'Your Motto', valueType: 'text', isVisible: true, required: true },
      ],
    },
    residency,
  ],
};

bankJourney(
  "the bank's own product is applied for, and left to an agent",
  async ({ app, bank }) => {
    bank.answer(catalogue, { body: { products: [islandSaver] } });
    await app.logIn();
    async function apply() {
      await app.press('Menu', 'Open New Account', 'Transacting Accounts', 'Island Saver', 'Next');
      await app.type('Monthly Savings', '100');
      await app.press('YES');
      await app.cannotPress('Next');
      await app.type('Your Motto', 'Save first');
      await app.press('Next', 'Country Of Birth', 'JAMAICA');
      await answerTaxQuestions(app, 'No', 'Yes', 'No');
      await app.press('Next');
      await agree(app);
      await app.press(signature, 'Submit');
    }

    bank.answer(submission, { status: 401, body: { status: 401 } });
    await apply();
    await app.sees('There was an issue submitting your request.');
    await app.isFreeOfMessages('Submit');
    bank.answer(submission, { status: 500, body: { status: 500 } });
    const { clock } = app.page;
    await clock.pauseAt((await app.page.evaluate(() => Date.now())) + 1000);
    await app.press('Submit');
    await app.sees('Check Accounts');
    // Still within the first second, however slow the machine.
    await clock.runFor(500);
    await app.page.touchscreen.tap(20, 20);
    await app.sees('Check Accounts');
    await clock.resume();
    await app.pressBeside();
    await app.press('Submit');
    await app.untilAnswered('/api/accounts', () => app.press('Check Accounts'));
    await app.sees(', Marlon');

    bank.answer(submission, { body: { submitted: true, complete: false, requestID: 'REQ-77' } });
    await apply();
    await app.sees('Application Received', 'REQ-77', 'Island Saver');
    await app.noLongerSees('Branch');
    await app.press('Back to Accounts');
    await app.sees(', Marlon');

    expect(callsTo(bank, catalogue)).toHaveLength(1);
    const sent = callsTo(bank, submission).at(-1)?.body;
    expect(Object.keys(sent ?? {})).toHaveLength(14);
    expect(sent).toMatchObject({
      accountType: 'island-saver',
      branch: '',
      addAccountToDebitCard: true,
      taxResidentOfForeignCountry: true,
      specifiedUSPerson: false,
      acceptedCreditBureauConsent: false,
    });
  },
);
