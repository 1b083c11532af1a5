import { average, gainOrLoss, quantity } from './figures';

test.each([
  [quantity, '1500', '1,500'],
  [quantity, '12.34567', '12.35'],
  [quantity, '', '–'],
  [gainOrLoss, '-250.5', '- 250.50'],
  [gainOrLoss, '0', '+ 0.00'],
  [gainOrLoss, '', '–'],
  [average, '1234.569', '1,234.56'],
  [average, '', '–'],
])('%p of %p', (format, figure, text) => expect(format(figure)).toBe(text));
