/*
 * Action creators through which the account opening screens record the customer's choices, one
 * answer per action, until the application is sent. They hold no logic: each ties an action type
 * to the type of its payload, so a wrong kind of value fails to compile.
 */
import type { NewAccountProduct } from '@/shared/types/newAccount';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const clearOpenNewAccountState = creator(actionTypes.CLEAR_OPEN_NEW_ACCOUNT_STATE);

/**
 * Carries the whole product, whose name is later used in the message to an agent.
 */
export const setSelectedNewAccountProduct = creator<NewAccountProduct>(
  actionTypes.SET_SELECTED_NEW_ACCOUNT_PRODUCT,
);
/**
 * Carries a plain string, as its action type says a product code, and not the product object that
 * the creator above takes.
 */
export const setNewBankAccountType = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_PRODUCT_CODE,
);

export const setNewBankAccountBranch = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_BRANCH,
);
export const setNewBankAccountCurrency = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_CURRENCY,
);
export const setNewBankAccountPurpose = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_ACCOUNT_PURPOSE,
);
/**
 * The payload is a number, so text from an input has to be parsed before it gets here.
 */
export const setNewBankAccountMonthyDeposit = creator<number>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_MONTHLY_DEPOSIT,
);
export const setNewBankAccountSourceOfFunds = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_FUNDS,
);
export const setNewBankAccountSourceOfIncome = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SOURCE_OF_INCOME,
);
export const setNewBankAccountAddAccountToDebitCard = creator<boolean>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_ADD_ACCOUNT_TO_CARD,
);

export const setNewBankAccountCountryOfBirth = creator<string>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_COUNTRY_OF_BIRTH,
);
/**
 * This and the foreign tax residence are separate answers, since a customer can be resident in
 * both places.
 */
export const setNewBankAccountTaxResidentOfJamaica = creator<boolean>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_JAMAICA_TAX_RESIDENT,
);
export const setNewBankAccountForeignCountryTaxResident = creator<boolean>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_FOREIGN_COUNTRY_TAX_RESIDENT,
);
export const setNewBankAccountSpecifiedUsPerson = creator<boolean>(
  actionTypes.SET_OPEN_NEW_ACCOUNT_SELECTED_SPECIFIED_US_PERSON,
);
