import { homeCurrency } from '@/shared/money/currencies';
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
import type { CapitalMarketAccount, CapitalMarketListing } from '@/shared/types/investments';
import type {
  BankStatementEntry,
  CreditCardStatement,
  StatementFile,
} from '@/shared/types/statements';
import {
  filledRecord,
  list,
  listOrNone,
  nothing,
  number,
  optional,
  orElse,
  record,
  text,
  textsOrEmpty,
} from '../answers';
import { endpoint, path } from '../endpoint';
import { portfolio } from './portfolio';

const currency = orElse(text, homeCurrency);

const bankAccount = record<BankAccount>({
  crmId: optional(text),
  accountNumber: text,
  currency,
  ...textsOrEmpty('accountName'),
});

const creditCard = record<CreditCardAccount>({
  crmId: optional(text),
  serialNumber: text,
  currency,
  ...textsOrEmpty('cardNumber', 'cardType', 'productName'),
});

const investmentAccount = record<CapitalMarketAccount>({
  accountNumber: text,
  accountNames: listOrNone(text),
  currency,
});

const transactionTexts = textsOrEmpty('transactionDate', 'transactionDesc');

/** Accounts of every kind, their nicknames and their statements. */
export const accountEndpoints = {
  getAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts',
    requestName: 'AccountListing',
    read: record<AccountListing>({ accounts: list(bankAccount) }),
  }),
  getFinacleAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts/finacle',
    requestName: 'FinacleAccountsListing',
    read: list(bankAccount),
  }),
  getCreditCardAccounts: endpoint({
    method: 'GET',
    path: '/api/accounts/creditCards',
    requestName: 'CreditCardAccountListing',
    read: list(creditCard),
  }),
  getCapitalMarketAccounts: endpoint({
    method: 'GET',
    path: '/api/capital-markets-accounts?currency=JMD',
    requestName: 'InvestmentsAccountsListing',
    read: filledRecord<CapitalMarketListing>({ accounts: listOrNone(investmentAccount) }),
  }),
  getInvestmentDetails: endpoint({
    method: 'GET',
    path: (accountId: string, currency: string) =>
      path`/api/capital-markets-accounts/${accountId}?currency=${currency}`,
    requestName: 'InvestmentDetails',
    read: portfolio,
  }),
  getAccountDetails: endpoint({
    method: 'GET',
    path: (accountNumber: string) =>
      path`/api/accounts/${accountNumber}/details?transactionCount=50`,
    requestName: 'AccountDetails',
    read: filledRecord<AccountDetails>({
      transactions: listOrNone(record<AccountTransaction>(transactionTexts)),
    }),
  }),
  getCreditCardDetails: endpoint({
    method: 'GET',
    path: (serialNumber: string) => path`/api/accounts/cc/${serialNumber}/50/details`,
    requestName: 'CreditCardDetails',
    read: filledRecord<CreditCardDetails>({
      transactions: listOrNone(record<CreditCardTransaction>(transactionTexts)),
    }),
  }),
  getLoanAccount: endpoint({
    method: 'GET',
    path: (accountNumber: string) => path`/api/accounts/loan/${accountNumber}/details`,
    requestName: 'LoanDetails',
    read: filledRecord<LoanAccountDetails>({ installmentAmount: optional(number) }),
  }),
  getDepositAccount: endpoint({
    method: 'GET',
    path: (accountNumber: string) => path`/api/accounts/deposit/${accountNumber}/details`,
    requestName: 'TermDepositDetails',
    read: filledRecord<DepositAccountDetails>(),
  }),

  getAccountAliases: endpoint({
    method: 'GET',
    path: '/api/accountAlias',
    requestName: 'GetAccountAliases',
    read: list(record<AccountAlias>({ accountNumber: text, ...textsOrEmpty('alias') })),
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
