import { logEvent } from '@/shared/analytics/analytics';
import { PopupSnackbar } from '@/shared/overlays';
import type { Transfer, TransferAnswer } from '@/shared/types/transfers';
import type { Thunk } from '../../thunk';
import { askToCheckAccount, checkAccount } from '../accounts/checkAccount';
import { updateQuickSendBeneficiaries } from '../beneficiaries/quickSendCopy';
import { serverError } from '../global/global';
import { type MoneyOutcome, type Refusal, reasonOf, sendOrder } from '../MoneyOutcome';
import { watchSession } from '../watchSession';
import { cancelTransfer } from './transfer';

type TransferOutcome = MoneyOutcome<Pick<TransferAnswer, 'transactionId'>>;

/** After any other 403 the transfer may have been made. */
const limits = ['403 118', '403 121', '403 122', '403 123'];

/** Sends a transfer once, and tells the customer of every outcome but success. Quick Send shows its own progress. */
export const initiateTransfer =
  (transfer: Transfer, { isQuickSend = false } = {}): Thunk<Promise<TransferOutcome>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const reply = await dispatch(
      sendOrder(api => api.initiateTransfer(transfer), {
        loader: !isQuickSend,
        sensitive: true,
        explained: limits,
      }),
    );
    // What a logout has overtaken is no failure: it may have been paid.
    if (isQuickSend && reply.status !== 'answered' && !isLoggedOut()) {
      logEvent('Quick_Send_Transfer_Failure');
    }
    if (reply.status === 'stopped') return { status: 'stopped' };
    if (reply.status === 'refused') return dispatch(tellRefusal(reply.refusal));
    if (reply.status === 'uncertain') return dispatch(tellUncertainty(transfer));

    const { transferStatus, transactionId } = reply.data;
    if (transferStatus === 'SUCCESS' || transferStatus === 'ok') {
      if (isQuickSend) {
        logEvent('Quick_Send_Transfer_Success');
        void dispatch(updateQuickSendBeneficiaries());
      }
      return { status: 'done', transactionId };
    }
    if (transferStatus !== 'FAILURE') return dispatch(tellUncertainty(transfer));
    await dispatch(checkAccount(transfer.fromAccountNumber, cancelTransfer));
    return dispatch(tellRefusal(reply.data));
  };

const tellRefusal =
  (refusal: Refusal): Thunk<TransferOutcome> =>
  dispatch => {
    const reason = reasonOf(refusal);
    if (reason) PopupSnackbar.refuse(reason);
    else dispatch(serverError());
    return { status: 'refused' };
  };

const tellUncertainty =
  ({ fromAccountNumber }: Transfer): Thunk<TransferOutcome> =>
  dispatch => {
    void dispatch(askToCheckAccount(fromAccountNumber, cancelTransfer));
    return { status: 'uncertain' };
  };
