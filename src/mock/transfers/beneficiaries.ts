/*
 * Holds the customer's payees in two lists: those inside the bank and those at other banks. Two
 * small builders fill in what most rows share, so a row states only its own data and its
 * exceptions. The lists differ in their key: id in the first, beneficiaryId in the second, and
 * transfers look a payee up by it.
 */
import type { Beneficiary, OtherBeneficiary } from '@/shared/types/transfers';
import { customer } from '../customer';

/**
 * The given fields are spread last and so win over the defaults: 520519 becomes a USD payee, and
 * 520577 a corporate one.
 */
const beneficiary = (
  id: number,
  beneficiaryNickname: string,
  beneficiaryName: string,
  beneficiaryAccount: string,
  given: Partial<Beneficiary> = {},
): Beneficiary => ({
  crmId: customer.crmId,
  id,
  beneficiaryType: 'retail',
  beneficiaryAccount,
  beneficiaryName,
  beneficiaryNickname,
  beneficiaryCurrency: 'JMD',
  ...given,
});

// Apostrophes come as the bank's systems keep them.
export const beneficiaries: readonly Beneficiary[] = [
  beneficiary(520417, 'Keisha', 'KEISHA MORGAN', '064330815'),
  beneficiary(520431, 'Mama&#39;s Account', 'PATRICIA BENNETT', '064118290'),
  beneficiary(520468, 'Devon Rent', 'DEVON CLARKE', '404227631'),
  beneficiary(520502, 'Andre', 'ANDRE CAMPBELL', '064775104'),
  beneficiary(520519, 'Sherene USD', 'SHERENE WILLIAMS', '064902447', {
    beneficiaryCurrency: 'USD',
  }),
  beneficiary(520577, 'Hope Road Daycare', 'HOPE ROAD DAYCARE LIMITED', '404881526', {
    beneficiaryType: 'corporate',
  }),
];

/**
 * The bank's id is cut from the branch code, so the two can't disagree unless given overrides one:
 * '21500011' yields bank '215'.
 */
const otherBeneficiary = (
  beneficiaryId: number,
  beneficiaryNickname: string,
  beneficiaryName: string,
  accountNumber: string,
  branchId: string,
  given: Partial<OtherBeneficiary> = {},
): OtherBeneficiary => ({
  crmId: customer.crmId,
  beneficiaryId,
  bankId: branchId.slice(0, 3),
  branchId,
  accountNumber,
  accountType: 'saving',
  beneficiaryName,
  beneficiaryNickname,
  isACH: true,
  ...given,
});

/**
 * The branch codes also occur in participatingBanks; keep them in step when either list changes.
 */
export const otherBeneficiaries: readonly OtherBeneficiary[] = [
  otherBeneficiary(730112, 'Nicole', 'NICOLE GRANT', '50217734', '21500011'),
  otherBeneficiary(730128, 'Landlord', 'ROHAN DACOSTA', '1000482916', '34200025', {
    accountType: 'chequing',
  }),
  otherBeneficiary(730146, "Kirk's Garage", 'KIRK THOMPSON', '77120943', '42700018', {
    accountType: 'chequing',
    isACH: false,
  }),
];
