import type { ChatTopic } from '@/shared/types/liveChat';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { LiveChatFunction } from './LiveChatFunction';

/** Kept here and not by the screen, because a dialog can end the chat while its screen stays. */
let session: LiveChatFunction | undefined;

/** Asks for an agent. The issue's message is sent for the customer once the chat has begun. */
export const startLiveChat =
  (topic: ChatTopic, issueMessage?: string): Thunk =>
  (dispatch, getState) => {
    dispatch(clearLiveChatStates());
    session = new LiveChatFunction({ dispatch, getState }, topic, issueMessage);
    void session.start();
  };

export const retryLiveChat = (): Thunk => () => void session?.connect();

export const handleSentMessage =
  (text: string): Thunk =>
  () =>
    session?.handleSentMessage(text);

export const retrySendingMessage =
  (index: number, message: string): Thunk =>
  () =>
    session?.sendMessageListener(index, message);

export const handleUserIsTyping = (): Thunk => () => session?.typingListener();

/** Ends the chat, at whatever step it is, and forgets it. */
export const clearLiveChatStates = (): Thunk => dispatch => {
  session?.end();
  session = undefined;
  dispatch({ type: actionTypes.GetLiveChatContext.CLEAR });
  dispatch({ type: actionTypes.LiveChatEstimatedWaitTime.CLEAR });
  dispatch({ type: actionTypes.LiveChat.CLEAR_LIVE_CHAT });
};
