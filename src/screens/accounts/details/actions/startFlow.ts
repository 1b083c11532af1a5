import { router } from '../../../../navigation/router';
import { sceneNames } from '../../../../navigation/sceneNames';
import { logEvent } from '../../../../shared/analytics';
import { transactionTypes } from '../../../../shared/constants';
import type { Account } from '../../../../shared/types/accounts';
import { clearAccountDetails } from '../../../../state/actions/accounts/accountDetails';
import { setTransactionType } from '../../../../state/actions/global/global';
import { actionTypes } from '../../../../state/actionTypes';
import type { Thunk } from '../../../../state/thunk';

/** Flows that begin with this account as their source. */
export const startTransfer =
  (payload: Account): Thunk =>
  dispatch => {
    dispatch({ type: actionTypes.SOURCE_ACCOUNT_SELECTED, payload });
    router.push(sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK);
    dispatch(clearAccountDetails());
    dispatch(setTransactionType(transactionTypes.transfer));
    logEvent('START_TRANSFER_ACCOUNT_PAGE');
  };

export const startBillPayment =
  (payload: Account): Thunk =>
  dispatch => {
    dispatch({ type: actionTypes.BILL_PAYMENT_SOURCE_ACCOUNT_SELECTED, payload });
    router.push(sceneNames.BILL_PAYMENT_NO_BACK);
    dispatch(clearAccountDetails());
    dispatch(setTransactionType(transactionTypes.billPayment));
    logEvent('START_BILL_PAYMENT_ACCOUNT_PAGE');
  };

export const startTopUp =
  (payload: Account): Thunk =>
  dispatch => {
    dispatch({ type: actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT, payload });
    router.push(sceneNames.MOBILE_TOP_UP);
    logEvent('START_TOP_UP_ACCOUNT_PAGE');
  };

export const openStatements =
  (account: Account): Thunk =>
  () =>
    router.push(sceneNames.STATEMENT_LIST, { account });
