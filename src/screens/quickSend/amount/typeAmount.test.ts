import { keypadRows, typeAmount } from './typeAmount';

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
