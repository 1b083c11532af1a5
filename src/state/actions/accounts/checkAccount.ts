import { PopupModal, type PopupModalData } from '@/shared/overlays';
import { isCard, keyOf } from '@/shared/products/accounts';
import { checkBalanceAdvice } from '@/shared/texts/texts';
import type { Account } from '@/shared/types/accounts';
import type { Action } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import { selectBankHoldings } from '../../selectors/accounts';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { known } from '../load';
import { getAccounts, getFinacleAccounts } from './getAccounts';
import { openAccount } from './openAccount';

const findAccount = (state: AppState, accountKey: string) =>
  [...selectBankHoldings(state), ...state.primeAccounts.creditCards].find(
    held => keyOf(held) === accountKey,
  );

/** Opens the account or card that was to pay. Quick Send may not have loaded it yet. */
export const checkAccount =
  (accountKey: string, afterAction: () => Action): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!findAccount(getState(), accountKey)) {
      const { ok } = await dispatch(known(getFinacleAccounts, { loader: true }));
      if (!ok) return;
    }
    const account = findAccount(getState(), accountKey);
    if (!account) return void dispatch(serverError());
    dispatch(openAccount(account));
    dispatch(afterAction());
  };

/** Tells that a payment may or may not have been made, and offers the account to see which. */
export const askToCheckAccount =
  (accountKey: string, afterAction: () => Action, changes?: PopupModalData): Thunk<Promise<void>> =>
  async dispatch => {
    const question = {
      header: 'Sorry, An Error Has Occured',
      body: checkBalanceAdvice,
      yesButtonText: 'Check Account',
      mustBeRead: true,
      ...changes,
    };
    const wantsToCheck = await dispatch(askToLook([accountKey], question));
    if (wantsToCheck) await dispatch(checkAccount(accountKey, afterAction));
  };

/**
 * Asks whether the customer wants to see what became of an order. What the accounts that were to pay hold
 * is asked for after that: until then a slow bank may still be at work on the order.
 */
export const askToLook =
  (accountKeys: readonly string[], question: PopupModalData): Thunk<Promise<boolean>> =>
  dispatch =>
    PopupModal.confirm({
      ...question,
      onDismiss() {
        dispatch(forgetBalances(accountKeys));
        void dispatch(getAccounts());
      },
    });

/** An old balance would say that nothing was sent, and have the customer pay twice. */
const forgetBalances =
  (accountKeys: readonly string[]): Thunk =>
  (dispatch, getState) => {
    const forget = (account: Account) => {
      if (!accountKeys.includes(keyOf(account))) return account;
      const { availableBalance: _, ...rest } = account;
      return isCard(account) ? rest : { ...rest, accountBalance: undefined };
    };
    const { finacleAccounts, primeAccounts } = getState();
    const { FinacleAccounts, PrimeAccounts } = actionTypes;
    dispatch({ type: FinacleAccounts.SUCCESS, payload: finacleAccounts.allAccounts.map(forget) });
    dispatch({ type: PrimeAccounts.SUCCESS, payload: primeAccounts.creditCards.map(forget) });
  };
