import { rate } from '@tests/samples';
import { extract, sortRecipients, sortStringArray } from './lists';
import { generateGroupedRates, getCurrencyName, getMainCurrencies } from './money/currencies';
import { filterCategories, findCreditCardInPayeeList } from './products/payees';
import type { BillPayee } from './types/payments';

test('extract takes the matching items out', () => {
  const list = [{ kind: 'a' }, { kind: 'b' }, { kind: 'a' }];
  expect(extract(list, 'kind', 'a')).toEqual([[{ kind: 'a' }, { kind: 'a' }], [{ kind: 'b' }]]);
  expect(extract(list, 'kind', 'c')).toEqual([[], list]);
});

test('sortStringArray orders the very list it is given', () => {
  const list = ['cherry', 'Banana', 'apple'].map(name => ({ name }));
  expect(sortStringArray(list, 'name')).toBe(list);
  expect(list.map(({ name }) => name)).toEqual(['apple', 'Banana', 'cherry']);
  expect(sortStringArray(undefined, 'name')).toBeUndefined();
});

test('recipients are ordered by the words of their nicknames, on a copy', () => {
  const recipients = Object.freeze(
    ['uncle-Bob', 'Uncle Al', 'aunt May'].map(beneficiaryNickname => ({ beneficiaryNickname })),
  );
  expect(sortRecipients(recipients).map(recipient => recipient.beneficiaryNickname)).toEqual([
    'aunt May',
    'Uncle Al',
    'uncle-Bob',
  ]);
});

test('each category is named once, behind "All Categories"', () => {
  const merchants = ['Water', 'Cable', 'Water'].map(categoryName => ({ categoryName }));
  expect(filterCategories(merchants)).toEqual(['All Categories', 'Cable', 'Water']);
  expect(filterCategories([])).toEqual(['All Categories']);
});

test("the last payee that names a card pays the card's bill", () => {
  const payee = (
    payeeId: number,
    merchantFieldId: string,
    merchantFieldValue: string,
  ): BillPayee => ({
    payeeId,
    payeeNickname: 'My card',
    bnfId: 'CCCT',
    card: null,
    merchantFieldMappings: [
      { cmfId: 1, merchantFieldId, merchantFieldValue, mandatory: 'Y', mask: 'N' },
    ],
  });
  const payees = [
    payee(1, 'CCCT_CARD_NO_MFM', '4111'),
    payee(2, 'CCCT_CARD_NO_MFM', '4111'),
    payee(3, 'CCCT_CARD_NO_MFM', '5111'),
    payee(4, 'PHONE', '4111'),
  ];
  expect(findCreditCardInPayeeList(payees, { cardNumber: '4111' })?.payeeId).toBe(2);
  expect(findCreditCardInPayeeList(payees, { cardNumber: '9999' })).toBeNull();
});

test('rates are grouped by pair, in the order of the main currencies', () => {
  const rates = Object.freeze([
    rate('XCD', 'CNS', 50),
    rate('JPY', 'CNS', 1),
    rate('USD', 'CNS', 156),
    rate('USD', 'CAB', 150),
    rate('USD', 'CNS', 157),
  ]);
  const groups = generateGroupedRates(getMainCurrencies(rates));
  expect(Object.entries(groups)).toEqual([
    ['USDJMD', { baseCurrency: 'USD', counterCurrency: 'JMD', CNS: 157, CAB: 150 }],
    ['JPYJMD', { baseCurrency: 'JPY', counterCurrency: 'JMD', CNS: 1 }],
  ]);
});

test('a currency without a name shows its code', () => {
  expect(['usd', 'kyd'].map(getCurrencyName)).toEqual(['US Dollar', 'kyd']);
});
