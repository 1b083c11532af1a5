import { openApi } from '../../../networkRequests/openApi';
import { DebitCardState } from '../../../shared/constants';
import { isEmptyError } from '../../../shared/errors';
import { PopupSnackbar } from '../../../shared/overlays';
import type { BlockAction } from '../../../shared/types/cards';
import { actionTypes } from '../../actionTypes';
import type { StoreTools, Thunk } from '../../thunk';
import { handleRsaExceptions } from '../auth/challenge';
import { isFetching, serverError } from '../global/global';
import { answeringChallenges, type Outcome, readFailure, request, watchSession } from '../request';

const types = actionTypes.ManageDebitCard;

export const getDebitCardStatus = request(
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
  async (dispatch, getState) => {
    const isOver = watchSession(getState);
    const showLoader = (isShown: boolean) => {
      if (!isOver()) dispatch(isFetching(isShown));
    };
    const send = async (tools: StoreTools) => {
      showLoader(true);
      try {
        const api = await openApi(tools, { withSession: true });
        await api.changeDebitCardStatus(action);
      } finally {
        showLoader(false);
      }
    };

    dispatch({ type: types.CHANGE_DEBIT_CARD_STATUS_REQUEST });
    try {
      await answeringChallenges(send, { dispatch, getState });
      if (isOver()) return { ok: false, reason: 'cancelled', error: undefined };
      dispatch({ type: types.CHANGE_DEBIT_CARD_STATUS_SUCCESS, payload: statusAfter[action] });
      return { ok: true, data: undefined };
    } catch (thrown) {
      if (isOver()) return { ok: false, reason: 'cancelled', error: thrown };
      const failure = readFailure(thrown);
      if (failure.reason === 'denied') dispatch(handleRsaExceptions(failure.error));
      if (failure.reason === 'failed') dispatch(countFailure(failure.error));
      return failure;
    }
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
