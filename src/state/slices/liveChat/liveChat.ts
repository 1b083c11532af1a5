import type { ChatQueueEntry, ConnectionStatus } from '@/shared/types/liveChat';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { LiveChat } = actionTypes;

const noChat = {
  /** Who is writing; the name is empty where the service doesn't tell it. */
  agentTyping: null as { readonly participantName: string } | null,
  /** The transcript, oldest first. It only grows, so an entry is known by its index. */
  chatQueue: [] as readonly ChatQueueEntry[],
  connectionStatus: null as ConnectionStatus | null,
  /** How much of the transcript was said before the present connection. */
  earlierEntries: 0,
};

type Chat = typeof noChat;

const append = (entry: ChatQueueEntry, { chatQueue }: Chat) => ({
  chatQueue: [...chatQueue, entry],
});

const markDelivery =
  (wasDeliveredSuccessfully: boolean) =>
  (index: number, { chatQueue }: Chat) => ({
    chatQueue: chatQueue.map((entry, place) =>
      place === index ? { ...entry, wasDeliveredSuccessfully } : entry,
    ),
  });

/** The chat with the bank's agents. */
export const liveChat = slice(noChat, {
  [LiveChat.SET_CONNECTION_STATUS]: (connectionStatus: ConnectionStatus, chat) => ({
    connectionStatus,
    agentTyping: null,
    earlierEntries:
      connectionStatus === 'PREPARING_CONNECTION' ? chat.chatQueue.length : chat.earlierEntries,
  }),
  [LiveChat.IS_AGENT_TYPING]: (agentTyping: Chat['agentTyping']) => ({ agentTyping }),
  [LiveChat.ADD_INBOUND_MESSAGE_TO_CHAT_QUEUE]: append,
  [LiveChat.ADD_OUTBOUND_MESSAGE_TO_CHAT_QUEUE]: append,
  [LiveChat.ADD_PARTICIPANT_UPDATE_TO_CHAT_QUEUE]: append,
  [LiveChat.SEND_MESSAGE_SUCCESS]: markDelivery(true),
  [LiveChat.SEND_MESSAGE_FAILURE]: markDelivery(false),
  [LiveChat.CLEAR_LIVE_CHAT]: () => noChat,
});
