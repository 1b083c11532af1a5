import { bankJourney, journey } from './journey';

journey(
  'everything that a customer has stands at home, with its worth in each currency',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts');
    await app.sees('• 5', 'JMD 403.72K • USD 17.64', 'RETIREMENT FUND', '•••8265', 'JMD 74,000.00');
    await app.press('Credit Cards');
    await app.sees('•••3026');
    await app.press('Investments');
    await app.press('Loans');
    await app.sees('•••2358');
  },
);

journey(
  'an account shows what came in and went out, and keeps the name it is given',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts', 'CHEQUING');
    await app.sees('404118265', '+ $875.00', '- $7,845.20');
    await app.press('Incoming');
    await app.noLongerSees('- $');
    await app.press('Outgoing');
    await app.sees('- $7,845.20');
    await app.noLongerSees('+ $');

    await app.press('edit button');
    await app.type('Account Nickname', 'Household');
    await app.press('SAVE');
    await app.sees('Nickname created successfully.', 'HOUSEHOLD');
    await app.press('Back');
    await app.sees('HOUSEHOLD');
  },
);

journey('a credit card is blocked and unblocked', async ({ app }) => {
  await app.logIn();
  await app.press('Credit Cards', 'Visa');
  await app.press('Block card', 'Yes');
  await app.sees('Your credit card has been successfully blocked!', 'TAP TO UNBLOCK');
  await app.press('Block card', 'Yes');
  await app.sees('Your credit card has been successfully unblocked!', 'TAP TO BLOCK');
});

bankJourney(
  "one account's answer never shows under another, however late it comes",
  async ({ app, bank }) => {
    let release = () => {};
    const released = new Promise<void>(resolve => {
      release = resolve;
    });
    const details = (accountBalance: number) => ({
      body: { accountBalance, availableBalance: accountBalance, transactions: [] },
    });
    bank.answer('GET /api/accounts/404118265/details', async () => {
      await released;
      return details(111);
    });
    bank.answer('GET /api/accounts/064521907/details', details(222));

    await app.logIn();
    await app.press(
      'Bank Accounts',
      'CHEQUING',
      'Back',
      'SAVINGS Account Balance THE ACCOUNT NUMBER IS • • • 1',
    );
    await app.sees('JMD 222.00');
    await app.untilAnswered('/api/accounts/404118265/details?transactionCount=50', async () =>
      release(),
    );
    await app.sees('JMD 222.00');
    await app.noLongerSees('JMD 111.00');
  },
);
