import { toStartCase } from '../texts/strings';
import type { BillPayee, BillPayeeChanges, MerchantField, NewBillPayee } from '../types/payments';
import { getValueFromBillPayeeAccount } from './payees';

/** What a form shows in a merchant's fields, by their ids. A list's choice is its description. */
export type MerchantValues = Readonly<Record<string, string>>;

const isList = (field: MerchantField) => field.ruleType === 'SELECTLIST';

/** A merchant's field as a field of a form. */
export const describeMerchantField = (field: MerchantField) => ({
  name: field.merchantFieldMappingId,
  label: field.name,
  accessibilityLabel: field.name,
  placeholder: `Enter ${toStartCase(field.name)}`,
  maxLength: field.fieldLength,
  type: field.merchantFieldMappingId.includes('_CARD_NO') ? 'NUMERIC' : field.ruleType,
  isPhoneNumber: field.merchantFieldMappingId.includes('_PHONE_NO'),
  required: field.mandatory === 'Y',
  options: field.merchantList.list.map(item => item.description),
});

const storedValue = (payee: BillPayee, field: MerchantField) =>
  getValueFromBillPayeeAccount(payee, field.merchantFieldMappingId) ?? '';

function shownValue(payee: BillPayee, field: MerchantField): string {
  const stored = storedValue(payee, field);
  if (!isList(field)) return stored;
  return field.merchantList.list.find(item => item.listId === stored)?.description ?? '';
}

function sentValue(values: MerchantValues, field: MerchantField): string {
  const shown = values[field.merchantFieldMappingId] ?? '';
  if (!isList(field)) return shown;
  return field.merchantList.list.find(item => item.description === shown)?.listId ?? '';
}

/** What a form begins with: a payee's values, or empty fields for a new one. */
export const initialValuesOf = (
  fields: readonly MerchantField[],
  payee?: BillPayee,
): MerchantValues =>
  Object.fromEntries(
    fields.map(field => [field.merchantFieldMappingId, payee ? shownValue(payee, field) : '']),
  );

export const hasUpdatedFields = (
  payee: BillPayee,
  fields: readonly MerchantField[],
  values: MerchantValues,
): boolean => fields.some(field => sentValue(values, field) !== storedValue(payee, field));

const mappingOf = (values: MerchantValues, field: MerchantField) => ({
  merchantFieldId: field.merchantFieldMappingId,
  merchantFieldValue: sentValue(values, field),
});

/** A new payee names only the fields that were filled in. */
export const newMappings = (
  fields: readonly MerchantField[],
  values: MerchantValues,
): NewBillPayee['merchantFieldMappings'] =>
  fields
    .filter(field => values[field.merchantFieldMappingId])
    .map(field => mappingOf(values, field));

/** An update names every field of the merchant, also the empty ones. */
export const payeeChanges = (
  payee: BillPayee,
  fields: readonly MerchantField[],
  values: MerchantValues,
): BillPayeeChanges => ({
  payeeId: payee.payeeId,
  merchantFieldMappings: fields.map(field => ({
    cmfId:
      payee.merchantFieldMappings.find(
        stored => stored.merchantFieldId === field.merchantFieldMappingId,
      )?.cmfId ?? null,
    ...mappingOf(values, field),
  })),
  merchantId: payee.bnfId,
  payeeNickname: payee.payeeNickname,
});
