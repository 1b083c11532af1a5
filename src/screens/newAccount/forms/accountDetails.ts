/*
 * Checks the monthly deposit and writes the form's account details into the application in the
 * store. The chosen product's code settles whether the currency comes from the form and whether a
 * debit card can be offered, so the product must be in the store before `keepAccountDetails` runs.
 */
import type { FormErrors } from '@/components/forms/messages';
import { homeCurrency } from '@/shared/money/currencies';
import { convertStringToFloat } from '@/shared/money/money';
import {
  setNewBankAccountAddAccountToDebitCard,
  setNewBankAccountBranch,
  setNewBankAccountCurrency,
  setNewBankAccountMonthyDeposit,
  setNewBankAccountPurpose,
  setNewBankAccountSourceOfFunds,
  setNewBankAccountSourceOfIncome,
} from '@/state/actions/newAccount/newAccount';
import type { AppState } from '@/state/rootReducer';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import type { Thunk } from '@/state/thunk';
import type { FormValues } from './productFields';

const dictionary = {
  requiredError: 'Estimated monthly deposit is required',
  minimumValueError: 'Estimated monthly deposit must be greater than or equal to 1',
};

export function validate(values: FormValues): FormErrors {
  const deposit = convertStringToFloat(values.estimatedMonthlyDeposit);
  if (deposit === null) return { estimatedMonthlyDeposit: dictionary.requiredError };
  // An empty object means no errors: '1.00' passes, while '0.99' gets the minimum message.
  return deposit >= 1 ? {} : { estimatedMonthlyDeposit: dictionary.minimumValueError };
}

/**
 * False while no product is chosen, so the home currency applies then.
 */
const selectIsForeignCurrency = (state: AppState) =>
  selectChosenProduct(state)?.code === 'harbor-deposit';

/** Debit cards draw on Jamaican dollars only. */
export const selectOffersDebitCard = (state: AppState) =>
  !selectIsForeignCurrency(state) && selectIsFeatureAvailable(state, 'addAccountToDebitCard');

/** Keeps what an application has a place for; the bank's other fields go nowhere. */
export const keepAccountDetails =
  (values: FormValues, addAccountToCard: boolean | undefined): Thunk =>
  (dispatch, getState) => {
    // Read once, ahead of the dispatches, so that the card and the currency are settled from the
    // same state.
    const state = getState();
    // The offer is checked again here: a yes to the card is dropped for harbor-deposit, or while
    // the feature is off.
    const joinsCard = selectOffersDebitCard(state) && addAccountToCard === true;
    const currency = selectIsForeignCurrency(state) ? (values.currency ?? '') : homeCurrency;
    // '12,345.67' becomes 12345.67. A missing deposit is kept as 0, which `validate` would refuse.
    const deposit = convertStringToFloat(values.estimatedMonthlyDeposit) ?? 0;

    dispatch(setNewBankAccountAddAccountToDebitCard(joinsCard));
    dispatch(setNewBankAccountBranch(values.preferredZavBranch ?? ''));
    dispatch(setNewBankAccountCurrency(currency));
    dispatch(setNewBankAccountMonthyDeposit(deposit));
    dispatch(setNewBankAccountPurpose(values.purposeOfAccount ?? ''));
    dispatch(setNewBankAccountSourceOfFunds(values.sourceOfFunds ?? ''));
    dispatch(setNewBankAccountSourceOfIncome(values.sourceOfIncome ?? ''));
  };
