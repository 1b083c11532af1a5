import { roundToCents } from '@/shared/money/money';
import type {
  BillPayee,
  BillPayeeChanges,
  Merchant,
  MerchantDetails,
  MerchantField,
  MerchantListItem,
  NewBillPayee,
  PastPayment,
  PayeeFieldMapping,
  PaymentLine,
  PaymentResult,
  RecurringPayment,
  RecurringPaymentOrder,
  TopUpLine,
} from '@/shared/types/payments';
import {
  flag,
  list,
  listOrNone,
  nothing,
  number,
  optional,
  orElse,
  record,
  text,
  textsOrEmpty,
  wholeList,
} from '../answers';
import { endpoint, path } from '../endpoint';

const fieldMapping = record<PayeeFieldMapping>({
  merchantFieldId: text,
  ...textsOrEmpty('merchantFieldValue'),
});

const billPayee = record<BillPayee>({
  payeeId: number,
  ...textsOrEmpty('payeeNickname', 'bnfId'),
  merchantFieldMappings: listOrNone(fieldMapping),
  card: orElse(flag, null),
});

const merchant = record<Merchant>({
  merchantId: text,
  ...textsOrEmpty('merchantName', 'categoryName'),
});

const merchantListItem = record<MerchantListItem>({
  listId: text,
  ...textsOrEmpty('description'),
});

const merchantList = record<MerchantField['merchantList']>({
  list: listOrNone(value => {
    const item = merchantListItem(value);
    return { ...item, description: item.description || item.listId };
  }),
});

const merchantField = record<MerchantField>({
  merchantFieldMappingId: text,
  ...textsOrEmpty('name', 'mandatory', 'ruleType'),
  hint: orElse(text, undefined),
  fieldLength: orElse(number, 0),
  merchantList: orElse(merchantList, { list: [] }),
});

const paymentResults = wholeList(
  record<PaymentResult>(textsOrEmpty('status', 'txnCode', 'payeeNickname', 'accNo')),
);

const pastPayment = record<PastPayment>({
  ...textsOrEmpty('payeeNickname', 'accNo', 'date'),
  txnCurrency: orElse(text, null),
});

const nextPayment = record<RecurringPayment['trqd']>(
  textsOrEmpty('payeeNickname', 'txnCurrency', 'accNo'),
);

const recurringPayment = record<RecurringPayment>({
  reqId: optional(number),
  // A series that has none can still be ended.
  trqd: value => nextPayment(value ?? {}),
});

const inCents = <Order extends { readonly amount: number }>(order: Order): Order => ({
  ...order,
  amount: roundToCents(order.amount),
});

/** Bills, phones to top up, and the payees of both. */
export const paymentEndpoints = {
  getBillPayees: endpoint({
    method: 'GET',
    path: '/api/payments/payees',
    requestName: 'GetBillPayees',
    read: list(billPayee),
  }),
  addBillPayee: endpoint({
    method: 'POST',
    path: '/api/payments/payees',
    body: (payee: NewBillPayee) => payee,
    requestName: 'AddBillPayee',
    read: nothing,
    device: true,
    challenge: true,
  }),
  updatePayee: endpoint({
    method: 'PUT',
    path: '/api/payments/payees',
    body: (payee: BillPayeeChanges) => payee,
    requestName: 'UpdateBillPayee',
    read: nothing,
    device: true,
    challenge: true,
  }),
  deletePayee: endpoint({
    method: 'DELETE',
    path: '/api/payments/payees',
    body: (payeeId: number) => ({ payeeId }),
    requestName: 'DeleteBillPayee',
    read: nothing,
    device: true,
    challenge: true,
  }),
  getMerchants: endpoint({
    method: 'GET',
    path: '/api/payments/merchants',
    requestName: 'GetMerchants',
    read: list(merchant),
    device: true,
  }),
  getMerchantDetails: endpoint({
    method: 'GET',
    path: (merchantId: string) => path`/api/payments/merchantDetails/${merchantId}`,
    requestName: 'GetMerchantDetails',
    read: record<MerchantDetails>({
      merchantFields: record<MerchantDetails['merchantFields']>({
        merchantField: orElse(wholeList(merchantField), []),
      }),
    }),
  }),

  submitPayment: endpoint({
    method: 'POST',
    path: '/api/payment',
    body: (lines: readonly PaymentLine[]) => ({ paymentDetails: lines.map(inCents) }),
    requestName: 'SubmitBillPayment',
    read: paymentResults,
    timeoutPeriod: 75_000,
    device: true,
    challenge: true,
  }),
  submitMobileTopUp: endpoint({
    method: 'POST',
    path: '/api/payment',
    body: (lines: readonly TopUpLine[]) => ({ paymentDetails: lines.map(inCents) }),
    requestName: 'SubmitTopUp',
    read: paymentResults,
    timeoutPeriod: 75_000,
    device: true,
    challenge: true,
  }),
  getBillPaymentHistory: endpoint({
    method: 'GET',
    path: (fromDate: string, endDate: string) =>
      path`/api/payments/history?fromDate=${fromDate}&endDate=${endDate}`,
    requestName: 'GetBillPaymentHistory',
    read: list(pastPayment),
  }),

  getRecurringBillPayments: endpoint({
    method: 'GET',
    path: '/api/payments/recurring/active',
    requestName: 'GetRecurringBillPayments',
    read: list(recurringPayment),
    timeoutPeriod: 130_000,
  }),
  addRecurringBillPayment: endpoint({
    method: 'POST',
    path: '/api/payments/recurring',
    body: (order: RecurringPaymentOrder) => inCents(order),
    requestName: 'AddRecurringBillPayment',
    read: nothing,
    timeoutPeriod: 300_000,
    device: true,
    challenge: true,
  }),
  editRecurringBillPayment: endpoint({
    method: 'PUT',
    path: (reqId: number, _order: RecurringPaymentOrder) => path`/api/payments/recurring/${reqId}`,
    body: (_reqId: number, order: RecurringPaymentOrder) => inCents(order),
    requestName: 'EditRecurringBillPayment',
    read: nothing,
    timeoutPeriod: 300_000,
    device: true,
    challenge: true,
  }),
  cancelRecurringBillPayment: endpoint({
    method: 'DELETE',
    path: (reqId: number) => path`/api/payments/recurring/cancel/${reqId}`,
    requestName: 'CancelRecurringBillPayment',
    read: nothing,
    timeoutPeriod: 300_000,
    device: true,
    challenge: true,
  }),
};
