import { logEvent } from '@/shared/analytics/analytics';
import { isEmptyError, statusOf } from '@/shared/errors';
import { isRecord } from '@/shared/isRecord';
import { PopupSnackbar } from '@/shared/overlays';
import type { Transfer, TransferAnswer } from '@/shared/types/transfers';
import type { Thunk } from '../../thunk';
import { askToCheckAccount, checkAccount } from '../accounts/openAccount';
import { updateQuickSendBeneficiaries } from '../beneficiaries/quickSendCopy';
import { serverError } from '../global/global';
import type { MoneyOutcome } from '../MoneyOutcome';
import { askBank, cancelled } from '../request';
import { cancelTransfer } from './transfer';

type TransferOutcome = MoneyOutcome<Pick<TransferAnswer, 'transactionId'>>;

/** Sends a transfer once, and tells the customer of every outcome but success. Quick Send shows its own progress. */
export const initiateTransfer =
  (transfer: Transfer, { isQuickSend = false } = {}): Thunk<Promise<TransferOutcome>> =>
  async dispatch => {
    const outcome = await dispatch(
      askBank(api => api.initiateTransfer(transfer), { loader: !isQuickSend, sensitive: true }),
    );
    // What a logout has overtaken is no failure: it may have been paid.
    if (outcome === cancelled) return { status: 'stopped' };
    if (isQuickSend && !outcome.ok) logEvent('Quick_Send_Transfer_Failure');
    if (!outcome.ok && outcome.reason !== 'failed') return { status: 'stopped' };
    if (!outcome.ok) return dispatch(handleTransferErrors(outcome.error, transfer));

    const { transferStatus, transactionId } = outcome.data;
    if (transferStatus === 'SUCCESS' || transferStatus === 'ok') {
      if (isQuickSend) {
        logEvent('Quick_Send_Transfer_Success');
        void dispatch(updateQuickSendBeneficiaries());
      }
      return { status: 'done', transactionId };
    }
    if (transferStatus !== 'FAILURE') return dispatch(tellUncertainty(transfer));
    await dispatch(checkAccount(transfer.fromAccountNumber, cancelTransfer));
    return dispatch(tellRefusal(outcome.data));
  };

/** The codes of the bank's limits, which it refuses with 403. */
const limitCodes: readonly string[] = ['118', '121', '122', '123'];

/** Only a refusal that the bank explains is certain: after anything else the money may have gone. */
function handleTransferErrors(error: unknown, transfer: Transfer): Thunk<TransferOutcome> {
  if (!isRecord(error) || isEmptyError(error)) return tellUncertainty(transfer);
  const status = statusOf({ status: error.status || error.transferStatusCode });
  const isRefusal =
    status === '400' || (status === '403' && limitCodes.includes(String(error.txnCode)));
  return isRefusal ? tellRefusal(error) : tellUncertainty(transfer);
}

const tellRefusal =
  ({ details, detail, message }: Readonly<Record<string, unknown>>): Thunk<TransferOutcome> =>
  dispatch => {
    const reason = [details, detail, message].find(text => typeof text === 'string' && text);
    if (reason) PopupSnackbar.show(String(reason), PopupSnackbar.Duration.MEDIUM);
    else dispatch(serverError());
    return { status: 'refused' };
  };

const tellUncertainty =
  ({ fromAccountNumber }: Transfer): Thunk<TransferOutcome> =>
  dispatch => {
    void dispatch(askToCheckAccount(fromAccountNumber, cancelTransfer));
    return { status: 'uncertain' };
  };
