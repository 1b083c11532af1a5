import type { NewAccountApplication } from '@/shared/types/newAccount';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** The agreements are given on the last page, which sends them itself. */
type Answers = Omit<
  NewAccountApplication,
  'agreedToTermsAndConditions' | 'acceptedCreditBureauConsent'
>;

const noAnswers: Answers = {
  accountType: null,
  branch: null,
  purposeOfAccount: null,
  sourceOfFunds: null,
  sourceOfIncome: null,
  countryOfBirth: null,
  estimatedMonthlyDeposit: null,
  addAccountToDebitCard: null,
  currency: null,
  taxResidentOfJamaica: null,
  taxResidentOfForeignCountry: null,
  specifiedUSPerson: null,
};

/** Each answer has an action of its own. */
const answer =
  <Name extends keyof Answers>(name: Name) =>
  (value: Answers[Name]): Partial<Answers> => ({ [name]: value });

/** What the customer answered so far to open an account. It is sent as it stands. */
export const openNewBankAccount = slice(noAnswers, {
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_PRODUCT_CODE]: answer('accountType'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_BRANCH]: answer('branch'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_CURRENCY]: answer('currency'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_ACCOUNT_PURPOSE]: answer('purposeOfAccount'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_MONTHLY_DEPOSIT]: answer('estimatedMonthlyDeposit'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_FUNDS]: answer('sourceOfFunds'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_INCOME]: answer('sourceOfIncome'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_ADD_ACCOUNT_TO_CARD]: answer('addAccountToDebitCard'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_COUNTRY_OF_BIRTH]: answer('countryOfBirth'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_JAMAICA_TAX_RESIDENT]: answer('taxResidentOfJamaica'),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_FOREIGN_COUNTRY_TAX_RESIDENT]: answer(
    'taxResidentOfForeignCountry',
  ),
  [actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SPECIFIED_US_PERSON]: answer('specifiedUSPerson'),
  [actionTypes.CLEAR_OPEN_NEW_ACCOUNT_STATE]: () => noAnswers,
});
