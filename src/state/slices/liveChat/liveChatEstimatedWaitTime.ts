import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { LiveChatEstimatedWaitTime } = actionTypes;

const noEstimate = { estimatedWaitTime: 0 };

/** How many seconds it takes until an agent answers, as the bank last told it. */
export const liveChatEstimatedWaitTime = slice(noEstimate, {
  [LiveChatEstimatedWaitTime.SUCCESS]: (estimatedWaitTime: number) => ({ estimatedWaitTime }),
  [LiveChatEstimatedWaitTime.CLEAR]: () => noEstimate,
});
