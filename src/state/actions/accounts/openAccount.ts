import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { PopupModal } from '@/shared/overlays';
import { isCard, keyOf } from '@/shared/products/accounts';
import { checkBalanceAdvice } from '@/shared/texts/texts';
import type { Account, BankAccount } from '@/shared/types/accounts';
import type { Action } from '../../action';
import type { AppState } from '../../rootReducer';
import { selectBankHoldings } from '../../selectors/accounts';
import type { Thunk } from '../../thunk';
import { isFetching, serverError } from '../global/global';
import type { Outcome } from '../request';
import {
  getAccountDetails,
  getCreditCardDetails,
  getDepositAccount,
  getLoanAccount,
} from './accountDetails';
import { getFinacleAccounts } from './getAccounts';

type LoadDetails = (accountNumber: string) => Thunk<Promise<Outcome<unknown>>>;

const loaders: Readonly<Partial<Record<BankAccount['accountType'], LoadDetails>>> = {
  SAVINGS: getAccountDetails,
  CHEQUING: getAccountDetails,
  'TERM DEPOSITS': getDepositAccount,
  LOANS: getLoanAccount,
};

/** Loads what the details screen shows of an account or card. */
export const loadDetails =
  (account: Account): Thunk<Promise<Outcome<unknown> | undefined>> =>
  async dispatch => {
    if (isCard(account)) return dispatch(getCreditCardDetails(account.serialNumber));
    const load = loaders[account.accountType];
    return load && dispatch(load(account.accountNumber));
  };

/** Shows the details of an account or card, and loads them. */
export const openAccount =
  (account: Account): Thunk =>
  dispatch => {
    void dispatch(loadDetails(account));
    router.push(sceneNames.ACCOUNT_DETAILS, { account });
  };

const findAccount = (state: AppState, accountKey: string) =>
  [...selectBankHoldings(state), ...state.primeAccounts.creditCards].find(
    held => keyOf(held) === accountKey,
  );

/** After a payment of unknown outcome: opens its account or card, where the customer sees whether it was made. */
export const checkAccount =
  (accountKey: string, afterAction: () => Action): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!findAccount(getState(), accountKey)) await dispatch(loadAccountsAgain());
    const account = findAccount(getState(), accountKey);
    if (!account) return;
    dispatch(openAccount(account));
    dispatch(afterAction());
  };

/** Tells that a payment may or may not have been made, and offers the account to see which. */
export const askToCheckAccount =
  (accountKey: string, afterAction: () => Action, noButtonText?: string): Thunk<Promise<void>> =>
  async dispatch => {
    const wantsToCheck = await PopupModal.confirm({
      header: 'Sorry, An Error Has Occured',
      body: checkBalanceAdvice,
      yesButtonText: 'Check Account',
      noButtonText,
    });
    if (wantsToCheck) await dispatch(checkAccount(accountKey, afterAction));
  };

/** Quick Send loads the accounts beside its transfer, so they may be late, or lost on the same bad line. */
const loadAccountsAgain = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(isFetching(true));
  const outcome = await dispatch(getFinacleAccounts());
  dispatch(isFetching(false));
  if (!outcome.ok && outcome.reason === 'failed') dispatch(serverError());
};
