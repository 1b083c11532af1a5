/*
 * Turns the chat queue into what the customer sees: bubbles for messages, cards for those who come
 * and go, and the typing indicator at the end. Each entry is compared with the next one to find
 * where a group closes, which settles its spacing and corners. Pressing a failed message or a
 * button of the closing notice dispatches back to the store.
 */
import { View } from 'react-native';
import { liveRegion } from '@/platform/display/liveRegion';
import { router } from '@/routing/router';
import { logEvent } from '@/shared/analytics/analytics';
import { webLinks } from '@/shared/links/webLinks';
import type { ParticipantUpdate } from '@/shared/types/liveChat';
import { retrySendingMessage } from '@/state/actions/liveChat/liveChat';
import { onHyperlinkPress } from '@/state/actions/webView/webView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { LiveChatMessageTopic } from '../ConversationBubbles';
import { NoticeCard } from '../NoticeCard';
import { selectChatPhase } from '../selectChatPhase';
import { endsChat, endsGroup, noticeOf, timeOf } from './describeEntry';
import { LiveChatMessageBubble } from './LiveChatMessageBubble';
import { TypingIndicator } from './TypingIndicator';
import { useSpokenNews } from './useSpokenNews';

/** What was said, who came and went, and who is writing. */
export function Conversation() {
  const dispatch = useAppDispatch();
  const chatQueue = useAppSelector(state => state.liveChat.chatQueue);
  const agentTyping = useAppSelector(state => state.liveChat.agentTyping);
  // The selector yields a boolean, so a change between two other phases causes no new render here.
  const canRetry = useAppSelector(state => selectChatPhase(state) === 'chatting');
  useSpokenNews(chatQueue.at(-1));

  return (
    <View role="log" {...liveRegion}>
      {[...chatQueue.entries()].map(([index, entry]) => {
        const next = chatQueue[index + 1];
        // For two messages of the agent followed by one of the customer this gives false, true,
        // true: the last entry of the queue closes its group.
        const isLastInGroup = endsGroup(entry, next);
        // Messages are told from participant updates by the presence of this field. The index
        // serves as key and also tells the retry which entry to send, so it must be the position
        // in the whole queue; filtering the list before this point would break that.
        return 'message' in entry ? (
          <LiveChatMessageBubble
            key={index}
            message={entry}
            isLastInGroup={isLastInGroup}
            isContinued={!next && agentTyping !== null}
            canRetry={canRetry}
            onRetry={() => dispatch(retrySendingMessage(index, entry.message))}
          />
        ) : (
          <ParticipantNotice key={index} update={entry} isLastInGroup={isLastInGroup} />
        );
      })}
      {agentTyping && <TypingIndicator agentName={agentTyping.participantName} />}
    </View>
  );
}

type NoticeProps = { readonly update: ParticipantUpdate; readonly isLastInGroup: boolean };

function ParticipantNotice({ update, isLastInGroup }: NoticeProps) {
  const dispatch = useAppDispatch();
  const words = noticeOf(update);
  // A supervisor who merely observes has no words, and so leaves no trace in the conversation.
  if (!words) return null;

  function provideFeedback() {
    dispatch(onHyperlinkPress(webLinks.giveLiveChatFeedback));
    logEvent('Live_Chat_Feedback_Pressed_On_Chat_Ended');
  }

  // The two buttons come with the notice that ends the chat for good, not with each departure of
  // an agent.
  return (
    <NoticeCard words={words} time={timeOf(update)} isLastInGroup={isLastInGroup}>
      {endsChat(update) && (
        <>
          <LiveChatMessageTopic text="Provide Feedback" onPress={provideFeedback} />
          <LiveChatMessageTopic text="Close Chat" onPress={router.popToTop} />
        </>
      )}
    </NoticeCard>
  );
}
