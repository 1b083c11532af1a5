import { moneyMask } from './masks';
import { phoneMask } from './phoneMask';

test.each([
  ['nothing', '', ''],
  ['a zero', '0', ''],
  ['one digit', '5', '0.05'],
  ['two digits', '0.057', '0.57'],
  ['three digits', '0.578', '5.78'],
  ['the last digit deleted', '57.8', '5.78'],
  ['the last cent deleted', '0.0', ''],
  ['letters and signs', '$1,2a3-4.5', '123.45'],
  ['twelve digits', '578,901,234.567', '5,789,012,345.67'],
  ['thirteen digits', '5,789,012,345.678', undefined],
])('an amount of %s', (_, typed, stored) => expect(moneyMask(typed)).toBe(stored));

test.each([
  ['nothing', '', ''],
  ['a first digit', '1', '+1'],
  ['a number without plus', '18765551234', '+1 876 555 1234'],
  ['a number pasted with other signs', '+1 (876) 555-1234', '+1 876 555 1234'],
  ['a plus in the middle', '187+6', undefined],
])('a phone number of %s', (_, typed, stored) => expect(phoneMask(typed)).toBe(stored));
