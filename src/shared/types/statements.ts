export type BankStatementEntry = {
  readonly id: number;
  /** Eight digits, as 20220131. */
  readonly date: number;
};

/** The document itself, a PDF as Base64 text; absent when the bank has none. */
export type StatementFile = { readonly file?: string };

export type CreditCardStatement = StatementFile & { readonly statementDate: string };
