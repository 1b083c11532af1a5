import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { load } from '../load';
import { ownRecords } from '../session/ownRecords';

/** Savings, chequing and loan accounts, and term deposits. */
export const getFinacleAccounts = load(
  actionTypes.FinacleAccounts,
  api => api.getFinacleAccounts(),
  { check: ownRecords('/api/accounts/finacle') },
);

export const getPrimeAccounts = load(
  actionTypes.PrimeAccounts,
  api => api.getCreditCardAccounts(),
  { check: ownRecords('/api/accounts/creditCards') },
);

/** Loads bank accounts and credit cards side by side, and answers whether that went well. */
export const getAccounts = (): Thunk<Promise<boolean>> => async dispatch => {
  const outcomes = await Promise.all([
    dispatch(getFinacleAccounts()),
    dispatch(getPrimeAccounts()),
  ]);
  return outcomes.every(outcome => outcome.ok || outcome.reason !== 'failed');
};
