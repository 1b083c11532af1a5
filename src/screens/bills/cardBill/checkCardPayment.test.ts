import { account, rate } from '@tests/samples';
import { checkCardPayment } from './checkCardPayment';

const rates = [rate('USD', 'CNS', 155.5), rate('USD', 'CAB', 140), rate('USD', 'CNB', 160)];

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
