/*
 * Stands between a tap on RTGS or ACH and the method being written to the draft. The feature must
 * be on, the destination must take ACH if that is asked for, and the dialog for the present hour
 * must allow the choice. The first check that fails ends it, and the draft stays as it was.
 */
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { PopupModal } from '@/shared/overlays';
import { isAtOtherBank } from '@/shared/products/transfers';
import type { OtherBankMethod } from '@/shared/types/transfers';
import { requireFeature } from '@/state/actions/configuration/features';
import { selectDestinationType } from '@/state/actions/transfers/transfer';
import { selectTransferTerms } from '@/state/selectors/features';
import { selectBusinessDays, selectTransferDestination } from '@/state/selectors/transfer';
import type { Thunk } from '@/state/thunk';
import { methodDialog } from './methodDialog';

/** Chooses the way to another bank, once the customer has heard when the money will go. */
export const chooseMethod =
  (method: OtherBankMethod): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    logEvent(`PRESSED_${method}_BUTTON`);
    const isOn = requireFeature(`otherBankTransfer${method}`, `${method}Unavailable`);
    if (!(await dispatch(isOn))) return;

    // Read after the wait above, so that the destination and the business days are the current
    // ones.
    const state = getState();
    const destination = selectTransferDestination(state);
    const takesAch = destination && isAtOtherBank(destination) && destination.isACH;
    if (method === 'ACH' && !takesAch) return PopupModal.show('ACHNotAllowedModal');

    const { isChosen, dialog } = methodDialog(method, {
      ...selectBusinessDays(state),
      now: bankNow(),
      terms: selectTransferTerms(state),
    });
    // The dialog opens in every case, but only 'ifAgreed' waits for the answer. With 'atOnce' the
    // method is set while the dialog is still open, and with 'never' it is only shown.
    const isAgreed = PopupModal.confirm(dialog);
    if (isChosen === 'atOnce' || (isChosen === 'ifAgreed' && (await isAgreed))) {
      dispatch(selectDestinationType(method));
    }
  };
