import { PopupSnackbar } from '@/shared/overlays';
import { currenciesBetween, nicknameOf } from '@/shared/products/transfers';
import type { Beneficiary } from '@/shared/types/transfers';
import { selectDestinationAccount, selectTransferSum } from '@/state/actions/transfers/transfer';
import { destinationFault } from '@/state/selectors/transferFault';
import type { Thunk } from '@/state/thunk';
import { goToKeypad } from './goToKeypad';

/** Without a sum that can go to the recipient, the keypad asks for one. */
export const chooseRecipient =
  (recipient: Beneficiary): Thunk =>
  (dispatch, getState) => {
    const { amount, transferCurrency } = getState().transfer;
    const { quickSendAccount: source } = getState().quickSend;
    dispatch(selectDestinationAccount(recipient));
    // The form says why no sum can go to them.
    if (destinationFault(source, recipient)) return;

    const isInReach = source && currenciesBetween(source, recipient).includes(transferCurrency);
    if (amount > 0 && isInReach) return;

    dispatch(selectTransferSum(0, ''));
    goToKeypad();
    PopupSnackbar.show(
      `How much would you like to send ${nicknameOf(recipient)}?`,
      PopupSnackbar.Duration.MEDIUM,
    );
  };
