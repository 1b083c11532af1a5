import { bankJourney, journey } from './journey';

const smallPhone = { width: 360, height: 640 };

journey(
  'in text twice as large, on a small phone, nothing is cut and nothing leaves the screen',
  async ({ app }) => {
    /** What is pressed, and by what the screen is known. */
    async function walk(...steps: readonly (readonly [presses: string[], text: string])[]) {
      for (const [presses, text] of steps) {
        await app.press(...presses);
        await app.sees(text);
        await app.showsEverythingWhole();
      }
    }

    await walk([[], 'Forgot Password?']);
    const link = await app.page.getByText('Forgot Password?').boundingBox();
    expect(link?.height).toBe(2 * 17);

    await app.logIn();
    await walk(
      [['Bank Accounts'], 'USD 17.64'],
      [['CHEQUING'], 'TAP TO BLOCK CARD'],
      [['Block card'], 'Block Debit Card'],
      [['Cancel', 'Back', 'Credit Cards'], 'USD 1.51M'],
      [['VISA GOLD', 'MORE DETAILS'], 'Total Credit Limit'],
      [['Back', 'Loans', 'LOANS THE ACCOUNT NUMBER'], 'Next Payment'],
      [['Back', 'Investments'], 'JMD 12,427,912.27'],
      [['Marlon', 'Stocks'], 'VIEW DETAILS'],
      [['Back', 'Menu'], 'Manage Accounts'],
      [['Manage Accounts', 'View Statements', 'CHEQUING', 'Next'], 'Statement Date:'],
    );
    await app.isAccessible();
  },
  { size: smallPhone, textScale: 2 },
);

for (const [phone, setting] of [
  ['a small phone with slightly larger text', { size: smallPhone, textScale: 1.3 }],
  ['the smallest phone', { size: { width: 320, height: 569 } }],
] as const) {
  journey(
    `no word breaks on ${phone}`,
    async ({ app }) => {
      await app.logIn();
      await app.press('Bank Accounts');
      await app.sees('RETIREMENT FUND');
      await app.showsEverythingWhole();
      await app.press('Menu', 'Manage Accounts', 'View Statements');
      await app.sees('CHEQUING');
      await app.showsEverythingWhole();
    },
    setting,
  );
}

journey(
  'an account keeps two buttons on a line in slightly larger text',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING');
    const [transfer, payment] = await Promise.all(
      ['TRANSFER', 'BILL PAY'].map(words =>
        app.page.getByText(words, { exact: true }).boundingBox(),
      ),
    );
    expect(transfer?.y).toBe(payment?.y);
  },
  { size: smallPhone, textScale: 1.15 },
);

journey(
  'the message on a failed save leaves room for another try',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Transfer', 'Add ZAV Beneficiary', 'ZAV Business');
    await app.type('Nickname', 'error');
    await app.type('Business Name', 'Corner Bakery');
    await app.type('Account Number', '404550871');
    await app.press('Save');
    await app.sees('We have encountered an error.');
    await app.isFreeOfMessages('Save');
  },
  { size: smallPhone },
);

journey(
  'the assets that are asked for stay in sight while those above them close',
  async ({ app }) => {
    await app.logIn();
    await app.scrollsLikeAPhone();
    await app.press('Investments', 'Marlon', 'Stocks', 'Funds');
    await app.sees('ZAV CAPITAL MARKETS GLOBAL FUND');
    const bar = await app.page.getByRole('button', { name: 'Funds' }).boundingBox();
    expect(bar?.y).toBeGreaterThan(64);
  },
  { size: smallPhone, textScale: 1.3 },
);

bankJourney(
  'a description without a break leaves its amount on the screen',
  async ({ app, bank }) => {
    const transaction = {
      transactionType: 'D',
      transactionDesc: 'W'.repeat(60),
      transactionAmount: 1_234_567.89,
      transactionDate: '2026-01-05',
    };
    bank.answer('GET /api/accounts/404118265/details', { body: { transactions: [transaction] } });
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING');
    await app.sees('- $1,234,567.89');
    await app.showsEverythingWhole();
  },
  { size: smallPhone },
);

bankJourney(
  'in large text a list of statements that failed can still be asked for again',
  async ({ app, bank }) => {
    bank.answer('GET /api/accounts/creditCards', { status: 500 });
    bank.answer('GET /api/user/accounts/statements', { status: 500 });
    await app.logIn();
    await app.press('Menu', 'Manage Accounts', 'View Statements', 'CREDIT CARDS');
    await app.sees('We Could Not Get Your Credit Cards', 'Retry');
    await app.showsEverythingWhole();
    await app.press('BANK ACCOUNTS', 'CHEQUING', 'Next');
    await app.sees('Unable To Retrieve Your Statements');
    await app.showsEverythingWhole();
  },
  { size: smallPhone, textScale: 2 },
);

journey(
  'a double tap on Next does not answer the question that comes under the finger',
  async ({ app }) => {
    await app.logIn();
    await app.press('Menu', 'Transfer', 'Make Transfer', 'CHEQUING', 'Next');
    await app.choose('•••1907');
    await app.press('Next');
    await app.type(/^Send, /, '25.50');
    await app.pressTwice('Next');
    await app.press('Cancel');
    await app.noLongerSees('Confirm & Submit', 'Successfully Sent!');
  },
  { size: smallPhone, textScale: 2 },
);

bankJourney(
  "a card's buttons stay in their place when its sums arrive",
  async ({ app, bank }) => {
    bank.answer('GET /api/accounts/creditCards', {
      body: [{ serialNumber: '7', cardNumber: '8814', availableBalance: 1 }],
    });
    const release = bank.holdBack('GET /api/accounts/cc/7/50/details', {
      body: { status: 'A', statementBalance: 42_310.55, minDueDate: '2026-09-28' },
    });
    const place = () => app.page.getByText('PAY CC BILL').boundingBox();
    await app.logIn();
    await app.press('Credit Cards');
    await app.choose('•••8814');
    await app.sees('Statement Balance');
    const before = await place();

    release();
    await app.sees('JMD 42,310.55');
    expect((await place())?.y).toBe(before?.y);
  },
  { size: smallPhone, textScale: 2 },
);
