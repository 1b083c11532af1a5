import type {
  AccountAlias,
  AccountDetails,
  AccountListing,
  AccountTransaction,
  BankAccount,
  CreditCardAccount,
  CreditCardDetails,
  CreditCardTransaction,
  DepositAccountDetails,
  LoanAccountDetails,
} from '@/shared/types/accounts';
import type {
  CapitalMarketAccount,
  CapitalMarketListing,
  InvestmentDetails,
} from '@/shared/types/investments';
import type {
  BankStatementEntry,
  CreditCardStatement,
  StatementFile,
} from '@/shared/types/statements';
import { amount, list, nothing, record, text } from '../answers';
import { endpoint, path } from '../endpoint';

/** Accounts of every kind, their nicknames and their statements. */
export const accountEndpoints = {
  getAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts',
    requestName: 'AccountListing',
    read: record<AccountListing>({ accounts: list(record<BankAccount>()) }),
  }),
  getFinacleAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts/finacle',
    requestName: 'FinacleAccountsListing',
    read: list(record<BankAccount>({ accountNumber: text })),
  }),
  getCreditCardAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts/creditCards',
    requestName: 'CreditCardAccountListing',
    read: list(record<CreditCardAccount>({ serialNumber: text })),
  }),
  getCapitalMarketAccounts: endpoint({
    method: 'GET',
    path: '/api/capital-markets-accounts?currency=JMD',
    requestName: 'InvestmentsAccountsListing',
    read: record<CapitalMarketListing>({
      accounts: list(record<CapitalMarketAccount>({ accountNames: list(text) })),
    }),
  }),
  getInvestmentDetails: endpoint({
    method: 'GET',
    path: (accountId: string, currency: string) =>
      path`/api/capital-markets-accounts/${accountId}?currency=${currency}`,
    requestName: 'InvestmentDetails',
    // Each of its lists may be missing, as a portfolio without bonds has none of them.
    read: record<InvestmentDetails>({ availableCash: text }),
  }),
  getAccountDetails: endpoint({
    method: 'GET',
    path: (accountNumber: string) =>
      path`/api/accounts/${accountNumber}/details?transactionCount=50`,
    requestName: 'AccountDetails',
    read: record<AccountDetails>({
      accountBalance: amount,
      availableBalance: amount,
      transactions: list(record<AccountTransaction>()),
    }),
  }),
  getCreditCardDetails: endpoint({
    method: 'GET',
    path: (serialNumber: string) => path`/api/accounts/cc/${serialNumber}/50/details`,
    requestName: 'CreditCardDetails',
    read: record<CreditCardDetails>({ transactions: list(record<CreditCardTransaction>()) }),
  }),
  getLoanAccount: endpoint({
    method: 'GET',
    path: (accountNumber: string) => path`/api/accounts/loan/${accountNumber}/details`,
    requestName: 'LoanDetails',
    read: record<LoanAccountDetails>({ loanBalance: amount }),
  }),
  getDepositAccount: endpoint({
    method: 'GET',
    path: (accountNumber: string) => path`/api/accounts/deposit/${accountNumber}/details`,
    requestName: 'TermDepositDetails',
    read: record<DepositAccountDetails>({ depositBalance: amount }),
  }),

  getAccountAliases: endpoint({
    method: 'GET',
    path: '/api/accountAlias',
    requestName: 'GetAccountAliases',
    read: list(record<AccountAlias>()),
  }),
  createAccountAlias: endpoint({
    method: 'POST',
    path: '/api/accountAlias',
    body: ({ accountType, accountNumber, alias }: AccountAlias) => ({
      accountType,
      accountNumber,
      alias,
    }),
    requestName: 'CreateAccountAlias',
    read: nothing,
    timeoutPeriod: 130_000,
  }),
  updateAccountAlias: endpoint({
    method: 'PUT',
    path: '/api/accountAlias',
    body: (accountNumber: string, alias: string) => ({ accountNumber, alias }),
    requestName: 'UpdateAccountAlias',
    read: nothing,
    timeoutPeriod: 45_000,
  }),
  deleteAccountAlias: endpoint({
    method: 'DELETE',
    path: '/api/accountAlias',
    body: (accountNumber: string) => ({ accountNumber }),
    requestName: 'DeleteAccountAlias',
    read: nothing,
  }),

  getBankAccountStatements: endpoint({
    method: 'GET',
    path: (accountNumber: string, startDate: string, endDate: string) =>
      path`/api/user/accounts/statements?accountNumber=${accountNumber}&startDate=${startDate}&endDate=${endDate}`,
    requestName: 'GetBankAccountStatements',
    read: list(record<BankStatementEntry>()),
  }),
  getBankAccountStatementDetails: endpoint({
    method: 'GET',
    path: (accountNumber: string, statementId: number, statementDate: string) =>
      path`/api/user/accounts/statement?accountNumber=${accountNumber}&id=${statementId}&date=${statementDate}`,
    requestName: 'GetBankAccountStatementDetails',
    read: record<StatementFile>(),
  }),
  getCreditCardStatements: endpoint({
    method: 'GET',
    path: (serialNumber: string) => path`/api/user/accounts/statements/0/${serialNumber}`,
    requestName: 'GetCreditCardSStatements',
    read: list(record<CreditCardStatement>()),
  }),
};
