import { creator } from '../../action';
import { actionTypes, requestTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import { request } from '../request';

/** The account that is open, by its number, or the card by its serial number. */
const place = (state: AppState) => state.accountTransactions.accountKey;

/** The balances and latest transactions of a savings or chequing account. */
export const getAccountDetails = request(
  requestTypes('GET_ACCOUNT_DETAILS'),
  (api, accountNumber: string) => api.getAccountDetails(accountNumber),
  { place },
);

export const getCreditCardDetails = request(
  requestTypes('GET_CREDIT_CARD_DETAILS'),
  (api, serialNumber: string) => api.getCreditCardDetails(serialNumber),
  { place },
);

export const getLoanAccount = request(
  requestTypes('GET_LOAN_ACCOUNT'),
  (api, accountNumber: string) => api.getLoanAccount(accountNumber),
  { place, serverError: 'every' },
);

export const getDepositAccount = request(
  requestTypes('GET_DEPOSIT_ACCOUNT'),
  (api, accountNumber: string) => api.getDepositAccount(accountNumber),
  { place, serverError: 'every' },
);

export const clearAccountDetails = creator(actionTypes.CLEAR_ACCOUNT_DETAILS);
