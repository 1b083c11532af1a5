/*
 * Supplies ready-made accounts, payees, rates, beneficiaries and orders that tests share. The
 * richer samples are spread from simpler ones, so a change to `savings`, `card` or `payee` also
 * reaches what is built on them. Functions return a new object at each call, while the constants
 * are one object for all tests of a file and must not be changed by them.
 */
import { homeCurrency } from '@/shared/money/currencies';
import type { BankAccount, CreditCardAccount } from '@/shared/types/accounts';
import type { BillPayee, RecurringPaymentOrder } from '@/shared/types/payments';
import type { FxRate } from '@/shared/types/tools';
import type { Beneficiary, BeneficiaryId, OtherBeneficiary } from '@/shared/types/transfers';
import { actionTypes } from '@/state/actionTypes';

/**
 * Book and available balance are equal here. `account` overrides both with different figures,
 * 9000.00 and 1000.00, so a test can tell which of the two was used.
 */
export const savings: BankAccount = {
  accountNumber: '404118265',
  accountName: 'MARLON BENNETT',
  accountType: 'SAVINGS',
  specificAccountType: 'REGSA - REGULAR SAVINGS',
  currency: homeCurrency,
  accountBalance: '74000',
  availableBalance: '74000',
};

/**
 * Held in USD, unlike `savings`, so using the two together involves two currencies.
 */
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

/** Each has 1,000.00 available. */
export const account = (accountNumber: string, currency = 'JMD'): BankAccount => ({
  ...savings,
  accountNumber,
  currency,
  accountBalance: '9000.00',
  availableBalance: '1000.00',
});

/**
 * Keeps the serial number of `card`. In one list the two would share that number, so code that
 * looks cards up by it could not tell them apart.
 */
export const visa: CreditCardAccount = {
  ...card,
  productName: 'ZAV VISA GOLD',
  availableBalance: 1000,
  currency: 'JMD',
};

/**
 * Has no merchant fields. `recipient` starts from this and replaces `bnfId` and the mappings with
 * those of a phone.
 */
export const payee = (payeeId: number, payeeNickname: string): BillPayee => ({
  payeeId,
  payeeNickname,
  bnfId: 'JPSC',
  merchantFieldMappings: [],
  card: true,
});

/** The bank's word that these features are on, and no others. */
export const featuresOn = (...features: readonly string[]) => ({
  type: actionTypes.GET_TOGGLED_FEATURES_SUCCESS,
  payload: features.map(featureName => ({ featureName, android: true, ios: true })),
});

/** A phone at Flow that is topped up. */
export const recipient = (payeeId: number, payeeNickname: string): BillPayee => ({
  ...payee(payeeId, payeeNickname),
  bnfId: 'FTOP',
  merchantFieldMappings: [
    {
      cmfId: 1,
      merchantFieldId: 'FTOP_PHONE_NO_MFM',
      merchantFieldValue: '8765550101',
      mandatory: 'Y',
      mask: 'N',
    },
  ],
});

/** Jamaican dollars for one unit of a currency. */
export const rate = (baseCurrency: string, rateCode: string, units: number): FxRate => ({
  baseCurrency,
  counterCurrency: 'JMD',
  date: '2024-03-05',
  rateCode,
  units,
});

/** Another customer of the bank. */
export const beneficiary = (id: BeneficiaryId, beneficiaryNickname: string): Beneficiary => ({
  id,
  beneficiaryType: 'retail',
  beneficiaryAccount: `100${id}`,
  beneficiaryName: '',
  beneficiaryNickname,
  beneficiaryCurrency: 'JMD',
});

/** Somebody at another bank. */
export const landlord: OtherBeneficiary = {
  beneficiaryId: 8,
  bankId: '1',
  branchId: '2',
  accountNumber: '900333444',
  accountType: 'saving',
  beneficiaryName: 'JOHN DOE',
  beneficiaryNickname: 'Landlord',
  isACH: true,
};

/**
 * Limited by a count of 3 and not by a date, hence the null `endDate`. It draws on `savings`, and
 * its `payeeId` must be matched by a payee made with 3.
 */
export const weeklyOrder: RecurringPaymentOrder = {
  accountNumber: savings.accountNumber,
  amount: 5,
  endDate: null,
  frequency: 'weekly',
  noOfInstances: 3,
  payeeId: 3,
  serno: null,
  startDate: '2024-03-05',
  txnCurrency: 'JMD',
};
