/** What a receipt is for. Each kind has its own title, texts and ways on. */
export type ReceiptType =
  | 'transfer'
  | 'billPayment'
  | 'autoPayment'
  | 'mobileTopUp'
  | 'quickSend'
  | 'quickRequest'
  | 'newAccountOpening'
  | 'liveChat';

export type ReceiptStatus = 'Success' | 'Pending' | 'Failed';

type Party = { readonly accountName: string; readonly accountNumber?: string };

/** Money that was sent, asked for or paid. */
export type PaymentReceipt = {
  /** A `ReceiptStatus`, as far as the bank keeps to it. */
  readonly status: string;
  /** Absent where the bank didn't tell it. */
  readonly amount?: number;
  /** Of all sums on the receipt. */
  readonly currency: string;
  readonly source: Party;
  readonly destination: Party;
  readonly remarks?: string;
  /** The moment of the transaction: without a time of day in it, the receipt tells none. */
  readonly transactionDate: string | null;
  /** When a transfer will post that waits for a later day. */
  readonly transactionPostDate?: string;
  readonly transactionFee?: number;
  readonly transactionId?: string | number;
  /** The core banking system's own reference. */
  readonly finacleTransactionId?: string;
};

/** `amount` is the credit that the phone gets, `cost` what the customer pays for it. */
export type TopUpReceipt = PaymentReceipt & {
  readonly cost: number;
  readonly destination: Required<Party> & { readonly serviceProvider: string };
};

export type AutoPaymentReceipt = {
  readonly status: string;
  /** Its dates are shown as they are. */
  readonly recurringPayment: {
    readonly payee: string;
    readonly amount: number;
    readonly currency: string;
    readonly frequency: string;
    readonly noOfInstallments?: string | number | null;
    readonly startDate: string;
    readonly endDate?: string | null;
  };
};

export type NewAccountReceipt = {
  readonly status: string;
  readonly newAccountOpening: {
    /** The product's name. */
    readonly accountType: string;
    readonly branch: string;
    /** Only when the account was opened at once. */
    readonly accountNumber?: string;
    /** The application's number, when the account is still to be opened. */
    readonly referenceNumber?: string;
    readonly minimumOpeningBalance?: number;
    readonly maxDaysToFundAccount?: number;
    readonly currency?: string;
  };
};

export type LiveChatReceipt = { readonly status: string; readonly liveChatMessage: string };

export type ReceiptRecord =
  PaymentReceipt | TopUpReceipt | AutoPaymentReceipt | NewAccountReceipt | LiveChatReceipt;

/** Quick Send shows its receipts in a sheet of its own. */
export type SceneReceiptType = Exclude<ReceiptType, 'quickSend' | 'quickRequest'>;
