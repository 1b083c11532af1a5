import type { BankApi } from '@/networkRequests/BankApi';
import { bankDay, bankTime, monthEnd } from '../bankClock';
import type { Books } from '../books';
import { customer } from '../customer';
import { refuse } from '../refusals';
import { capitalMarketAccounts, investmentDetails } from './investments';
import { pastTransactions } from './pastTransactions';
import { statementPdf } from './statementPdf';

/** The last thirteen month ends, and the one of two years ago. */
const statementMonths = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 24];

const firstStatementId = 204518700;

export function accountOperations(books: Books) {
  const accountOf = (accountNumber: string) =>
    books.accounts.find(account => account.accountNumber === accountNumber);

  return {
    getAccounts: async () => ({
      firstName: customer.firstName,
      lastName: customer.lastName,
      currentDateTime: bankTime().timestamp,
      accounts: books.accounts,
    }),
    getFinacleAccounts: async () => books.accounts,
    getCreditCardAccounts: async () => books.creditCards,
    getCapitalMarketAccounts: async () => capitalMarketAccounts(),

    getInvestmentDetails: async (accountId, currency) => {
      refuse({ 0: 403 }, accountId);
      refuse({ '': 403 }, currency);
      return investmentDetails(accountId);
    },
    getAccountDetails: async accountNumber => {
      refuse({ 0: 500 }, accountNumber);
      const account = accountOf(accountNumber);
      const recent = books.entries.filter(entry => entry.account === accountNumber);
      return {
        lienBalance: 0,
        accountBalance: Number(account?.accountBalance ?? 0),
        availableBalance: Number(account?.availableBalance ?? 0),
        unclearBalance: 0,
        transactions: [
          ...recent.map(entry => entry.transaction),
          ...pastTransactions(accountNumber, bankTime()),
        ].slice(0, 50),
      };
    },
    getLoanAccount: async accountNumber => {
      refuse({ 0: 404 }, accountNumber);
      return {
        installmentAmount: 26485.5,
        currency: 'JMD',
        nextPaymentDueDate: bankDay({ days: 12 }),
        openDate: bankDay({ months: -41 }),
        loanPeriod: 96,
        loanEndDate: bankDay({ months: 55 }),
        loanBalance: Number(accountOf(accountNumber)?.accountBalance ?? 0),
      };
    },
    getDepositAccount: async accountNumber => ({
      accountOpenPeriod: bankDay({ months: -5 }, 'dd-MM-yyyy'),
      currency: 'JMD',
      depositBalance: Number(accountOf(accountNumber)?.accountBalance ?? 0),
      depositPeriodInMonths: '9',
      depositInterestRate: 0.8,
      depositMaturityDate: bankDay({ months: 4 }, 'dd-MM-yyyy'),
    }),

    getAccountAliases: async () => books.aliases,
    createAccountAlias: async alias => {
      books.aliases = [...books.aliases, alias];
    },
    updateAccountAlias: async (accountNumber, alias) => {
      books.aliases = books.aliases.map(entry =>
        entry.accountNumber === accountNumber ? { ...entry, alias } : entry,
      );
    },
    deleteAccountAlias: async accountNumber => {
      refuse({ 1001: 500 }, accountNumber);
      books.aliases = books.aliases.filter(entry => entry.accountNumber !== accountNumber);
    },

    getBankAccountStatements: async () =>
      statementMonths.map(monthsAgo => ({
        date: Number(monthEnd(monthsAgo).format('yyyyMMdd')),
        id: firstStatementId + monthsAgo,
      })),
    getBankAccountStatementDetails: async (accountNumber, statementId) => {
      const account = accountOf(accountNumber);
      const end = monthEnd(statementId - firstStatementId);
      return account
        ? {
            file: statementPdf({
              account,
              date: end.format('MMMM d, yyyy') ?? '',
              openingBalance: 38250.4,
              transactions: pastTransactions(accountNumber, end).slice(0, 30).reverse(),
            }),
          }
        : {};
    },
    getCreditCardStatements: async () => [],
  } satisfies Partial<BankApi>;
}
