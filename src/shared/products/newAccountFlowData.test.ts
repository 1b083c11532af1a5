import { newAccountFlowData } from './newAccountFlowData';

const [everydayDeposit] = newAccountFlowData.products;
const fields = everydayDeposit?.sections.flatMap(section => section.fields) ?? [];

test.each([
  ['preferredZavBranch', 27, '040', 'HILLTOP BRANCH'],
  ['purposeOfAccount', 18, '014', 'COMPULSORY SAVINGS/DSRA'],
  ['sourceOfFunds', 11, '006', 'PROFIT FROM BUSINESS'],
  ['sourceOfIncome', 29, '020', 'PROCDS WTHDRAWN FR OTH FIN INS'],
  ['countryOfBirth', 264, 'US', 'UNITED STATES'],
])('%s offers %i choices', (name, count, code, description) => {
  const options = fields.find(field => field.name === name)?.options ?? [];

  expect(options).toHaveLength(count);
  expect(new Set(options.map(option => option.code)).size).toBe(count);
  expect(options).toContainEqual(expect.objectContaining({ code, description }));
  for (const option of options) expect(option.description).toMatch(/^[A-Z][A-Z /()&.-]{1,29}$/);
});

test.each(newAccountFlowData.products)('$name can be applied for', ({ sections }) => {
  const visible = sections[0]?.fields.filter(field => field.isVisible) ?? [];

  expect(visible).toContainEqual(expect.objectContaining({ id: 'estimatedMonthlyDeposit' }));
  expect(visible).toContainEqual(expect.objectContaining({ optionKey: 'sol' }));
  expect(sections[1]?.fields).toHaveLength(1);
});
