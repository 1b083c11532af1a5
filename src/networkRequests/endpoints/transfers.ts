import { homeCurrency } from '@/shared/money/currencies';
import { roundToCents } from '@/shared/money/money';
import type {
  Beneficiary,
  BeneficiaryChanges,
  BeneficiaryId,
  BusinessDate,
  NewBeneficiary,
  OtherBeneficiary,
  OtherBeneficiaryChanges,
  ParticipatingBank,
  QuickRequest,
  Transfer,
  TransferAnswer,
} from '@/shared/types/transfers';
import { flag, id, list, nothing, optional, record, text, textsOrEmpty } from '../answers';
import { endpoint, path } from '../endpoint';

const transferPaths = {
  INTERNAL_OWN: '/api/transfer/me-to-me',
  INTERNAL_OTHER: '/api/transfer/me-to-you',
  RTGS: '/api/transfer/rtgs',
  ACH: '/api/transfer/ach',
};

const ownerAndNames = {
  crmId: optional(text),
  ...textsOrEmpty('beneficiaryName', 'beneficiaryNickname'),
};

const ownBankBeneficiary = record<Beneficiary>({
  id,
  ...ownerAndNames,
  ...textsOrEmpty('beneficiaryAccount'),
});

const otherBankBeneficiary = record<OtherBeneficiary>({
  beneficiaryId: id,
  ...ownerAndNames,
  ...textsOrEmpty('accountNumber', 'accountType', 'bankId', 'branchId'),
});

const participatingBank = record<ParticipatingBank>({
  institutionName: text,
  ...textsOrEmpty('branchName'),
  hostBranchCode: text,
});

const isInternal = ({ destinationType }: Transfer) => destinationType.startsWith('INTERNAL');

/** Transfers, and the people and accounts they go to. */
export const transferEndpoints = {
  initiateTransfer: endpoint({
    method: 'POST',
    path: (transfer: Transfer) => transferPaths[transfer.destinationType],
    body: (transfer: Transfer) => ({
      fromAccountNumber: transfer.fromAccountNumber,
      [transfer.destinationType === 'INTERNAL_OWN' ? 'toAccountNumber' : 'beneficiaryId']:
        transfer.destination,
      amount: roundToCents(transfer.amount),
      remarks: transfer.remarks,
      ...(isInternal(transfer)
        ? { currency: transfer.transferCurrency }
        : { effectiveDate: transfer.effectiveDate }),
    }),
    requestName: ({ destinationType }: Transfer) => `Transfer_${destinationType}`,
    read: record<TransferAnswer>({ transferStatus: text }),
    timeoutPeriod: 66_000,
    device: true,
    challenge: true,
    sessionId: true,
  }),
  getNextBusinessDate: endpoint({
    method: 'GET',
    path: (date: string) => path`/api/date/${date}`,
    requestName: 'GetNextBusinessDate',
    read: record<BusinessDate>({ isBusinessDate: flag, ...textsOrEmpty('nextBusinessDate') }),
  }),
  sendQuickRequestPushNotification: endpoint({
    method: 'POST',
    path: '/api/notifications/quick-request',
    body: (request: QuickRequest) => ({
      amount: roundToCents(request.amount),
      beneficiaryAccountNumber: request.beneficiaryAccountNumber,
      remark: request.remark,
      senderAccountNumber: request.senderAccountNumber,
    }),
    requestName: 'SendQuickRequestPushNotification',
    read: nothing,
  }),

  getBeneficiaryDetails: endpoint({
    method: 'GET',
    path: '/api/transfers/beneficiaries/',
    requestName: 'GetBeneficiaries',
    read: list(ownBankBeneficiary),
  }),
  addBeneficiary: endpoint({
    method: 'POST',
    path: '/api/transfers/beneficiaries/new',
    body: (beneficiary: NewBeneficiary) => ({
      bankRefNo: beneficiary.bankRefNo,
      beneficiaryType: beneficiary.beneficiaryType,
      beneficiaryAccount: beneficiary.beneficiaryAccount,
      beneficiaryAccountType: beneficiary.beneficiaryAccountType,
      beneficiaryName: beneficiary.beneficiaryName,
      beneficiaryNickname: beneficiary.beneficiaryNickname,
      beneficiaryEmail: beneficiary.beneficiaryEmail,
    }),
    requestName: 'AddBeneficiaries',
    read: nothing,
    device: true,
    challenge: true,
  }),
  editBeneficiary: endpoint({
    method: 'PUT',
    path: ({ id }: BeneficiaryChanges) => path`/api/transfers/beneficiaries/${id}`,
    body: (beneficiary: BeneficiaryChanges) => ({
      beneficiaryAccount: beneficiary.beneficiaryAccount,
      beneficiaryName: beneficiary.beneficiaryName,
      beneficiaryNickname: beneficiary.beneficiaryNickname,
      beneficiaryType: beneficiary.beneficiaryType,
      beneficiaryCurrency: beneficiary.beneficiaryCurrency,
    }),
    requestName: 'EditBeneficiary',
    read: nothing,
    timeoutPeriod: 45_000,
    device: true,
    challenge: true,
  }),
  deleteBeneficiary: endpoint({
    method: 'DELETE',
    path: (beneficiaryId: BeneficiaryId) => path`/api/transfers/beneficiaries/${beneficiaryId}`,
    requestName: 'DeleteBeneficiary',
    read: nothing,
    device: true,
    challenge: true,
  }),

  getOtherBeneficiaryDetails: endpoint({
    method: 'GET',
    path: '/api/transfers/beneficiaries/otherbank',
    requestName: 'GetOtherBeneficiaries',
    read: list(otherBankBeneficiary),
  }),
  editOtherBankBeneficiary: endpoint({
    method: 'PUT',
    path: ({ beneficiaryId }: OtherBeneficiaryChanges) =>
      path`/api/transfers/beneficiaries/${beneficiaryId}`,
    body: (beneficiary: OtherBeneficiaryChanges) => ({
      beneficiaryType: 'otherbank',
      beneficiaryAccount: beneficiary.accountNumber,
      beneficiaryName: beneficiary.beneficiaryName,
      beneficiaryNickname: beneficiary.beneficiaryNickname,
      beneficiaryAccountType: beneficiary.accountType,
      beneficiaryCurrency: homeCurrency,
      bankRefNo: beneficiary.bankRefNo,
    }),
    requestName: 'EditOtherBankBeneficiary',
    read: nothing,
    timeoutPeriod: 45_000,
    device: true,
    challenge: true,
  }),
  deleteOtherBankBeneficiary: endpoint({
    method: 'DELETE',
    path: (beneficiaryId: BeneficiaryId) => path`/api/transfers/beneficiaries/${beneficiaryId}`,
    requestName: 'DeleteOtherBankBeneficiary',
    read: nothing,
    device: true,
    challenge: true,
  }),
  getParticipatingOtherBanks: endpoint({
    method: 'GET',
    path: '/api/transfers/beneficiaries/otherBank/participatingBanks',
    requestName: 'GetParticipatingOtherBanks',
    read: list(participatingBank),
  }),
};
