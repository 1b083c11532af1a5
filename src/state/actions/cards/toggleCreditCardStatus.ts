import { logEvent } from '../../../shared/analytics';
import type { BlockAction } from '../../../shared/types/cards';
import { requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { getCreditCardDetails } from '../accounts/accountDetails';
import { type Outcome, request } from '../request';

const changeStatus = request(
  requestTypes('TOGGLE_CREDIT_CARD_STATUS'),
  (api, serialNumber: string, action: BlockAction) =>
    api.toggleCreditCardStatus(serialNumber, action),
  { loader: true, sensitive: true, serverError: 'every' },
);

/** Blocks a credit card or lifts its block, and reads the card again to show it as it now is. */
export const toggleCreditCardStatus =
  (serialNumber: string, action: BlockAction): Thunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    logEvent(action === 'unblock' ? 'UNBLOCK_CREDIT_CARD' : 'BLOCK_CREDIT_CARD');
    const outcome = await dispatch(changeStatus(serialNumber, action));
    const isOpen = getState().accountTransactions.accountKey === serialNumber;
    if (outcome.ok && isOpen) void dispatch(getCreditCardDetails(serialNumber));
    return outcome;
  };
