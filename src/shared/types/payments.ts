import type { Account } from './accounts';

/** Somebody whom the customer pays: a biller, a credit card, or a phone to top up. */
export type BillPayee = {
  readonly payeeId: number;
  readonly payeeNickname: string;
  /** The merchant's code: "DTOP" and "FTOP" top phones up, "CCCT" is a credit card. */
  readonly bnfId: string;
  readonly merchantFieldMappings: readonly PayeeFieldMapping[];
  readonly supportedCurrencies?: readonly string[];
  /** False: a credit card cannot pay this payee. */
  readonly card: boolean | null;
};

export type PayeeFieldMapping = {
  readonly cmfId: number;
  readonly merchantFieldId: string;
  readonly merchantFieldValue: string;
  readonly mandatory: 'Y' | 'N';
  readonly mask: 'Y' | 'N';
};

export type NewBillPayee = {
  readonly merchantFieldMappings: readonly Pick<
    PayeeFieldMapping,
    'merchantFieldId' | 'merchantFieldValue'
  >[];
  readonly merchantId: string;
  readonly payeeNickname: string;
};

export type BillPayeeChanges = {
  readonly payeeId: number;
  /** A field that the payee didn't have yet carries no `cmfId`. */
  readonly merchantFieldMappings: readonly {
    readonly cmfId: number | null;
    readonly merchantFieldId: string;
    readonly merchantFieldValue: string;
  }[];
  readonly merchantId: string;
  readonly payeeNickname: string;
};

export type Merchant = {
  readonly merchantId: string;
  readonly merchantName: string;
  readonly categoryId: string;
  readonly categoryName: string;
  readonly channelId: string;
};

export type MerchantDetails = {
  readonly merchantId: string;
  readonly merchantFields: { readonly merchantField: readonly MerchantField[] };
};

/** What the customer must tell of a payee of this merchant. */
export type MerchantField = {
  readonly merchantFieldMappingId: string;
  readonly name: string;
  readonly mandatory: string;
  /** 0 where the merchant sets no limit. */
  readonly fieldLength: number;
  readonly minimumFieldLength: number;
  /** "NUMERIC", "ALPHABETIC", "ASCII", "SELECTLIST" or another that has no rule. */
  readonly ruleType: string;
  readonly hint?: string | undefined;
  readonly merchantList: { readonly list: readonly MerchantListItem[] };
};

export type MerchantListItem = {
  readonly listId: string;
  readonly description: string;
  readonly minAmount: number;
  readonly maxAmount: number;
};

export type PaymentLine = {
  /** The source's account number, or its card number. */
  readonly accountNumber: string;
  readonly payeeId: number;
  readonly amount: number;
  readonly payeeNickname: string;
  /** The card's serial number, when a card pays. */
  readonly serno?: string;
};

/** A credit that a carrier sells: `listId` is what the phone gets, `maxAmount` its cost in JMD with tax. */
export type CreditOption = Pick<MerchantListItem, 'listId' | 'maxAmount'>;

export type TopUp = {
  readonly source: Account;
  readonly recipient: BillPayee;
  readonly credit: CreditOption;
};

export type TopUpLine = PaymentLine & {
  readonly txnCurrency: string;
  readonly listValues: readonly { readonly fieldId: string; readonly fieldValue: string }[];
};

export type PaymentResult = {
  readonly payeeNickname: string;
  /** "Success", "Failed" or "Pending"; any other leaves the outcome unknown. */
  readonly status: string;
  readonly amount?: number;
  readonly txnId: string;
  readonly finacleTxnId: string;
  readonly currency?: string;
  readonly accNo: string;
  readonly txnCode: string;
  readonly reqId?: string | null;
  /** Also the text "null". */
  readonly errorMsg?: string | null;
};

export type PastPayment = {
  readonly accNo: string;
  readonly amountPaid: number;
  /** As "July 06, 2023". */
  readonly date: string;
  readonly finacleTxnId: string;
  readonly payeeNickname: string;
  readonly periodEndingDate: string | null;
  readonly status: 'SUC' | 'PEN' | 'FAL';
  readonly statusMsg: string;
  readonly transactionId: number;
  readonly txnCurrency: string | null;
};

export type RecurringPayment = {
  readonly reqId?: number;
  readonly txnStatus: string;
  /** As "June 25, 2023". */
  readonly requestDate: string;
  readonly totalNoOfInstances: number;
  readonly noOfInstancesProccessed: number;
  readonly endDate?: string;
  /** D, W, M, Q, HY or Y. */
  readonly pmtFreq: string;
  /** The next payment. */
  readonly trqd: {
    readonly payeeNickname: string;
    readonly txnCurrency: string;
    readonly accNo: string;
    readonly date?: string;
    readonly status: string;
    readonly statusMsg: string;
    readonly amountPaid: number;
  };
};

/** Ends on a date or after a number of payments: the other one is null. */
export type RecurringPaymentOrder = {
  readonly accountNumber: string;
  readonly amount: number;
  /** yyyy-MM-dd */
  readonly endDate: string | null;
  readonly frequency: string;
  readonly noOfInstances: number | null;
  readonly payeeId: number;
  readonly serno: string | null;
  /** yyyy-MM-dd */
  readonly startDate: string;
  readonly txnCurrency: string;
};
