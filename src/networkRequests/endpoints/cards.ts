import type {
  BlockAction,
  DebitCardStatus,
  LinkedAccount,
  LostOrStolen,
  LumioCardState,
  LumioCardStatus,
} from '@/shared/types/cards';
import { listOrNone, nothing, record, text, textsOrEmpty } from '../answers';
import { endpoint, path } from '../endpoint';

const lumioCardStatus = record<LumioCardStatus>({ cardStatus: text });

/** Blocking cards, and reporting them lost. */
export const cardEndpoints = {
  toggleCreditCardStatus: endpoint({
    method: 'POST',
    path: (serialNumber: string, action: BlockAction) =>
      path`/api/cc/changeStatus/${serialNumber}/${action}`,
    requestName: 'BlockOrUnblockCreditCard',
    read: nothing,
    device: true,
    challenge: true,
  }),
  reportLostOrStolen: endpoint({
    method: 'POST',
    path: '/api/cc/report',
    body: (serialNumber: string, reason: string, reportType: LostOrStolen) => ({
      reference: 'CardSerno',
      serialNumber,
      reason,
      reportType,
    }),
    requestName: (_serialNumber, _reason, reportType) => `Report${reportType}CreditCard`,
    read: nothing,
    device: true,
  }),
  getLumioCardStatus: endpoint({
    method: 'GET',
    path: '/api/accounts/status',
    requestName: 'GetLumioCardStatus',
    read: lumioCardStatus,
  }),
  updateLumioCardStatus: endpoint({
    method: 'POST',
    path: '/api/accounts/status',
    body: (status: LumioCardState) => ({ status }),
    requestName: 'UpdateLumioCardStatus',
    read: lumioCardStatus,
    device: true,
    challenge: true,
  }),
  getDebitCardStatus: endpoint({
    method: 'GET',
    path: '/api/debitCard/status',
    requestName: 'GetDebitCardStatus',
    read: record<DebitCardStatus>({
      cardStatus: text,
      linkedAccounts: listOrNone(record<LinkedAccount>({ accountNumber: text })),
      ...textsOrEmpty('product', 'maskedCardNumber'),
    }),
  }),
  changeDebitCardStatus: endpoint({
    method: 'POST',
    path: '/api/debitCard/changeStatus',
    body: (status: BlockAction) => ({ status }),
    requestName: 'ChangeDebitCardStatus',
    read: nothing,
    device: true,
    challenge: true,
  }),
};
