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
import { list, nothing, record } from '../answers';
import { endpoint, path } from '../endpoint';

const merchantField = record<MerchantField>({
  merchantList: record<MerchantField['merchantList']>({ list: list(record<MerchantListItem>()) }),
});

const inCents = <Order extends { readonly amount: number }>(order: Order): Order => ({
  ...order,
  amount: roundToCents(order.amount),
});

const paymentResults = list(record<PaymentResult>());

/** Bills, phones to top up, and the payees of both. */
export const paymentEndpoints = {
  getBillPayees: endpoint({
    method: 'GET',
    path: '/api/payments/payees',
    requestName: 'GetBillPayees',
    read: list(record<BillPayee>({ merchantFieldMappings: list(record<PayeeFieldMapping>()) })),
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
    read: list(record<Merchant>()),
    device: true,
  }),
  getMerchantDetails: endpoint({
    method: 'GET',
    path: (merchantId: string) => path`/api/payments/merchantDetails/${merchantId}`,
    requestName: 'GetMerchantDetails',
    read: record<MerchantDetails>({
      merchantFields: record<MerchantDetails['merchantFields']>({
        merchantField: list(merchantField),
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
    read: list(record<PastPayment>()),
  }),

  getRecurringBillPayments: endpoint({
    method: 'GET',
    path: '/api/payments/recurring/active',
    requestName: 'GetRecurringBillPayments',
    read: list(record<RecurringPayment>({ trqd: record<RecurringPayment['trqd']>() })),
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
