import type { LiveChatContext } from '@/shared/types/liveChat';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const { GetLiveChatContext } = actionTypes;

const noContext = {
  isFetching: false,
  error: null as unknown,
  contextId: null as string | null,
};

/** Tells the agent who is chatting. A chat can do without it, but not with an earlier chat's. */
export const liveChatContext = slice(noContext, {
  ...requestCases(GetLiveChatContext, (answer: LiveChatContext | null) => ({
    contextId: answer?.contextId ?? null,
  })),
  [GetLiveChatContext.FAILURE]: (error: unknown) => ({ ...noContext, error }),
  [GetLiveChatContext.CLEAR]: () => noContext,
});
