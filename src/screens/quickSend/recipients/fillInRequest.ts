/*
 * Turns another customer's request for money into a filled-in Quick Send form. It clears the
 * current transfer, loads the stored Quick Send and looks for the requester by account number,
 * waiting for fresh beneficiaries if need be. Once found, the remark, the sum and the recipient go
 * into the state in that order. If not, the customer is told so, or offered another try where the
 * list couldn't be loaded.
 */
import { watchScene } from '@/routing/watchScene';
import { convertStringToFloat, roundToCents } from '@/shared/money/money';
import { PopupModal } from '@/shared/overlays';
import type { RequestedTransfer } from '@/shared/products/moneyRequests';
import type { Beneficiary } from '@/shared/types/transfers';
import {
  loadQuickSend,
  updateQuickSendBeneficiaries,
  waitForQuickSendBeneficiaries,
} from '@/state/actions/beneficiaries/quickSendCopy';
import { behindLoader } from '@/state/actions/global/loader';
import {
  cancelTransfer,
  selectRemarks,
  selectTransferSum,
} from '@/state/actions/transfers/transfer';
import { destinationFault } from '@/state/selectors/transferFault';
import type { Thunk } from '@/state/thunk';
import { chooseRecipient } from './chooseRecipient';
import { findBeneficiary } from './recipientLists';

const unknownRequester = {
  header: 'Add This Beneficiary',
  body: 'This account is not yet in your list of beneficiaries. \n\nPlease login and add them first so you can Quick Send them some cash.',
  yesButtonText: 'Okay',
};

const listMissing = {
  header: 'Unable To Retrieve Your Beneficiaries',
  body: 'We need them to find out who is asking for money.',
  yesButtonText: 'Try Again',
  noButtonText: 'Cancel',
};

/** Fills the form with what another customer asks for, if they are among the beneficiaries. */
export const fillInRequest =
  (request: RequestedTransfer): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Started before the first wait, so that leaving the scene during any of the loads is noticed.
    const hasLeft = watchScene();
    // A function and not a value, because the beneficiaries in the state may change with each
    // load.
    const findRequester = () =>
      findBeneficiary(getState().quickSend.zavBeneficiaries, request.accountNumber);
    // Has to precede the waits: a destination found after them was then chosen by the customer in
    // the meantime, and the request must not overwrite it.
    dispatch(cancelTransfer());
    await dispatch(loadQuickSend());
    if (!findRequester()) await waitForQuickSendBeneficiaries();

    const { destinationAccount, remarks } = getState().transfer;
    if (hasLeft() || destinationAccount) return;
    const requester = findRequester();
    if (!requester) {
      // Without an error the list can be believed, and the requester really isn't in it. With one
      // they may merely be missing from an old copy.
      const isListKnown = getState().ownBankBeneficiaries.error === null;
      if (isListKnown) return PopupModal.show(unknownRequester);
      if (!(await PopupModal.confirm(listMissing))) return;
      await dispatch(behindLoader(() => dispatch(updateQuickSendBeneficiaries())));
      // Starts over from the top, so another failed load asks again. It ends once the requester is
      // found or known to be missing, or the customer declines or leaves.
      return hasLeft() ? undefined : dispatch(fillInRequest(request));
    }

    // A remark entered during the waits is kept; the requester's note only fills an empty one.
    dispatch(selectRemarks(remarks || request.transferNote));
    dispatch(fillInSum(request, requester));
    dispatch(chooseRecipient(requester));
  };

/** The money is asked into the requester's account, and so in its currency. */
const fillInSum =
  ({ transferAmount }: RequestedTransfer, requester: Beneficiary): Thunk =>
  (dispatch, getState) => {
    // "1,500.50" becomes 1500.5 and "0.004" becomes 0. Text without a readable number counts as 0
    // too.
    const amount = roundToCents(convertStringToFloat(transferAmount) ?? 0);
    // With a fault between the accounts, such as currencies that don't match, the sum is left out
    // while the requester is still chosen, so that the form can say why.
    const fault = destinationFault(getState().quickSend.quickSendAccount, requester);
    if (!Number.isFinite(amount) || fault) return;
    dispatch(selectTransferSum(amount, requester.beneficiaryCurrency));
  };
