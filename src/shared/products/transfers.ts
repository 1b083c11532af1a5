import { destinationType as types } from '../constants';
import { decoded } from '../texts/decoded';
import type { BankAccount } from '../types/accounts';
import type {
  AnyBeneficiary,
  Beneficiary,
  OtherBankMethod,
  OtherBeneficiary,
  TransferDestination,
} from '../types/transfers';

/** Whether the money leaves the bank, and the way is chosen. */
export const isOtherBank = (type: string): type is OtherBankMethod =>
  type === types.EXTERNAL_RTGS || type === types.EXTERNAL_ACH;

export const isOwnAccount = (destination: TransferDestination): destination is BankAccount =>
  !('beneficiaryAccount' in destination || 'beneficiaryId' in destination);

export const isAtOtherBank = (destination: TransferDestination): destination is OtherBeneficiary =>
  'beneficiaryId' in destination;

/** What the bank knows a destination by. */
export function getDestinationId(destination: TransferDestination): string | number {
  if (isOwnAccount(destination)) return destination.accountNumber;
  return isAtOtherBank(destination) ? destination.beneficiaryId : destination.id;
}

/** The ids of the two kinds of beneficiary are counted apart, so the account must agree as well. */
export const isSameDestination = (one: TransferDestination | null, other: TransferDestination) =>
  one !== null &&
  getDestinationId(one) === getDestinationId(other) &&
  accountNumberOf(one) === accountNumberOf(other);

export const accountNumberOf = (destination: TransferDestination): string =>
  'beneficiaryAccount' in destination ? destination.beneficiaryAccount : destination.accountNumber;

/** Another bank doesn't tell its account's currency. */
export function currencyOf(destination: TransferDestination): string | undefined {
  if (isOwnAccount(destination)) return destination.currency;
  return isAtOtherBank(destination) ? undefined : destination.beneficiaryCurrency;
}

/** A transfer's sum may be in the currency of either account. */
export const currenciesBetween = (source: BankAccount, destination: TransferDestination) => [
  ...new Set([currencyOf(destination) || source.currency, source.currency]),
];

/** An update sends both names back, and the bank would keep its own numbers for their characters. */
export const withNamesAsTyped = <Kind extends AnyBeneficiary>(beneficiary: Kind): Kind => ({
  ...beneficiary,
  beneficiaryName: decoded(beneficiary.beneficiaryName),
  beneficiaryNickname: decoded(beneficiary.beneficiaryNickname),
});

/** What the customer calls a beneficiary. */
export const nicknameOf = (beneficiary: Beneficiary | OtherBeneficiary): string =>
  beneficiary.beneficiaryNickname || beneficiary.beneficiaryName;
