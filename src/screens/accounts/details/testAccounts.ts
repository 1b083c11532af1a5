/*
 * Holds a savings account in JMD and a credit card in USD with fixed figures, so that tests can
 * expect exact texts. The savings balances are strings, the card's is a number.
 */
import type { BankAccount, CreditCardAccount } from '@/shared/types/accounts';

/** For tests: one account of each kind. */
export const savings: BankAccount = {
  accountNumber: '404118265',
  accountName: 'MARLON BENNETT',
  accountType: 'SAVINGS',
  specificAccountType: 'REGSA - REGULAR SAVINGS',
  currency: 'JMD',
  accountBalance: '74000',
  availableBalance: '74000',
};

export const card: CreditCardAccount = {
  serialNumber: '2104835',
  cardNumber: '476521******8814',
  cardType: 'Visa',
  productName: 'ZAV Visa Gold',
  availableBalance: 5000,
  currency: 'USD',
  status: 'NORM',
  primaryCard: '1',
  expiryDate: '2027-04-30 00:00:00.0',
};
