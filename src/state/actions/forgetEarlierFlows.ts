import type { Thunk } from '../thunk';
import { forgetMessages } from './global/forgetMessages';
import { clearOpenNewAccountState } from './newAccount/newAccount';
import { clearBillPayment } from './payments/billPayment';
import { clearMobileTopUp } from './topUp/topUp';
import { cancelTransfer } from './transfers/transfer';

/** What the customer has prepared, of whatever flow. */
export const forgetDrafts = (): Thunk => dispatch => {
  dispatch(cancelTransfer());
  dispatch(clearBillPayment());
  dispatch(clearMobileTopUp());
  dispatch(clearOpenNewAccountState());
};

/** Goes before each flow, since the last one may have been left by a way that cleared nothing. */
export const forgetEarlierFlows = (): Thunk => dispatch => {
  dispatch(forgetDrafts());
  dispatch(forgetMessages());
};
