/*
 * Lays out the live chat scene and decides by the chat's phase what it shows. The topic selection
 * and the store's chat state drive it: topics come first, then a full-screen wait, then the
 * transcript with a field to write in. The phase and the presence of a transcript are read
 * together, because a customer who has already talked to someone must keep the conversation in
 * view while waiting again. User actions go out as dispatches, and the scene itself keeps little
 * more than its scroll state.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Container } from '@/components/Container';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { usePassedProps } from '@/navigation/sceneContext';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { toStartCase } from '@/shared/texts/strings';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import {
  clearLiveChatStates,
  handleSentMessage,
  handleUserIsTyping,
  retryLiveChat,
} from '@/state/actions/liveChat/liveChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ConversationBubbleCustomer } from './ConversationBubbles';
import { Conversation } from './conversation/Conversation';
import { LiveChatMessageField } from './LiveChatMessageField';
import { NoticeCard } from './NoticeCard';
import { selectChatPhase } from './selectChatPhase';
import { TopicList } from './topics/TopicList';
import { useTopicSelection } from './topics/useTopicSelection';
import { WaitTimeScreen } from './WaitTimeScreen';

/** The customer picks a topic, waits for an agent, and chats. However the scene is left, the chat ends. */
export function LiveChat() {
  const dispatch = useAppDispatch();
  const selection = useTopicSelection(usePassedProps(sceneNames.LIVE_CHAT)?.issue);
  const phase = useAppSelector(selectChatPhase);
  const hasTranscript = useAppSelector(state => state.liveChat.chatQueue.length > 0);
  // May be empty; the greetings below then leave out the name together with its comma or space.
  const name = useAppSelector(state => toStartCase(state.userProfile.firstName));
  const isKeyboardUp = useKeyboardHeight() > 0;
  const [isScrolled, setIsScrolled] = useState(false);
  const page = useRef<ScrollView>(null);
  // The cleanup runs when the scene unmounts. A dependency that changes during the chat would make
  // it run then too, and wipe the conversation.
  useEffect(() => () => dispatch(clearLiveChatStates()), [dispatch]);

  function showNewest() {
    // Before a topic is chosen the page stays at its top, so that the welcome isn't scrolled away.
    // Afterwards it follows new content, and also a change of its own height, as when the keyboard
    // opens.
    if (selection.chosen.length > 0) page.current?.scrollToEnd();
  }

  // With a transcript the wait is told by a loading card below it instead, as this screen would
  // replace the conversation and the field with its unsent text.
  if (phase === 'waiting' && !hasTranscript) {
    return (
      <Container showHeaderArea>
        <WaitTimeScreen />
      </Container>
    );
  }

  // The header's shadow marks that content may lie beneath it: after more than one point of
  // scrolling, or while the keyboard takes up room.
  return (
    <Container showHeaderArea showHeaderAreaShadow={isScrolled || isKeyboardUp}>
      <AboveKeyboard style={styles.room}>
        <ScrollView
          ref={page}
          // Lets a keyboard scroll a transcript that holds no button.
          tabIndex={0}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 1)}
          onContentSizeChange={showNewest}
          onLayout={showNewest}
          contentContainerStyle={styles.page}
        >
          <Text role="heading" style={styles.welcome}>
            {`Welcome to Live Chat${name && `, ${name}`}.`}
          </Text>
          <TopicList selection={selection} />
          <Conversation />
          {(phase === 'preparing' || phase === 'waiting') && (
            <NoticeCard
              kind="LOADING"
              words={`Thank you${name && ` ${name}`}. We will connect you to a Customer Care representative shortly.`}
            />
          )}
          {phase === 'failed' && <ConnectionError onRetry={() => dispatch(retryLiveChat())} />}
        </ScrollView>
        {hasTranscript && phase !== 'ended' && (
          // It stays when the line drops, and keeps what was being written for the next agent.
          <LiveChatMessageField
            hasListener={phase === 'chatting'}
            handleSentMessage={message => dispatch(handleSentMessage(message))}
            handleUserIsTyping={() => dispatch(handleUserIsTyping())}
          />
        )}
      </AboveKeyboard>
    </Container>
  );
}

/**
 * Stands at the end of the page in the failed phase. A retry stays in the scene and goes through
 * the store, while closing goes through the router.
 */
function ConnectionError({ onRetry }: { readonly onRetry: () => void }) {
  return (
    <NoticeCard
      kind="ERROR"
      words="We are unable to connect you at this time with an agent. Please try again."
    >
      <ConversationBubbleCustomer text="Try Again" onPress={onRetry} />
      <ConversationBubbleCustomer text="Close Chat" onPress={router.popToTop} />
    </NoticeCard>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  page: { padding: PAGE_MARGIN },
  welcome: { ...text.title.tertiary.dark, marginBottom: 15 },
});
