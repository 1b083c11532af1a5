import type { DestinationType } from '../constants';
import type { BankAccount } from './accounts';

/** What can be sent: another bank is settled by ACH or RTGS before a transfer goes out. */
export type TransferType = Extract<
  DestinationType,
  'INTERNAL_OWN' | 'INTERNAL_OTHER' | 'ACH' | 'RTGS'
>;

export type OtherBankMethod = Extract<TransferType, 'ACH' | 'RTGS'>;

export type TransferDestination = BankAccount | Beneficiary | OtherBeneficiary;

export type Transfer = {
  readonly fromAccountNumber: string;
  /** An own account's number, or a beneficiary's id. */
  readonly destination: string | number;
  readonly destinationType: TransferType;
  readonly amount: number;
  readonly transferCurrency: string;
  readonly remarks: string;
  /** dd-MMM-yyyy; for transfers to other banks. */
  readonly effectiveDate: string;
};

export type TransferAnswer = {
  readonly transferStatus: string;
  readonly transactionId?: string | number;
  /** Why the bank refused, when the status is "FAILURE". */
  readonly details?: string;
  readonly transferStatusCode?: string;
  readonly errorMessage?: string;
};

export type BusinessDate = {
  readonly isBusinessDate: boolean;
  readonly nextBusinessDate: string;
};

export type BeneficiaryId = string | number;

/** Another customer of the bank, to whom the customer sends money. */
export type Beneficiary = {
  readonly crmId?: string;
  readonly id: BeneficiaryId;
  readonly beneficiaryType: 'retail' | 'corporate';
  readonly beneficiaryAccount: string;
  readonly beneficiaryName: string;
  readonly beneficiaryNickname: string;
  readonly beneficiaryCurrency: string;
};

/** An account at another bank, to which the customer sends money. */
export type OtherBeneficiary = {
  readonly crmId?: string;
  readonly beneficiaryId: BeneficiaryId;
  readonly bankId: string;
  /** The `hostBranchCode` of its branch. */
  readonly branchId: string;
  readonly accountNumber: string;
  /** A `SavingsAccountType`. */
  readonly accountType: string;
  readonly beneficiaryName: string;
  readonly beneficiaryNickname: string;
  /** Whether its bank takes transfers by ACH. */
  readonly isACH?: boolean;
};

export type AnyBeneficiary = Beneficiary | OtherBeneficiary;

export type NewBeneficiary = {
  readonly beneficiaryType: 'retail' | 'corporate' | 'otherbank';
  readonly beneficiaryAccount: string;
  readonly beneficiaryName: string;
  readonly beneficiaryNickname: string;
  readonly beneficiaryEmail?: string;
  /** Only for another bank: the branch's reference, and the kind of account. */
  readonly bankRefNo?: string;
  readonly beneficiaryAccountType?: string;
};

export type BeneficiaryChanges = Omit<Beneficiary, 'crmId'>;

export type OtherBeneficiaryChanges = Pick<
  OtherBeneficiary,
  'beneficiaryId' | 'accountNumber' | 'accountType' | 'beneficiaryName' | 'beneficiaryNickname'
> & { readonly bankRefNo?: string };

/** A branch of a bank that takes part in transfers to other banks. */
export type ParticipatingBank = {
  readonly institutionName: string;
  readonly branchName: string;
  readonly hostBranchCode: string;
  readonly bankRefNo: string;
};

/** Asks another customer of the bank for money. */
export type QuickRequest = {
  readonly amount: number;
  readonly beneficiaryAccountNumber: string;
  readonly remark: string;
  readonly senderAccountNumber: string;
};
