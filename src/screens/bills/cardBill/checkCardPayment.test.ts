import { account } from '@tests/samples';
import { checkCardPayment } from './checkCardPayment';

const rates = Object.entries({ CNS: 155.5, CAB: 140, CNB: 160 }).map(([rateCode, units]) => ({
  baseCurrency: 'USD',
  counterCurrency: 'JMD',
  date: '2026-01-05',
  rateCode,
  units,
}));

test.each([
  ['JMD', 1000, 'JMD', { payable: 1000 }],
  ['JMD', 1000.01, 'JMD', { problem: 'overBalance' }],
  ['USD', 2.01, 'JMD', { payable: 312.56 }],
  ['USD', 7, 'JMD', { problem: 'overBalance' }],
  ['JMD', 1600, 'USD', { payable: 10 }],
  ['JMD', 0.5, 'USD', { problem: 'noAmount' }],
  ['USD', 5, 'USD', { payable: 5 }],
  ['JMD', 5, 'GBP', { problem: 'noRate' }],
  ['USD', 5, 'GBP', { problem: 'noExchange' }],
])('%s %d from an account in %s: %j', (cardCurrency, amount, currency, check) => {
  const source = account('1', currency);
  expect(checkCardPayment({ amount, cardCurrency, source, rates })).toEqual(check);
});
