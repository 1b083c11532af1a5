import { logEvent } from '@/shared/analytics/analytics';
import { CreditCardState } from '@/shared/constants';
import type { BlockAction } from '@/shared/types/cards';
import { actionTypes, requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { getCreditCardDetails } from '../accounts/accountDetails';
import { type Outcome, request } from '../request';

const changeStatus = request(
  requestTypes('TOGGLE_CREDIT_CARD_STATUS'),
  (api, serialNumber: string, action: BlockAction) =>
    api.toggleCreditCardStatus(serialNumber, action),
  { loader: true, sensitive: true, serverError: 'every' },
);

/** Blocks a credit card or lifts its block, shows it so, and reads the card again. */
export const toggleCreditCardStatus =
  (serialNumber: string, action: BlockAction): Thunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    logEvent(action === 'unblock' ? 'UNBLOCK_CREDIT_CARD' : 'BLOCK_CREDIT_CARD');
    const outcome = await dispatch(changeStatus(serialNumber, action));
    const { accountKey, creditCardBalances } = getState().accountTransactions;
    if (outcome.ok && accountKey === serialNumber) {
      const status = action === 'block' ? CreditCardState.Blocked : CreditCardState.Active;
      dispatch({
        type: actionTypes.GET_CREDIT_CARD_DETAILS_SUCCESS,
        payload: creditCardBalances && { ...creditCardBalances, status },
      });
      void dispatch(getCreditCardDetails(serialNumber));
    }
    return outcome;
  };
