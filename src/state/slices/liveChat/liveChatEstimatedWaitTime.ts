import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const { LiveChatEstimatedWaitTime } = actionTypes;

/** How many seconds it takes until an agent answers; null while that isn't known. */
export const liveChatEstimatedWaitTime = slice(
  { isFetching: false, error: null as unknown, estimatedWaitTime: null as number | null },
  {
    ...requestCases(LiveChatEstimatedWaitTime, (estimatedWaitTime: number) => ({
      estimatedWaitTime,
    })),
    [LiveChatEstimatedWaitTime.CLEAR]: () => ({
      isFetching: false,
      error: null,
      estimatedWaitTime: 0,
    }),
  },
);
