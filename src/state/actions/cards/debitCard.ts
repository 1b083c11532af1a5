import { DebitCardState } from '@/shared/constants';
import { isEmptyError } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import type { BlockAction } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { serverError } from '../global/global';
import { load } from '../load';
import { askBank, type Outcome } from '../request';

const types = actionTypes.ManageDebitCard;

export const getDebitCardStatus = load(
  {
    REQUEST: types.GET_STATUS_REQUEST,
    SUCCESS: types.GET_STATUS_SUCCESS,
    FAILURE: types.GET_STATUS_FAILURE,
  },
  api => api.getDebitCardStatus(),
);

/** So many failures in a row, and the customer is sent to customer care. */
export const failuresBeforeCare = 2;

const statusAfter = { block: DebitCardState.Blocked, unblock: DebitCardState.Active };

/**
 * Blocks the debit card or lifts its block. The state counts what failed since a change last worked;
 * a token code that was wrong or never given is no failure.
 */
export const changeDebitCardStatus =
  (action: BlockAction): Thunk<Promise<Outcome<void>>> =>
  async dispatch => {
    dispatch({ type: types.CHANGE_DEBIT_CARD_STATUS_REQUEST });
    const outcome = await dispatch(
      askBank(api => api.changeDebitCardStatus(action), { loader: true, sensitive: true }),
    );
    if (outcome.ok) {
      dispatch({ type: types.CHANGE_DEBIT_CARD_STATUS_SUCCESS, payload: statusAfter[action] });
    } else if (outcome.reason === 'failed') {
      dispatch(countFailure(outcome.error));
    }
    return outcome;
  };

const countFailure =
  (error: unknown): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: types.CHANGE_DEBIT_CARD_STATUS_FAILURE, payload: error });
    if (isEmptyError(error)) {
      dispatch(serverError());
    } else if (getState().manageDebitCard.updateStatusRetryCount < failuresBeforeCare) {
      PopupSnackbar.show('We have encountered an error. Please try again.');
    }
  };
