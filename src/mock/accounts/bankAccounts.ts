import type { AccountAlias, BankAccount } from '@/shared/types/accounts';
import { accountNumbers, customer } from '../customer';

const bankAccount = (
  accountType: BankAccount['accountType'],
  specificAccountType: string,
  accountNumber: string,
  balances: readonly [accountBalance: string, availableBalance: string],
  given: Partial<BankAccount> = {},
): BankAccount => ({
  crmId: customer.crmId,
  currency: 'JMD',
  specificAccountType,
  accountType,
  accountBalance: balances[0],
  availableBalance: balances[1],
  accountNumber,
  accountName: 'MARLON BENNETT',
  isAuthorizedForTransactions: accountType === 'SAVINGS' || accountType === 'CHEQUING',
  ...given,
});

export const bankAccounts: readonly BankAccount[] = [
  bankAccount('LOANS', 'LOANS', accountNumbers.loan, ['-1451758.51', '0']),
  bankAccount('CHEQUING', 'ORDCA - ORD CURRENT ACCT', accountNumbers.chequing, [
    '74000',
    '74000.00',
  ]),
  bankAccount('SAVINGS', 'COMSA - COMPULSORY  SAVINGS', accountNumbers.savings, ['100', '100'], {
    accountName: 'MARLON BENNETT/SCHOOL FEES',
  }),
  bankAccount('TERM DEPOSITS', 'TDA', '364905218', ['28269.65', '28269.65'], {
    accountName: 'MARLON BENNETT/HOUSE DEPOSIT',
  }),
  bankAccount(
    'TERM DEPOSITS',
    'TCEPI - TD CUST-INT.EOP INFLOW',
    '364905771',
    ['301346.3', '301346.3'],
    { accountName: 'TANYA BENNETT' },
  ),
  bankAccount('SAVINGS', 'CFCSA - CFC SAVINGS', accountNumbers.usdSavings, ['17.64', '17.64'], {
    currency: 'USD',
  }),
];

export const accountAliases: readonly AccountAlias[] = [
  { accountType: 'SAVINGS', accountNumber: accountNumbers.usdSavings, alias: 'Retirement Fund' },
];
