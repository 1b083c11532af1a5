/*
 * Checks the one-line summaries of the three top-up choices against one table of expected texts.
 * The small helpers build each summary from sample data, so a row shows only what differs.
 */
import { rate, recipient, savings } from '@tests/samples';
import { summarizeCredit, summarizeRecipient, summarizeSource } from './summaries';

/**
 * The expected USD 12.50 is 1250 / 100. The other USD rate, 125, would give 10.00, so the row also
 * fails if the wrong rate is picked.
 */
const rates = [rate('USD', 'CNS', 125), rate('USD', 'CNB', 100)];
const credit = (listId: string, currency?: string) =>
  summarizeCredit({ listId, maxAmount: 1250 }, rates, currency);

/**
 * The two balances differ, so a row shows which one was read.
 */
const source = (more: object) =>
  summarizeSource({ ...savings, accountBalance: '-2000', availableBalance: '50', ...more });

const phone = (nickname: string) => summarizeRecipient(recipient(9, nickname));

// biome-ignore format: a table
test.each([
  ['$1,000 | With GCT = JMD 1,250.00', credit('1000')],
  ['$100.25 | With GCT = USD 12.50', credit('100.25', 'USD')],
  ['$100 | With GCT = JMD 1,250.00', credit('100', 'GBP')],
  ['Rent - •••3456 | JMD -2,000.00', source({ accountNumber: '500123456', alias: 'Rent' })],
  ['•••3456 | JMD -2,000.00', source({ accountNumber: '500123456' })],
  ['Visa Gold | JMD 50.00', source({ serialNumber: '7', cardType: 'VISA', productName: 'Visa Gold Card' })],
  ['Aunt Paula | 8765550101 (Flow)', phone('AUNT PAULA')],
  ['Aunt Paul... | 8765550101 (Flow)', phone('aunt paulas')],
])('a closed step reads %s', (expected, summary) => {
  expect(summary.replaceAll('\u00a0', ' ')).toBe(expected);
});
