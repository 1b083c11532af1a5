/*
 * Starts a transfer, a bill payment or a top-up with the open account as its source, or opens the
 * account's statements. One curried helper turns a flow's description into a thunk creator, so the
 * three flows differ only in type, scene, source action and event name. They share one order of
 * steps: forget, select, move, clear, set the type, log.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { type TransactionType, transactionTypes } from '@/shared/constants';
import type { Account } from '@/shared/types/accounts';
import { clearAccountDetails } from '@/state/actions/accounts/accountDetails';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { setTransactionType } from '@/state/actions/global/global';
import { actionTypes } from '@/state/actionTypes';
import type { Thunk } from '@/state/thunk';

type Flow = {
  readonly type: TransactionType;
  readonly scene:
    | typeof sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK
    | typeof sceneNames.BILL_PAYMENT_NO_BACK
    | typeof sceneNames.MOBILE_TOP_UP;
  /** The action that makes an account the flow's source. */
  readonly sourceSelected: string;
  readonly event: string;
};

/** Moves money from the open account. */
const start =
  ({ type, scene, sourceSelected, event }: Flow) =>
  (payload: Account): Thunk =>
  dispatch => {
    // Comes before the selection, so that what it forgets can't be the source chosen here.
    dispatch(forgetEarlierFlows());
    dispatch({ type: sourceSelected, payload });
    router.push(scene);
    // Follows the push, so the details stay in the store until the move to the flow's scene has
    // been asked for.
    dispatch(clearAccountDetails());
    dispatch(setTransactionType(type));
    logEvent(event);
  };

export const startTransfer = start({
  type: transactionTypes.transfer,
  scene: sceneNames.TRANSFER_ACCOUNTS_LISTING_NO_BACK,
  sourceSelected: actionTypes.SOURCE_ACCOUNT_SELECTED,
  event: 'START_TRANSFER_ACCOUNT_PAGE',
});

export const startBillPayment = start({
  type: transactionTypes.billPayment,
  scene: sceneNames.BILL_PAYMENT_NO_BACK,
  sourceSelected: actionTypes.BILL_PAYMENT_SOURCE_ACCOUNT_SELECTED,
  event: 'START_BILL_PAYMENT_ACCOUNT_PAGE',
});

export const startTopUp = start({
  type: transactionTypes.mobileTopUp,
  scene: sceneNames.MOBILE_TOP_UP,
  sourceSelected: actionTypes.SET_MOBILE_TOP_UP_SOURCE_ACCOUNT,
  event: 'START_TOP_UP_ACCOUNT_PAGE',
});

/**
 * Unlike the flows above, this leaves the store alone and hands the account to the scene as a
 * parameter.
 */
export const openStatements =
  (account: Account): Thunk =>
  () =>
    router.push(sceneNames.STATEMENT_LIST, { account });
