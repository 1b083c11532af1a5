import { offers } from '@/mock/notifications/offers';
import { newSession } from '../bank/ordinaryDay';
import { bankJourney, journey } from './journey';

journey(
  'everything that a customer has stands at home, with its worth in each currency',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts');
    await app.sees('• 5', 'JMD 403.72K • USD 17.64', 'RETIREMENT FUND', '•••8265', 'JMD 74,000.00');
    await app.isAccessible();
    await app.press('Credit Cards');
    await app.sees('• 7', 'JMD 4.89M • USD 1.51M', '•••3026');
    await app.noLongerSees('RETIREMENT FUND');
    await app.isAccessible();
    await app.press('Investments');
    await app.sees('• 2');
    await app.isAccessible();
    await app.press('Marlon', 'Stocks');
    await app.sees('JMD 8,285,273.77', 'VIEW DETAILS');
    await app.isAccessible();
    await app.pressTwice('Funds');
    await app.sees('ZAV CAPITAL MARKETS GLOBAL FUND');
    await app.press('Stocks');
    await app.press('VIEW DETAILS');
    await app.sees('Average Purchase Price:');
    await app.isAccessible();
    await app.press('Back', 'Back', 'Loans');
    await app.sees('• 1', 'JMD -1,451,758.51', '•••2358');
  },
);

journey('the list moves up with the category that opens, on a slow phone too', async ({ app }) => {
  await app.logIn();
  const browser = await app.page.context().newCDPSession(app.page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const category = app.page.getByRole('button', { name: 'Bank Accounts' });
  const { y: closedAt = 0 } = (await category.boundingBox()) ?? {};
  await app.press('Bank Accounts');
  await app.page.waitForFunction(place => place.of?.getBoundingClientRect().top === place.wanted, {
    of: await category.elementHandle(),
    wanted: closedAt - 80,
  });
});

journey(
  'a category goes straight to its place while a long one closes above it',
  async ({ app }) => {
    await app.logIn();
    await app.scrollsLikeAPhone();
    const browser = await app.page.context().newCDPSession(app.page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const category = app.page.getByRole('button', { name: 'Credit Cards' });
    const { y: closedAt = 0 } = (await category.boundingBox()) ?? {};
    await app.press('Bank Accounts');
    await app.sees('RETIREMENT FUND');
    await category.scrollIntoViewIfNeeded();
    const watch = await category.evaluateHandle(element => {
      const places: number[] = [];
      const note = () => {
        places.push(element.getBoundingClientRect().top);
        requestAnimationFrame(note);
      };
      note();
      return places;
    });
    await app.press('Credit Cards');
    const hasArrived = (places: number[]) =>
      places.at(-1) !== places[0] && new Set(places.slice(-20)).size === 1;
    await app.page.waitForFunction(hasArrived, watch);
    const places = await watch.jsonValue();
    expect(places.at(-1)).toBe(closedAt - 80);
    expect(Math.min(...places)).toBeGreaterThan(closedAt - 100);
  },
);

journey('the second half of a double press on a category changes nothing', async ({ app }) => {
  await app.logIn();
  await app.sleep(0.1);
  const { clock, mouse } = app.page;
  await clock.pauseAt((await app.page.evaluate(() => Date.now())) + 1000);
  const category = app.page.getByRole('button', { name: 'Investments' });
  const { x = 0, y = 0 } = (await category.boundingBox()) ?? {};
  await mouse.click(x + 180, y + 35);
  // In steps, as a body is measured between them.
  for (let step = 0; step < 10; step += 1) await clock.runFor(20);
  await mouse.down({ clickCount: 2 });
  await mouse.up({ clickCount: 2 });
  await clock.runFor(1000);
  expect(await category.getAttribute('aria-expanded')).toBe('true');
});

journey(
  'an account shows what came in and went out, and keeps the name it is given',
  async ({ app }) => {
    await app.logIn();
    await app.press('Bank Accounts');
    await app.choose('•••8265');
    await app.sees('404118265', '+ $875.00', '- $7,845.20');
    await app.isAccessible();
    await app.press('Incoming');
    await app.noLongerSees('- $');
    await app.sees('+ $875.00');
    await app.press('Outgoing');
    await app.noLongerSees('+ $');
    await app.sees('- $7,845.20');

    await app.press('edit button');
    await app.type('Account Nickname', 'Household');
    await app.isAccessible();
    await app.press('SAVE');
    await app.sees('Nickname created successfully.', 'HOUSEHOLD');
    await app.press('Back');
    await app.sees('HOUSEHOLD');
  },
);

journey('a credit card is blocked and unblocked', async ({ app }) => {
  await app.logIn();
  await app.press('Credit Cards');
  await app.choose('•••8814');
  await app.press('Block card', 'Yes');
  await app.sees('Your credit card has been successfully blocked!', 'TAP TO UNBLOCK');
  await app.isAccessible();
  await app.press('Block card', 'Yes');
  await app.sees('Your credit card has been successfully unblocked!', 'TAP TO BLOCK');
});

bankJourney('pulling the home down brings what has changed', async ({ app, bank }) => {
  await app.logIn();
  await app.sees('Bank Accounts • 5');
  bank.answer('GET /api/accounts/finacle', {
    body: [{ accountNumber: '00001111', accountType: 'SAVINGS', currency: 'JMD' }],
  });
  await app.pull();
  await app.sees('Bank Accounts • 1');
});

bankJourney(
  'money of one account never shows under another, however late it is told',
  async ({ app, bank }) => {
    const details = (accountBalance: number) => ({
      body: { accountBalance, availableBalance: accountBalance, transactions: [] },
    });
    const release = bank.holdBack('GET /api/accounts/404118265/details', details(111));
    bank.answer('GET /api/accounts/064521907/details', details(222));

    await app.logIn();
    await app.press('Bank Accounts');
    await app.choose('•••8265');
    await app.press('Back');
    await app.choose('•••1907');
    await app.sees('JMD 222.00');
    await app.untilAnswered('/api/accounts/404118265/details', release);
    await app.sees('JMD 222.00');
    await app.noLongerSees('JMD 111.00');
  },
);

bankJourney(
  'what the bank tells a customer who has left never meets the next one',
  async ({ app, bank }) => {
    const account = (crmId: string, accountNumber: string) => ({
      body: [{ crmId, accountNumber, accountType: 'SAVINGS', currency: 'JMD' }],
    });
    const release = bank.holdBack('GET /api/accounts/finacle', account('1', '00001111'));
    bank.answer('GET /api/accounts/creditCards', { body: [] });
    bank.answer('GET /api/transfers/beneficiaries/', { body: [] });
    bank.answer('POST /api/login', newSession({ crmId: '1' }));
    await app.logIn('ann');
    await app.press('Log Out', 'Yes');

    bank.answer('GET /api/accounts/finacle', account('2', '00002222'));
    bank.answer('POST /api/login', newSession({ crmId: '2' }));
    await app.logIn('bob');
    await app.press('Bank Accounts');
    await app.sees('•••2222');
    await app.untilAnswered('/api/accounts/finacle', release);
    await app.sees('•••2222');
    await app.noLongerSees('•••1111');
  },
);

bankJourney(
  'accounts stay in their place when a loan is offered, whose ad waits for the next opening',
  async ({ app, bank }) => {
    const release = bank.holdBack('GET /api/offers', { body: offers() });
    const account = () => app.page.getByText('•••8265').boundingBox();
    await app.logIn();
    await app.press('Bank Accounts');
    await app.sees('•••8265');
    await app.sleep(0.1);
    const before = await account();
    await app.untilAnswered('/api/offers', release);
    await app.sleep(0.1);
    expect(await account()).toEqual(before);
    await app.press('Bank Accounts', 'Bank Accounts', 'GO TO NOTIFICATIONS FOR OFFERS');
    await app.sees('Instaloan Loan Offer');
  },
);

for (const [when, linkedAccounts, outcome] of [
  ['has a debit card', [{ accountNumber: '404118265' }], 'TAP TO BLOCK CARD'],
  ['has none', [], 'No active Visa debit card'],
] as const) {
  bankJourney(`TRANSFER stays in its place when an account ${when}`, async ({ app, bank }) => {
    const release = bank.holdBack('GET /api/debitCard/status', {
      body: { product: 'VISA', cardStatus: 'NORM', maskedCardNumber: '5518', linkedAccounts },
    });
    const place = () => app.page.getByRole('button', { name: /^transfer/i }).boundingBox();

    await app.logIn();
    await app.press('Bank Accounts');
    await app.choose('•••8265');
    await app.sees('fetching card status', '+ $875.00');
    const before = await place();
    release();
    await app.sees(outcome);
    await app.sleep(0.1);
    expect((await place())?.y).toBe(before?.y);
  });
}

bankJourney(
  'an account offers what it can while the features are unknown, and stays in its place when they come',
  async ({ app, bank }) => {
    const features = ['accountAlias', 'blockDebitCard', 'submitMobileTopUp'];
    const list = 'GET /api/featureToggle';
    bank.answer(list, { status: 500 });
    await app.logIn();
    await app.press('Bank Accounts');
    const release = bank.holdBack(list, {
      body: features.map(featureName => ({ featureName, android: true, ios: true })),
    });
    const places = () =>
      Promise.all(
        ['TRANSFER', 'TOP-UP', 'MORE'].map(name =>
          app.page.getByRole('button', { name: `${name} BUTTON` }).boundingBox(),
        ),
      );
    await app.choose('•••8265');
    await app.sees('+ $875.00', 'TAP TO BLOCK CARD');
    await app.sleep(0.1);
    const before = await places();
    await app.untilAnswered('/api/featureToggle', release);
    await app.sleep(0.1);
    expect(await places()).toEqual(before);
  },
);

bankJourney('an account is of use though the bank leaves things out', async ({ app, bank }) => {
  const account = {
    accountNumber: '404118265',
    accountType: 'CHEQUING',
    accountBalance: '74000.25',
  };
  bank.answer('GET /api/accounts/finacle', { body: [null, account] });
  bank.answer('GET /api/accounts/404118265/details', { body: { availableBalance: 73000 } });

  await app.logIn();
  await app.press('Bank Accounts');
  await app.choose('•••8265');
  await app.sees('JMD 74,000.25', 'JMD 73,000.00', 'TAP TO BLOCK');

  bank.answer('GET /api/accounts/finacle', { status: 500 });
  await app.untilAnswered('/api/accounts/finacle', () => app.press('Back'));
  await app.press('Transfer');
  await app.sees('Transfer From', '74,000.25');
  await app.noLongerSees('Error loading');
});
