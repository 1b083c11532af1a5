/*
 * Checks the round trip between a payee's saved mappings and the form: stored values fill it,
 * typed ones are compared with them, then turned back into mappings. The tests share one payee and
 * spread its initial values into copies.
 */
import { merchantDetails } from '@/mock/payments/merchants';
import { fieldMapping } from '@/mock/payments/payees';
import {
  hasUpdatedFields,
  initialValuesOf,
  newMappings,
  payeeChanges,
} from '@/shared/products/merchantFields';

const fields = merchantDetails('DTOP').merchantFields.merchantField;
const [phone, reference, credit] = ['DTOP_PHONE_NO_MFM', 'DTOP_REF_NO_MFM', 'DTOP_CREDIT_AMT_MFM'];
/**
 * Phone is mapped twice and reference not at all, so the duplicate and missing cases are both
 * covered.
 */
const payee = {
  payeeId: 7,
  payeeNickname: 'Daddy',
  bnfId: 'DTOP',
  card: true,
  merchantFieldMappings: [
    fieldMapping(1, phone, '8765550101'),
    fieldMapping(2, phone, '8765550102'),
    fieldMapping(3, credit, '100.25'),
  ],
};
const stored = initialValuesOf(fields, payee);

test("a form shows a field's first value, and a list's choice by its description", () => {
  expect(stored).toEqual({
    [phone]: '8765550101',
    [reference]: '',
    [credit]: '100 Credit plus GCT',
  });
});

// The empty case also proves that a blank reference with no mapping doesn't count as a change.
test.each([
  [{}, false],
  [{ [reference]: 'A1' }, true],
  [{ [credit]: '200 Credit plus GCT' }, true],
])('with %j it has changed: %s', (typed, hasChanged) => {
  expect(hasUpdatedFields(payee, fields, { ...stored, ...typed })).toBe(hasChanged);
});

test('an update names every field, a new payee only those filled in', () => {
  const values = { ...stored, [phone]: '8765550199' };
  const number = { merchantFieldId: phone, merchantFieldValue: '8765550199' };
  // The form holds the description '100 Credit plus GCT', but the mapping must carry the value
  // '100.25'.
  const choice = { merchantFieldId: credit, merchantFieldValue: '100.25' };

  expect(newMappings(fields, values)).toEqual([number, choice]);
  // Phone keeps cmfId 1 from its first mapping; reference, having none, gets null.
  expect(payeeChanges(payee, fields, values)).toEqual({
    payeeId: 7,
    merchantId: 'DTOP',
    payeeNickname: 'Daddy',
    merchantFieldMappings: [
      { cmfId: 1, ...number },
      { cmfId: null, merchantFieldId: reference, merchantFieldValue: '' },
      { cmfId: 3, ...choice },
    ],
  });
});
