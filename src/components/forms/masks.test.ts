import { moneyMask, numberMask } from './masks';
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
  ['Arabic digits', '٥٧٨', '5.78'],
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

const phone = { maxLength: 10, isPhoneNumber: true };

test.each([
  ['18765550123', phone, '8765550123'],
  ['1 (876) 555-0123', phone, '8765550123'],
  ['1876555012', phone, '1876555012'],
  ['28765550123', phone, undefined],
  [' 200000501', { maxLength: 9 }, '200000501'],
  ['2000005011', { maxLength: 9 }, undefined],
  ['4765 3300 0000 1057', { maxLength: 16 }, '4765330000001057'],
  ['476521******881', { maxLength: 16 }, ''],
])('the number %p is kept as %p %p', (typed, field, kept) => {
  expect(numberMask(typed, field)).toBe(kept);
});
