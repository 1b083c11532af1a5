import { watchScene } from '@/routing/watchScene';
import { convertStringToFloat, roundToCents } from '@/shared/money/money';
import { PopupModal } from '@/shared/overlays';
import type { RequestedTransfer } from '@/shared/products/moneyRequests';
import {
  loadQuickSend,
  waitForQuickSendBeneficiaries,
} from '@/state/actions/beneficiaries/quickSendCopy';
import {
  cancelTransfer,
  selectDestinationAccount,
  selectRemarks,
  selectTransferAmount,
} from '@/state/actions/transfers/transfer';
import type { Thunk } from '@/state/thunk';
import { findBeneficiary } from './recipientLists';

const unknownRequester = {
  header: 'Add This Beneficiary',
  body: 'This account is not yet in your list of beneficiaries. \n\nPlease login and add them first so you can Quick Send them some cash.',
  yesButtonText: 'Okay',
};

/** Fills the form with what another customer asks for, if they are among the beneficiaries. */
export const fillInRequest =
  (request: RequestedTransfer): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = watchScene();
    const findRequester = () =>
      findBeneficiary(getState().quickSend.zavBeneficiaries, request.accountNumber);
    dispatch(cancelTransfer());
    await dispatch(loadQuickSend());
    if (!findRequester()) await waitForQuickSendBeneficiaries();

    const { destinationAccount, remarks } = getState().transfer;
    if (hasLeft() || destinationAccount) return;
    const requester = findRequester();
    if (!requester) return PopupModal.show(unknownRequester);

    const amount = convertStringToFloat(request.transferAmount) ?? 0;
    dispatch(selectDestinationAccount(requester));
    if (Number.isFinite(amount) && amount > 0) dispatch(selectTransferAmount(roundToCents(amount)));
    dispatch(selectRemarks(remarks || request.transferNote));
  };
