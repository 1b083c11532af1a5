import { account, card, payee } from '@tests/samples';
import { autoPayments, orderedAutoPayment } from '@/mock/payments/autoPayments';
import { bankToday } from '@/shared/dates/bankTime';
import { date, toBankDay } from '@/shared/dates/dates';
import { fromToday, orderOf, type SeriesValues, validate, valuesOf } from './SeriesValues';
import { withTerms } from './withTerms';

const values: SeriesValues = {
  payee: 'Light',
  account: card.serialNumber,
  amount: '1,200.50',
  currency: 'USD',
  frequency: 'Half Yearly',
  startDate: date('2030-01-05'),
  endPeriod: 'Installments',
  installments: '10000',
  endDate: date('2031-01-05'),
};

// biome-ignore format: a table
test.each<[Partial<SeriesValues>, string[]]>([
  [{}, []],
  [{ amount: '0.99' }, ['Amount must be greater than or equal to 1']],
  [{ installments: '10001' }, ['Installments must be less than or equal to 10000']],
  [{ installments: '10001', endPeriod: 'End Date' }, []],
  [{ endPeriod: 'End Date', endDate: null }, ['End date is required']],
  [{ endPeriod: '' }, ['End period is required']],
])('a form with %j says %j', (changes, messages) => {
  expect(Object.values(validate({ ...values, ...changes })).filter(Boolean)).toEqual(messages);
});

test.each([
  ['Installments', { endDate: null, noOfInstances: 10_000 }],
  ['End Date', { endDate: '2031-01-05', noOfInstances: null }],
] as const)('an order that ends by "%s" names no other end', (endPeriod, end) => {
  expect(orderOf({ ...values, endPeriod }, payee(7, 'Light'), card)).toEqual({
    accountNumber: card.cardNumber,
    serno: card.serialNumber,
    payeeId: 7,
    amount: 1200.5,
    txnCurrency: 'USD',
    frequency: 'halfYearly',
    startDate: '2030-01-05',
    ...end,
  });
});

test.each([
  ['Installments', '3'],
  ['End Date', '10000'],
] as const)(
  'a series changed to end by "%s" is listed as the bank will tell of it',
  (endPeriod, installments) => {
    const typed = { ...values, endPeriod, installments };
    const order = orderOf(typed, payee(7, 'Light'), card);
    const [series] = autoPayments();
    if (!order || !series?.reqId) throw new Error('There is nothing to change.');
    const { reqId, requestDate, trqd } = series;
    const told = orderedAutoPayment(reqId, order, trqd.payeeNickname);
    expect(withTerms(series, typed, order)).toEqual({ ...told, requestDate });
  },
);

test('a form that was left open over midnight neither begins nor ends yesterday', () => {
  const yesterday = bankToday().subtract({ days: 1 });
  const typed = {
    ...values,
    endPeriod: 'End Date',
    startDate: yesterday,
    endDate: yesterday,
  } as const;
  const today = toBankDay(bankToday());
  const order = orderOf(fromToday(typed), payee(7, 'Light'), card);
  expect(order).toMatchObject({ startDate: today, endDate: today });
});

test.each([
  ['June 25, 2099', date('2099-06-25')],
  ['June 25, 2023', bankToday()],
  ['soon', bankToday()],
])('a series next paid on "%s" is edited from a whole day that is not past', (next, day) => {
  const starts = autoPayments().map(
    series => valuesOf({ ...series, trqd: { ...series.trqd, date: next } }, [], []).startDate,
  );
  expect(starts[0]?.timestamp).toBe(day.timestamp);
});

test.each([
  ['an account', '2', '2'],
  ['a card', card.cardNumber, card.serialNumber],
  ['an account that is gone', '3', ''],
])('a series paid from %s is edited with no other source', (_, accNo, chosen) => {
  const [values] = autoPayments().map(series =>
    valuesOf(
      { ...series, trqd: { ...series.trqd, accNo } },
      [account('1'), account('2'), card],
      [],
    ),
  );
  expect(values?.account).toBe(chosen);
});

test.each([
  ['the one of its name', ['NWC', 'Light'], '0 NWC'],
  ['neither of two namesakes', ['NWC', 'NWC'], ''],
  ['nobody, once its payee is gone', ['Light'], ''],
])('a series pays %s', (_, names, chosen) => {
  const [values] = autoPayments().map(series =>
    valuesOf(
      series,
      [],
      names.map((name, id) => payee(id, name)),
    ),
  );
  expect(values?.payee).toBe(chosen);
});
