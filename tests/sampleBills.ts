/*
 * Builds accounts, a card and payees for tests of bill payments. Bank balances are strings and the
 * card's is a number, as their types differ.
 */
import type { BankAccount, CreditCardAccount } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';

/** Each has 1,000.00 available. */
export const account = (accountNumber: string, currency = 'JMD'): BankAccount => ({
  accountNumber,
  accountName: 'MARLON BENNETT',
  accountType: 'SAVINGS',
  specificAccountType: 'REGSA - REGULAR SAVINGS',
  currency,
  accountBalance: '9000.00',
  availableBalance: '1000.00',
});

/**
 * Has the same 1,000.00 available as the accounts, so one amount tests the limit of either source.
 */
export const visa: CreditCardAccount = {
  serialNumber: '2104835',
  cardNumber: '476521******8814',
  cardType: 'Visa',
  productName: 'ZAV VISA GOLD',
  availableBalance: 1000,
  currency: 'JMD',
  status: 'NORM',
  primaryCard: '1',
  expiryDate: '2027-04-30 00:00:00.0',
};

/**
 * The empty mappings mean a payee without extra merchant fields.
 */
export const payee = (payeeId: number, payeeNickname: string): BillPayee => ({
  payeeId,
  payeeNickname,
  bnfId: 'JPSC',
  merchantFieldMappings: [],
  card: true,
});
