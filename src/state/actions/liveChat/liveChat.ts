import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

/** Forgets a finished chat. */
export const clearLiveChatStates = (): Thunk => dispatch => {
  dispatch({ type: actionTypes.GetLiveChatContext.CLEAR });
  dispatch({ type: actionTypes.LiveChatEstimatedWaitTime.CLEAR });
  dispatch({ type: actionTypes.LiveChat.CLEAR_LIVE_CHAT });
};
