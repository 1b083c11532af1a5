import { type CardListItem, getValue } from './CardListItem';

test.each<[string, CardListItem, string]>([
  ['money', { label: 'Lien', value: 1250.5, currency: 'JMD' }, 'JMD 1,250.50'],
  ['money owed', { label: 'Lien', value: -50, currency: 'JMD' }, 'JMD 50.00'],
  ['no money', { label: 'Lien', value: 0, currency: 'JMD' }, 'JMD 0.00'],
  ['money not known', { label: 'Lien', value: null, currency: 'JMD' }, '–'],
  ['what a card holds', { label: 'Current Balance', value: 12.5, currency: 'USD' }, 'USD +12.50'],
  ['a day', { label: 'Statement Date', value: '2022-01-31' }, 'Jan 31, 2022'],
  ['a day not known', { label: 'Statement Date', value: null }, ''],
  ['a number', { label: 'Installments', value: '2022-01-31', number: true }, '2022-01-31'],
  ['a text', { label: 'Frequency', value: 'Monthly' }, 'Monthly'],
])('%s', (_, item, text) => expect(getValue(item).text).toBe(text));
