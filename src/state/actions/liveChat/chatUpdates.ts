import type { ChatMessage, ConnectionStatus, ParticipantUpdate } from '@/shared/types/liveChat';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

const { LiveChat } = actionTypes;

export const setConnectionStatus = creator<ConnectionStatus>(LiveChat.SET_CONNECTION_STATUS);
export const isAgentTyping = creator<{ readonly participantName: string } | null>(
  LiveChat.IS_AGENT_TYPING,
);
export const addParticipantUpdateToQueue = creator<ParticipantUpdate>(
  LiveChat.ADD_PARTICIPANT_UPDATE_TO_CHAT_QUEUE,
);
export const addMessageToChatQueue = (message: ChatMessage) => ({
  type: LiveChat[`ADD_${message.type}_MESSAGE_TO_CHAT_QUEUE`],
  payload: message,
});

/** Both take the message's index in the queue. */
export const setLiveChatMessageSentSuccess = creator<number>(LiveChat.SEND_MESSAGE_SUCCESS);
export const setLiveChatMessageSentFailure = creator<number>(LiveChat.SEND_MESSAGE_FAILURE);
