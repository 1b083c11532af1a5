import type { TopicSelectionItem } from '@/shared/types/liveChat';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

const { LiveChat } = actionTypes;

export type ConnectionStatus =
  'ESTABLISHING_CONNECTION' | 'CONNECTION_SUCCESSFUL' | 'CONNECTION_FAILED' | 'CONNECTION_CLOSED';

/** Every entry of the transcript knows its place, and that of its group of like entries. */
type QueuePlace = {
  readonly index: number;
  /** Milliseconds since 1970, or as the chat service wrote it. */
  readonly activityTime?: number | string;
  readonly isLastItemInGroup: boolean;
  readonly isLastGroupInQueue: boolean;
};

export type ChatMessage = QueuePlace & {
  readonly message: string;
  readonly type: 'INBOUND' | 'OUTBOUND';
  readonly participantName?: string;
  /** Null while a message of the customer is on its way. */
  readonly wasDeliveredSuccessfully?: boolean | null;
};

export type ParticipantUpdate = QueuePlace & {
  readonly participantStatus:
    | 'AGENT_JOINED_CHAT'
    | 'AGENT_LEFT_CHAT'
    | 'SUPERVISOR_JOINED_CHAT'
    | 'SUPERVISOR_OBSERVING_CHAT'
    | 'TRANSFERING_TO_NEW_AGENT';
  readonly participantName?: string;
  readonly endChat?: boolean;
};

export type ChatQueueEntry = ChatMessage | ParticipantUpdate;

export type AgentTyping = { readonly isTyping: boolean; readonly participantName: string };

const noChat = {
  agentTyping: null as AgentTyping | null,
  /** The transcript, oldest first. */
  chatQueue: [] as readonly ChatQueueEntry[],
  connectionStatus: null as ConnectionStatus | null,
  /** What was offered and chosen before the chat, oldest first. */
  topicSelectionQueue: [] as readonly TopicSelectionItem[],
};

const setQueue = (chatQueue: readonly ChatQueueEntry[]) => ({ chatQueue: listOf(chatQueue) });

const setTopics = (topicSelectionQueue: readonly TopicSelectionItem[]) => ({ topicSelectionQueue });

/** The chat with the bank's agents. */
export const liveChat = slice(noChat, {
  [LiveChat.SET_CONNECTION_STATUS]: (connectionStatus: ConnectionStatus) => ({ connectionStatus }),
  [LiveChat.IS_AGENT_TYPING]: (agentTyping: AgentTyping | null) => ({ agentTyping }),
  [LiveChat.ADD_INBOUND_MESSAGE_TO_CHAT_QUEUE]: setQueue,
  [LiveChat.ADD_OUTBOUND_MESSAGE_TO_CHAT_QUEUE]: setQueue,
  [LiveChat.ADD_PARTICIPANT_UPDATE_TO_CHAT_QUEUE]: setQueue,
  [LiveChat.SEND_MESSAGE_SUCCESS]: setQueue,
  [LiveChat.SEND_MESSAGE_FAILURE]: setQueue,
  [LiveChat.ADD_TOPIC_SELECTION_TO_QUEUE]: setTopics,
  [LiveChat.SELECT_CHAT_TOPIC]: setTopics,
  [LiveChat.UPDATE_TOPIC_SELECTION_QUEUE]: setTopics,
  [LiveChat.CLEAR_LIVE_CHAT]: () => noChat,
});
