/*
 * Checks `convert` in both directions against one small table of rates: from Jamaican dollars into
 * every grouped currency, and from one foreign currency back.
 */
import { rate } from '@tests/samples';
import { convert } from './conversions';

/**
 * The two gaps differ on purpose: EUR has a CNS of zero and no CAB row at all, yet both must come
 * out as a dash.
 */
const rates = [
  rate('EUR', 'CNS', 0),
  rate('EUR', 'CNB', 116.7),
  rate('USD', 'CNS', 189.9),
  rate('USD', 'CAB', 170.21),
  rate('USD', 'CNB', 171.7),
];

// 189,900 / 189.9 gives the 1,000.00.
test('Jamaican dollars buy each currency at the rate the bank sells at, where it has one', () => {
  expect(convert(189_900, 'JMD', rates)).toEqual([
    {
      currency: 'USD',
      value: '1,000.00',
      rateLine: '1 USD = JMD 189.90',
      buyRates: [
        { label: 'Buy (Cash)', value: 'JMD 170.21' },
        { label: 'Buy (Cheque)', value: 'JMD 171.70' },
      ],
    },
    {
      currency: 'EUR',
      value: '–',
      rateLine: '1 EUR = –',
      buyRates: [
        { label: 'Buy (Cash)', value: '–' },
        { label: 'Buy (Cheque)', value: 'JMD 116.70' },
      ],
    },
  ]);
});

// 100 × 170.21 gives 17,021.00. GBP has no group, so the result must be an empty list, not a dash.
test.each([
  [
    'at the rate for cash',
    'USD',
    [{ currency: 'JMD', value: '17,021.00', rateLine: '1 USD = JMD 170.21' }],
  ],
  ['at no price without that rate', 'EUR', [{ currency: 'JMD', value: '–' }]],
  ['not at all once it has lost its rates', 'GBP', []],
])('foreign money is bought %s', (_, currency, shown) =>
  expect(convert(100, currency, rates)).toMatchObject(shown),
);
