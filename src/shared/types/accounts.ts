/** Sums of bank accounts arrive as decimal texts ("74000", "0.00", "-1451758.51"). */
export type BankAccount = {
  readonly crmId?: string;
  readonly accountNumber: string;
  readonly accountName: string;
  readonly accountType: 'SAVINGS' | 'CHEQUING' | 'LOANS' | 'TERM DEPOSITS' | 'INVESTMENTS';
  /** The product, as "REGSA - REGULAR SAVINGS". */
  readonly specificAccountType: string;
  readonly currency: string;
  readonly accountBalance: string;
  readonly availableBalance: string;
  readonly isAuthorizedForTransactions?: boolean;
  /** The customer's nickname for the account, added once the nicknames are known. */
  readonly alias?: string;
};

export type CreditCardAccount = {
  readonly crmId?: string;
  readonly serialNumber: string;
  /** Masked: six digits, six "*", four digits. */
  readonly cardNumber: string;
  readonly cardType: string;
  readonly productName: string;
  readonly availableBalance: number;
  readonly currency: string;
  readonly status: string;
  readonly primaryCard: string;
  readonly expiryDate: string;
};

/** Whatever can pay a bill. A card has no `accountType`. */
export type Account = BankAccount | CreditCardAccount;

/** All accounts in one answer, with the customer they belong to. */
export type AccountListing = {
  readonly firstName: string;
  readonly lastName: string;
  /** Milliseconds since 1970. */
  readonly currentDateTime: number;
  readonly accounts: readonly BankAccount[];
};

export type AccountAlias = {
  readonly accountNumber: string;
  readonly accountType: string;
  readonly alias: string;
};

export type AccountTransaction = {
  readonly transactionId: string;
  /** Credit or debit; the amount itself is never negative. */
  readonly transactionType: 'C' | 'D';
  readonly transactionAmount: number;
  /** yyyy-MM-dd */
  readonly transactionDate: string;
  readonly transactionDesc: string;
};

export type AccountDetails = {
  readonly unclearBalance?: number;
  readonly accountBalance?: number;
  readonly lienBalance?: number;
  readonly availableBalance?: number;
  readonly transactions: readonly AccountTransaction[];
};

export type CreditCardTransaction = AccountTransaction & { readonly transactionPostDate?: string };

export type CreditCardDetails = {
  readonly availableBalance?: number;
  readonly cardNumber?: string;
  readonly creditLimit?: number;
  readonly currentBalance?: number;
  readonly statementBalance?: number;
  readonly minPaymtDue?: number;
  /** yyyy-MM-dd */
  readonly minDueDate?: string;
  /** yyyy-MM-dd */
  readonly statementDate?: string;
  /** A `CreditCardState`. */
  readonly status?: string;
  readonly transactions: readonly CreditCardTransaction[];
};

export type LoanAccountDetails = {
  readonly installmentAmount?: number;
  readonly loanBalance?: number;
  readonly currency?: string;
  /** yyyy-MM-dd */
  readonly nextPaymentDueDate?: string;
  /** yyyy-MM-dd */
  readonly openDate?: string;
  /** yyyy-MM-dd */
  readonly loanEndDate?: string;
  /** Months. */
  readonly loanPeriod?: number;
};

export type DepositAccountDetails = {
  readonly depositBalance?: number;
  /** A percentage. */
  readonly depositInterestRate?: number;
  readonly currency?: string;
  /** dd-MM-yyyy */
  readonly accountOpenPeriod?: string;
  /** dd-MM-yyyy */
  readonly depositMaturityDate?: string;
  readonly depositPeriodInMonths?: string;
};
