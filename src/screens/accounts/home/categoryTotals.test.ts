import { getCategorySubtitle } from './categoryTotals';

const account = (currency: string, accountBalance: string, availableBalance = '') => ({
  currency,
  accountBalance,
  availableBalance,
});

test.each([
  ['one currency in full', [account('JMD', '150000')], 'JMD 150,000.00'],
  [
    'large totals in short beside another currency',
    [account('JMD', '150000'), account('EUR', '20')],
    'JMD 150.00K • EUR 20.00',
  ],
  [
    'exactly a hundred thousand in full',
    [account('USD', '1200'), account('JMD', '100000')],
    'JMD 100,000.00 • USD 1,200.00',
  ],
  [
    'Jamaican, then US dollars, then the rest by name',
    [account('GBP', '1'), account('CAD', '2'), account('USD', '3'), account('JMD', '4')],
    'JMD 4.00 • USD 3.00 • CAD 2.00 • GBP 1.00',
  ],
  ['debts with their sign', [account('JMD', '-1250.5')], 'JMD -1,250.50'],
  ['an empty ledger by what is available', [account('JMD', '0.00', '12.30')], 'JMD 12.30'],
  ['an empty account as zero', [account('JMD', '0.00'), account('JMD', '5')], 'JMD 5.00'],
  [
    'no total where a balance is left out',
    [account('JMD', ''), account('JMD', '5'), account('USD', '3')],
    'JMD – • USD 3.00',
  ],
  ['accounts without a currency as Jamaican', [account('', '5')], 'JMD 5.00'],
  [
    'a sum to the cent, where binary numbers would drift above the limit',
    [
      ...['45375.83', '29407.68', '25216.49'].map(part => account('JMD', part)),
      account('USD', '1'),
    ],
    'JMD 100,000.00 • USD 1.00',
  ],
  ['portfolios by their worth', [{ currency: 'JMD', portfolioAmount: '7.5' }], 'JMD 7.50'],
  ['no accounts', [], ''],
])('%s', (_, accounts, subtitle) =>
  expect(getCategorySubtitle(accounts).replace(/\s+/g, ' ')).toBe(subtitle),
);
