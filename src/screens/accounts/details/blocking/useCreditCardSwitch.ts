/*
 * Joins the block switch of a credit card to the request behind it: a press asks through a modal,
 * and agreeing dispatches the change. Success is told in a snackbar and logged; a request that
 * didn't succeed adds nothing here.
 */
import type { CreditCardBlockSwitchProps } from '@/components/accountCard/CreditCardBlockSwitch';
import { logEvent } from '@/shared/analytics/analytics';
import { CreditCardState } from '@/shared/constants';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import type { BlockAction } from '@/shared/types/cards';
import { toggleCreditCardStatus } from '@/state/actions/cards/toggleCreditCardStatus';
import { actionTypes } from '@/state/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';

/** The switch that blocks a credit card, once the bank has told the card's status. */
export function useCreditCardSwitch(
  account: Account,
  status: string | undefined,
): CreditCardBlockSwitchProps | undefined {
  // Stands above the early return because hooks must run in the same order on each render.
  const dispatch = useAppDispatch();
  if (!status || !isCard(account)) return undefined;

  const isBlocked = status === CreditCardState.Blocked;
  return {
    isBlocked,
    onPress() {
      // The direction is settled at the press. The request and the choice of modal follow from the
      // same isBlocked, so the customer agrees to what is then sent.
      const change = changeStatus(account.serialNumber, isBlocked ? 'unblock' : 'block');
      PopupModal.show(isBlocked ? 'UnblockCreditCard' : 'BlockCreditCard', {
        yesButtonAction: () => void dispatch(change),
      });
    },
  };
}

const changeStatus =
  (serialNumber: string, action: BlockAction): Thunk<Promise<void>> =>
  async dispatch => {
    const { ok } = await dispatch(toggleCreditCardStatus(serialNumber, action));
    if (!ok) return;
    // The same ending serves both actions: "blocked" and "unblocked".
    PopupSnackbar.show(`Your credit card has been successfully ${action}ed!`);
    // Else the same news follows in other words.
    dispatch({ type: actionTypes.CLEAR_TOGGLE_CREDIT_CARD_STATUS });
    logEvent(action === 'block' ? 'Credit_Card_Blocked' : 'Credit_Card_Unblocked');
  };
