/** The fixed words of the app. What is compared, stored, sent or shown is the value, not the name. */

type ValueOf<Table> = Table[keyof Table];

/** The kinds of money movement; the values are the texts of the quick actions. */
export const transactionTypes = {
  transfer: 'Transfer',
  billPayment: 'Bill Pay',
  manageCreditCard: 'Manage Credit Card',
  mobileTopUp: 'Top-Up',
} as const;
export type TransactionType = ValueOf<typeof transactionTypes>;

export const accountType = { source: 'source', destination: 'destination' } as const;
export type AccountType = ValueOf<typeof accountType>;

/** Where a transfer goes. EXTERNAL stands for another bank before ACH or RTGS is chosen. */
export const destinationType = {
  INTERNAL_OWN: 'INTERNAL_OWN',
  INTERNAL_OTHER: 'INTERNAL_OTHER',
  EXTERNAL: 'EXTERNAL',
  EXTERNAL_ACH: 'ACH',
  EXTERNAL_RTGS: 'RTGS',
  INTERNATIONAL_WIRE: 'INTERNATIONAL WIRE',
  BILL_PAYMENT: 'BILL_PAYMENT',
} as const;
export type DestinationType = ValueOf<typeof destinationType>;

/** The two kinds of own-bank beneficiary, as their choice buttons read. */
export const beneficiaryType = { PERSONAL: 'ZAV Personal', BUSINESS: 'ZAV Business' } as const;
export type BeneficiaryType = ValueOf<typeof beneficiaryType>;

export const savingsAccountType = { SAVINGS: 'saving', CHECKING: 'chequing' } as const;
export type SavingsAccountType = ValueOf<typeof savingsAccountType>;

export const listType = {
  account: 'account',
  beneficiary: 'beneficiary',
  otherBeneficiary: 'otherBeneficiary',
} as const;
export type ListType = ValueOf<typeof listType>;

export const themes = { light: 'light', dark: 'dark' } as const;

export const textDecorations = {
  bold: 'bold',
  italic: 'italic',
  underline: 'underline',
} as const;
export type TextDecoration = ValueOf<typeof textDecorations>;

export const currencies = {
  ANG: 'ANG',
  AUD: 'AUD',
  AWG: 'AWG',
  BBD: 'BBD',
  BMD: 'BMD',
  BSD: 'BSD',
  BZD: 'BZD',
  CAD: 'CAD',
  EUR: 'EUR',
  GBP: 'GBP',
  JMD: 'JMD',
  KYD: 'KYD',
  TTD: 'TTD',
  JPY: 'JPY',
  USD: 'USD',
  XCD: 'XCD',
} as const;
export type Currency = ValueOf<typeof currencies>;

/** The bank's status codes of a credit card. */
export const CreditCardState = { Active: 'A', Blocked: 'I' } as const;
export type CreditCardState = ValueOf<typeof CreditCardState>;

/** The bank's status codes of a debit card. A permanent block can't be lifted in the app. */
export const DebitCardState = {
  Active: 'NORM',
  Blocked: 'PERC',
  PermanentlyBlocked: 'HOT',
} as const;
export type DebitCardState = ValueOf<typeof DebitCardState>;

export const notificationListType = { offers: 'Offers', messages: 'Messages' } as const;
export type NotificationListType = ValueOf<typeof notificationListType>;

/** The places of the inbox's tabs. */
export const inboxTabs = { offers: 0, messages: 1 };
