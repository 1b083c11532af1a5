import { inbox } from '@/mock/notifications/messages';
import { merchants } from '@/mock/payments/merchants';
import { pastPayments } from '@/mock/payments/pastPayments';
import { beneficiaries } from '@/mock/transfers/beneficiaries';
import type { App } from '../journeys/App';
import { setUpQuickSend } from './setUpQuickSend';
import { stopwatch } from './stopwatch';

/** Records like the first sample, each with a number and a name of its own, in no order. */
const thousand = <Entry>(
  [sample]: readonly Entry[],
  own: (id: number, name: string) => Partial<Entry>,
) =>
  Array.from({ length: 1000 }, (_, index) => ({
    ...sample,
    ...own(index + 1, `Entry ${(index * 377) % 1000}`),
  }));

const [message] = inbox();

const lists = {
  'GET /api/transfers/beneficiaries/': thousand(beneficiaries, (id, name) => ({
    id,
    beneficiaryAccount: String(64_000_000 + id),
    beneficiaryNickname: name,
  })),
  'GET /api/payments/merchants': thousand(merchants, (id, name) => ({
    merchantId: `M${id}`,
    merchantName: name,
  })),
  'GET /api/payments/history': thousand(pastPayments('2026-01-01', '2026-03-31'), (_, name) => ({
    payeeNickname: name,
  })),
  'GET /api/notifications/targeted/1': thousand(inbox(), (id, title) => ({
    id,
    notificationDetail: message && { ...message.notificationDetail, title },
  })),
};

/** A list at rest holds at most ten screenfuls in reserve. */
const mostRows = 200;

const drawn = new Map<string, number>();
afterAll(() =>
  console.info(
    Array.from(drawn, ([list, rows]) => `${list}: ${rows} of 1,000 rows drawn`).join('\n'),
  ),
);

async function countRows({ page }: App, list: string) {
  // A list draws its reserve a few rows at a time.
  await page.waitForTimeout(2000);
  const rows = await page
    .getByText(/^Entry \d+$/i)
    .filter({ visible: true })
    .count();
  drawn.set(list, rows);
  expect(rows).toBeLessThan(mostRows);
}

stopwatch('lists of 1,000', async ({ app, bank, press, type }) => {
  for (const [call, body] of Object.entries(lists)) bank.answer(call, { body });
  await setUpQuickSend(app);
  await app.press('2');
  await press('Quick Send → recipients', 'Send', 'Entry');
  await countRows(app, 'recipients of Quick Send');
  await type('a key in the search for a recipient', 'To', 'entry 7', 'Entry 700');
  await app.page.reload();
  await app.logIn();

  await app.press('Transfer', 'CHEQUING');
  await press('transfer → destinations', 'Next', 'TRANSFER TO');
  await app.press('OTHER ZAV');
  await countRows(app, 'beneficiaries to choose');
  await app.press('Close', 'Yes', 'Menu', 'Transfer');
  await press('menu → beneficiaries', 'Edit/Delete Beneficiary', 'Entry');
  await countRows(app, 'beneficiaries to manage');

  await app.press('Back', 'Menu', 'Pay Bill');
  await press('menu → merchants', 'Add Payee', 'Entry');
  await countRows(app, 'merchants');
  await type('a key in the search for a merchant', 'Select Merchant', 'entry 7', 'Entry 700');

  await app.press('Close', 'Yes', 'Menu', 'Pay Bill');
  await press('menu → history', 'Bill Payment History', 'Entry');
  await countRows(app, 'payments');

  await app.press('Close', 'Menu');
  await press('menu → messages', 'Offers and Alerts', 'Entry');
  await app.press('MESSAGES');
  await countRows(app, 'messages');
});
