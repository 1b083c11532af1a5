import {
  convertStringToFloat,
  formatLargeNumber,
  formatMoney,
  formatMoneyWithSign,
  numberWithCommas,
  roundToCents,
  sumMoney,
  toFixed,
} from './money';

test.each([
  [1234.5, '1,234.50', '1,234.50'],
  ['-25017691.666', '25,017,691.67', '-25,017,691.67'],
  [-5, '5.00', '-5.00'],
  [999, '999.00', '999.00'],
  [1.005, '1.01', '1.01'],
  ['1.004999', '1.00', '1.00'],
  [999999.995, '1,000,000.00', '1,000,000.00'],
  [-0.001, '0.00', '0.00'],
  ['', '0.00', '0.00'],
  ['n/a', '0.00', '0.00'],
  [undefined, '0.00', '0.00'],
  [null, '0.00', '0.00'],
  [Number.NaN, '0.00', '0.00'],
])('formatMoney(%p) is %p, with its sign %p', (amount, money, signed) => {
  expect(formatMoney(amount)).toBe(money);
  expect(formatMoney(amount, true)).toBe(signed);
});

test.each([
  [1234.5, '$1,234.50'],
  [-1200, '-$1,200.00'],
  [0, '$0.00'],
  ['', '$0.00'],
])('formatMoneyWithSign(%p) is %p', (amount, money) => {
  expect(formatMoneyWithSign(amount)).toBe(money);
});

test.each([
  [999.5, '999.50'],
  [150000, '150.00K'],
  [1500000, '1.50M'],
  [999999, '1.00M'],
  [999990, '999.99K'],
  [2.5e9, '2.50B'],
  [3e12, '3.00T'],
  [-150000, '-150.00K'],
])('formatLargeNumber(%p) is %p', (value, text) => {
  expect(formatLargeNumber(value)).toBe(text);
});

test.each([
  [1234567.5, '1,234,567.5'],
  [1234.56789, '1,234.56789'],
  [-1234, '-1,234'],
  [0, 0],
  [undefined, undefined],
])('numberWithCommas(%p) is %p', (value, text) => {
  expect(numberWithCommas(value)).toBe(text);
});

test.each([
  ['12.3456', 2, '12.34'],
  ['-0.999', 2, '-0.99'],
  ['12', 2, '12'],
  ['12.3', 0, '12'],
  ['12.3', undefined, '12'],
  [undefined, 2, '0'],
  ['.5', 2, '0'],
])('toFixed(%p, %p) is %p', (amount, decimals, text) => {
  expect(toFixed(amount, decimals)).toBe(text);
});

test.each([
  ['1,234,567.50', 1234567.5],
  [' 12 JMD', 12],
  ['abc', Number.NaN],
  ['', null],
  [12, null],
])('convertStringToFloat(%p) is %p', (text, value) => {
  expect(convertStringToFloat(text)).toBe(value);
});

test.each([
  [[0.1, 0.2], 0.3],
  [['74000.25', -0.26], 73999.99],
  [[1.005, 1.005], 2.02],
  [[19.99, undefined, '', 'n/a'], 19.99],
  [[], 0],
])('%j add up to exactly %p', (amounts, total) => expect(sumMoney(amounts)).toBe(total));

test.each([
  [1000 / 124.7, 8.02],
  [1.005, 1.01],
  [-1.005, -1.01],
  [50, 50],
])('%p goes out as %p', (amount, sent) => expect(roundToCents(amount)).toBe(sent));
