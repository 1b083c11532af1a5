/*
 * Describes the name, account number and nickname fields for both kinds of beneficiary, which
 * differ in labels, placeholders and lengths.
 */
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';

/**
 * The given parts are spread last, so they win over the defaults.
 */
const fieldsOf = (
  name: Partial<FieldDescriptor>,
  accountNumber: Partial<FieldDescriptor>,
  longestNickname: number,
): readonly FieldDescriptor[] => [
  { name: 'name', testID: 'beneficiaryName', ...name },
  {
    name: 'accountNumber',
    testID: 'beneficiaryAccountNumber',
    label: 'Account Number',
    type: 'NUMERIC',
    ...accountNumber,
  },
  {
    name: 'nickname',
    testID: 'beneficiaryNickname',
    label: 'Nickname',
    placeholder: 'Enter Beneficiary Nickname',
    maxLength: longestNickname,
  },
];

export const ownBankFields = (nameLabel = 'First and Last Name') =>
  fieldsOf(
    { label: nameLabel, placeholder: 'Enter Name', maxLength: 38 },
    { placeholder: 'Enter Beneficiary ZAV Account Number', maxLength: 9 },
    17,
  );

/**
 * The nickname takes 70 characters, one more than `beneficiaryProblems` accepts, so the 70th
 * brings up a message instead of being silently cut.
 */
export const otherBankFields = (longestName: number) =>
  fieldsOf(
    { label: 'Beneficiary Name', placeholder: 'Enter Beneficiary Name', maxLength: longestName },
    { placeholder: 'Enter Beneficiary Account Number', maxLength: 34 },
    70,
  );
