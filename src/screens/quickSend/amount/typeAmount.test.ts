import { formatMoney } from '@/shared/money/money';
import { amountProblem, keypadRows, typeAmount } from './typeAmount';

const keyOf = (sign: string) => keypadRows.flat().find(key => key === sign) ?? 'backspace';

test.each([
  ['007', '7'],
  ['.', '0.'],
  ['.005', '0.00'],
  ['1.5.', '1.5'],
  ['1234.567', '1234.56'],
  ['12.5<', '12.'],
  ['12.5<<', '12'],
  ['5<<', '0'],
  ['.<3', '3'],
])('the keys %s type %s', (keys, typed) => {
  expect([...keys].map(keyOf).reduce(typeAmount, '0')).toBe(typed);
});

test('an amount goes on only while it keeps its cents', () => {
  expect(amountProblem('9999999999999.99')).toBeUndefined();
  expect(formatMoney('9999999999999.99')).toBe('9,999,999,999,999.99');
  expect(amountProblem('10000000000000')).toBe('tooLarge');
});
