import { DebitCardState } from '@/shared/constants';
import { isEmptyError } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { BlockAction } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import { serverError } from '../global/global';
import { load } from '../load';
import type { Outcome } from '../request';
import { watchPlace } from '../watchPlace';

const types = actionTypes.ManageDebitCard;

/** Where the card's status is kept. */
const place = () => null;

export const getDebitCardStatus = load(
  {
    REQUEST: types.GET_STATUS_REQUEST,
    SUCCESS: types.GET_STATUS_SUCCESS,
    FAILURE: types.GET_STATUS_FAILURE,
  },
  api => api.getDebitCardStatus(),
  { place },
);

/** So many failures in a row, and the customer is sent to customer care. */
export const failuresBeforeCare = 2;

const changeStatus = changeAtBank(
  {
    REQUEST: types.CHANGE_DEBIT_CARD_STATUS_REQUEST,
    SUCCESS: types.CHANGE_DEBIT_CARD_STATUS_SUCCESS,
    FAILURE: types.CHANGE_DEBIT_CARD_STATUS_FAILURE,
  },
  (api, status: DebitCardState) =>
    api.changeDebitCardStatus(status === DebitCardState.Blocked ? 'block' : 'unblock'),
  {
    reload: getDebitCardStatus,
    isAnswerEnough: true,
    isMade: ({ manageDebitCard }, status) => manageDebitCard.debitCardStatus?.cardStatus === status,
    serverError: false,
  },
);

/** Blocks the debit card or lifts its block. The state counts what failed since a change last worked. */
export const changeDebitCardStatus =
  (action: BlockAction): Thunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const status = action === 'block' ? DebitCardState.Blocked : DebitCardState.Active;
    const outcome = await dispatch(changeStatus(status));
    // What was asked before may be answered only now, and would show a blocked card as active again.
    if (outcome.ok) watchPlace(place, getState);
    if (outcome.ok || outcome.reason !== 'failed') return outcome;

    if (isEmptyError(outcome.error)) {
      dispatch(serverError());
    } else if (getState().manageDebitCard.updateStatusRetryCount < failuresBeforeCare) {
      PopupSnackbar.show('We have encountered an error. Please try again.');
    }
    return outcome;
  };
