import { accountNumbers } from '@/mock/customer';
import type { Bank } from '../bank/startBank';
import type { App } from './App';
import { bankJourney, journey } from './journey';

const amountField = /^Send, /;

async function startTransfer(app: App, from: string, tab: string, to: string) {
  await app.press('Menu', 'Transfer', 'Make Transfer');
  await app.cannotPress('Next');
  await app.press(from, 'Next', tab);
  await app.choose(to);
  await app.press('Next');
}

const transfersAt = (bank: Bank) => bank.calls.filter(({ path }) => path.includes('/transfer/'));

journey('money goes to an own account, and the balances follow', async ({ app }) => {
  await app.logIn();
  await startTransfer(app, 'CHEQUING', 'MY ZAV', '•••1907');
  await app.cannotPress('Next');
  await app.type(amountField, '74,000.01');
  await app.sees('Amount exceeds available balance. Please reduce the amount.');
  await app.noLongerSees('Next');
  await app.type(amountField, '1,000.00');
  await app.type('FOR', 'School-fees');
  await app.sees('Invalid note. Must contain only alphanumeric characters.');
  await app.cannotPress('Next');
  await app.type('FOR', 'School fees');
  await app.isAccessible();

  await app.press('Next', 'Submit');
  await app.sees('Successfully Sent!', 'JMD 1,000.00', 'School Fees');
  await app.press('Transfer Again');
  await app.sees('JMD 1,100.00');
  await app.cannotPress('Next');
  await app.isAccessible();
  await app.choose('•••1907');
  await app.press('Next');
  await app.sees('73,000.00');
  await app.hasTyped('FOR', '');
});

bankJourney(
  'a transfer goes out once, and only a confirmed one has a receipt',
  async ({ app, bank }) => {
    bank.answer('POST /api/transfer/me-to-me', { hangs: 'before' });
    await app.logIn();
    await startTransfer(app, 'CHEQUING', 'MY ZAV', '•••1907');
    await app.type(amountField, '25.50');
    await app.pressTwice('Next');
    await app.pressTwice('Submit');
    await app.sees('One moment please');
    await app.goBack();
    await app.seesAtLast('Please check your account balance');
    await app.press('Check Account');
    await app.sees('BILL PAY');

    expect(transfersAt(bank).map(({ body }) => body)).toEqual([
      {
        fromAccountNumber: accountNumbers.chequing,
        toAccountNumber: accountNumbers.savings,
        amount: 25.5,
        remarks: '',
        currency: 'JMD',
      },
    ]);
  },
);
