import type { App } from './App';
import { bankJourney } from './journey';

/** Minutes of a session that lasts five. */
const untilExtension = 3.6;
const untilWarning = 4.1;
const untilEnd = 5.1;

bankJourney(
  'a session goes on while the app is used, then asks, and ends by the clock',
  async ({ app, bank }) => {
    const extensions = () => bank.callsTo('/api/session').length;
    await app.logIn();
    await app.untilAnswered('/api/session', () => app.sleep(untilExtension));

    await app.sleep(untilWarning);
    await app.sees('Still There?');
    expect(extensions()).toBe(1);
    await app.untilAnswered('/api/session', () => app.press('Extend my session'));
    await app.noLongerSees('Still There?');

    await app.sleep(untilWarning);
    await app.sees('Still There?');
    expect(extensions()).toBe(2);
    await app.sleep(untilEnd - untilWarning);
    await app.sees('You have been logged out.');
    await app.noLongerSees('Still There?', ', Marlon');
  },
);

bankJourney('a phone that slept too long wakes up logged out', async ({ app }) => {
  await app.logIn();
  await app.sleep(60);
  await app.sees('You have been logged out.');
  await app.noLongerSees(', Marlon');
});

/** As a phone does in another app, whose timers stand still meanwhile. */
async function sleepDeeply({ page }: App) {
  const fellAsleepAt = await page.evaluate(() => Date.now());
  await page.clock.setSystemTime(fellAsleepAt + 60 * 60_000);
}

bankJourney('an answer about money that nobody saw is not forgotten', async ({ app, bank }) => {
  const transfer = '/api/transfer/me-to-me';
  async function send() {
    const release = bank.holdBack(`POST ${transfer}`, { body: { transferStatus: 'SUCCESS' } });
    await app.press('Transfer', 'CHEQUING', 'Next');
    await app.choose('•••1907');
    await app.press('Next');
    await app.type(/^Send, /, '25.50');
    await app.press('Next', 'Submit');
    await app.sees('One moment please');
    return async () => {
      await app.untilAnswered(transfer, release);
      await app.noLongerSees('One moment please');
    };
  }
  async function readWarning() {
    await app.sees('before you saw the bank');
    await app.press('Okay');
    await app.sees('You have been logged out.');
  }

  await app.logIn();
  const answerAtOnce = await send();
  await app.leaveAndComeBack(async () => {
    await answerAtOnce();
    await sleepDeeply(app);
  });
  await readWarning();

  await app.pressLogin();
  const answerAfterSleep = await send();
  await sleepDeeply(app);
  await answerAfterSleep();
  await app.leaveAndComeBack();
  await readWarning();
});

bankJourney('a message that wakes the app up waits for the next login', async ({ app }) => {
  await app.logIn();
  await sleepDeeply(app);
  await app.page.evaluate(() =>
    window.zavDevelopment?.open?.({ data: { notificationType: 'transaction' } }),
  );
  await app.leaveAndComeBack();
  await app.sees('You have been logged out.');
  await app.pressLogin();
  await app.sees('ATM Withdrawal');
});

bankJourney('a session that the bank invalidates ends at once', async ({ app, bank }) => {
  await app.logIn();
  bank.answer('GET /api/accounts/creditCards', {
    status: 401,
    body: { details: 'Session has been invalidated.' },
  });
  await app.press('Bank Accounts', 'CHEQUING', 'Back');
  await app.sees('Multiple Login Detected');
  await app.press('Dismiss');
  await app.sees('Remember Me');
  await app.noLongerSees(', Marlon');
});

bankJourney(
  "another customer's record ends the session before it is seen",
  async ({ app, bank }) => {
    bank.answer('GET /api/accounts/creditCards', {
      body: [{ crmId: '999', serialNumber: '1', cardNumber: '9999', currency: 'JMD' }],
    });
    await app.pressLogin();
    await app.untilAnswered('/api/report-discrepancy', () => app.press('Accept'));
    await app.sees('You have been logged out.');

    const report = bank.calls.find(({ path }) => path === '/api/report-discrepancy');
    expect(report?.body).toMatchObject({
      type: 'crmid',
      conflictId: '999',
      endpoint: '/api/accounts/creditCards',
    });
    bank.answer('GET /api/accounts/creditCards', { body: [] });
    await app.pressLogin();
    await app.sees(', Marlon');
  },
);
