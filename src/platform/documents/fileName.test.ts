import { fileName, fileNameFor } from './fileName';

test.each([
  ['Visa_Statement_January_31_2022.pdf', 'Visa_Statement_January_31_2022.pdf'],
  ['../../databases/ZAV', '-..-databases-ZAV'],
  ['Gold/Platinum: "Visa"\n', 'Gold-Platinum- -Visa-'],
])('%j is saved as %j', (asked, name) => expect(fileName(asked)).toBe(name));

test.each([
  ['data:image/png;base64,AA==', 'Receipt.png'],
  ['data:application/pdf;base64,AA==', 'Receipt.pdf'],
  ['file:///tmp/picture', 'Receipt'],
])('the ending follows the content of %s', (address, name) =>
  expect(fileNameFor('Receipt', address)).toBe(name),
);
