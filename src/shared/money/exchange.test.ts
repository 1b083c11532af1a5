import { rate } from '@tests/samples';
import { convertCurrency, convertToDifferentCurrency } from './exchange';

const rates = [
  rate('GBP', 'CNS', 129.9),
  rate('GBP', 'CAB', 125.1),
  rate('GBP', 'CNB', 126.7),
  rate('USD', 'CAB', 110),
  rate('USD', 'CNB', 119.7),
  rate('USD', 'CNS', 124.7),
];

test.each([
  ['GBP into JMD', 10, 'GBP', 'sell', 1299],
  ['JMD into GBP', 1267, 'GBP', 'buy', 10],
  ['a currency without a rate', 10, 'EUR', 'sell', undefined],
] as const)('%s', (_, amount, currency, direction, result) => {
  expect(convertCurrency(amount, currency, direction, rates)).toBe(result);
  expect(convertCurrency(amount, currency, direction, [])).toBeUndefined();
});

test.each([
  ['USD from a JMD account', 'JMD', 'USD', 100, 12470],
  ['JMD from a USD account', 'USD', 'JMD', 11970, 100],
  ['the JMD of a JMD account, for somebody in USD', 'JMD', 'JMD', 12470, 100],
  ['the USD of a USD account, for somebody in JMD', 'USD', 'USD', 100, 11970],
])('%s', (_, sourceCurrency, transferCurrency, amount, value) => {
  for (const currencies of [
    ['JMD', 'USD'],
    ['USD', 'JMD'],
  ]) {
    const exchange = { amount, currencies, sourceCurrency, transferCurrency };
    expect(convertToDifferentCurrency({ ...exchange, rates })?.value).toBeCloseTo(value);
    expect(
      convertToDifferentCurrency({ ...exchange, rates: [...rates].reverse() })?.value,
    ).toBeCloseTo(value);
  }
});

test.each([
  ['other currencies', ['JMD', 'USD'], rates.slice(0, 3)],
  ['only one of the two', ['JMD', 'USD'], rates.slice(0, 5)],
  ['both currencies, neither of them the Jamaican dollar', ['GBP', 'USD'], rates],
])('there is no conversion with rates for %s', (_, currencies, known) => {
  const exchange = { amount: 100, sourceCurrency: 'JMD', transferCurrency: 'USD' };
  expect(convertToDifferentCurrency({ ...exchange, currencies, rates: known })).toBeUndefined();
});
