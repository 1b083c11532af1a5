import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';
import type { FxRate } from '@/shared/types/tools';
import { summarizeCredit, summarizeRecipient, summarizeSource } from './summaries';

const rates = [
  { baseCurrency: 'USD', rateCode: 'CNS', units: 125 },
  { baseCurrency: 'USD', rateCode: 'CNB', units: 100 },
] as FxRate[];
const credit = (listId: string, currency?: string) =>
  summarizeCredit({ listId, maxAmount: 1250 }, rates, currency);

const source = (more: object) =>
  summarizeSource({
    currency: 'JMD',
    accountBalance: '-2000',
    availableBalance: '50',
    ...more,
  } as Account);

const recipient = (payeeNickname: string) =>
  summarizeRecipient({
    payeeNickname,
    bnfId: 'FTOP',
    merchantFieldMappings: [
      { merchantFieldId: 'FTOP_PHONE_NO_MFM', merchantFieldValue: '8765550101' },
    ],
  } as unknown as BillPayee);

// biome-ignore format: a table
test.each([
  ['$1,000 | With GCT = JMD 1,250.00', credit('1000')],
  ['$100.25 | With GCT = USD 12.50', credit('100.25', 'USD')],
  ['$100 | With GCT = JMD 1,250.00', credit('100', 'GBP')],
  ['Rent - •••3456 | JMD -2,000.00', source({ accountNumber: '500123456', alias: 'Rent' })],
  ['•••3456 | JMD -2,000.00', source({ accountNumber: '500123456' })],
  ['Visa Gold | JMD 50.00', source({ serialNumber: '7', cardType: 'VISA', productName: 'Visa Gold Card' })],
  ['Aunt Paula | 8765550101 (Flow)', recipient('AUNT PAULA')],
  ['Aunt Paul... | 8765550101 (Flow)', recipient('aunt paulas')],
])('a closed step reads %s', (expected, summary) => {
  expect(summary.replaceAll('\u00a0', ' ')).toBe(expected);
});
