import type { AnswerOf } from '@/networkRequests/BankApi';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { GetLiveChatContext } = actionTypes;

const noContext = { contextId: null as string | null };

/** Tells the agent who is chatting. A chat can do without it, but not with an earlier chat's. */
export const liveChatContext = slice(noContext, {
  [GetLiveChatContext.SUCCESS]: (answer: AnswerOf<'getLiveChatContext'>) => ({
    contextId: answer?.contextId ?? null,
  }),
  [GetLiveChatContext.FAILURE]: () => noContext,
  [GetLiveChatContext.CLEAR]: () => noContext,
});
