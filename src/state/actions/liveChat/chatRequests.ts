import type { ChatTopic } from '@/shared/types/liveChat';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';
import type { Place } from '../watchPlace';

// Leaving the chat clears its status, so what is answered later is dropped.
const place: Place = state => state.liveChat.connectionStatus;

export const getLiveChatContext = request(
  actionTypes.GetLiveChatContext,
  api => api.getLiveChatContext(),
  { place },
);

export const getLiveChatEstimatedWaitTime = request(
  actionTypes.LiveChatEstimatedWaitTime,
  async (api, { attributeName }: ChatTopic) => {
    const answer = await api.getLiveChatEstimatedWaitTime({ attributeName: attributeName ?? '' });
    return answer.estimatedWaitTime;
  },
  { place },
);
