/*
 * Draws one message of the transcript, on the left for the agent and on the right for the
 * customer. The outer component sets the space below and picks the side; both sides share the same
 * part for the text and its time. What the bubble can't know alone, such as whether its group ends
 * or a retry makes sense, comes from the conversation as props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Pressable } from '@/components/buttons/Pressable';
import { color, HITSLOP, iconSize, text } from '@/shared/theme/theme';
import type { ChatMessage } from '@/shared/types/liveChat';
import { bubble } from '../bubble';
import { nameOrAgent, timeOf } from './describeEntry';
import { agentIconSize, LiveChatAgentIcon } from './LiveChatAgentIcon';

type Props = {
  readonly message: ChatMessage;
  /**
   * Gives the bubble its square corner and the wider space of 15 below, in place of the 4 within a
   * group.
   */
  readonly isLastInGroup: boolean;
  /** The typing indicator follows, and carries the agent's badge. */
  readonly isContinued: boolean;
  /** Somebody is there to read it. */
  readonly canRetry: boolean;
  /**
   * Takes no argument, as the conversation has already bound the entry's place and text to it.
   */
  readonly onRetry: () => void;
};

export function LiveChatMessageBubble(props: Props) {
  return (
    <View style={props.isLastInGroup ? styles.closing : styles.within}>
      {props.message.type === 'INBOUND' ? <Inbound {...props} /> : <Outbound {...props} />}
    </View>
  );
}

/**
 * Of three messages in a row the third carries the badge, unless the typing indicator is about to
 * show it. The badge's column keeps its width when empty, so that the bubbles of a group stay
 * aligned.
 */
function Inbound({ message, isLastInGroup, isContinued }: Props) {
  return (
    <View style={[styles.row, styles.inbound]}>
      <View style={styles.badge}>
        {isLastInGroup && !isContinued && <LiveChatAgentIcon agentName={message.participantName} />}
      </View>
      <View style={[styles.bubble, bubble.agent, isLastInGroup && bubble.agentCorner]}>
        <Words message={message} speaker={nameOrAgent(message.participantName ?? '')} tone="dark" />
      </View>
    </View>
  );
}

function Outbound({ message, isLastInGroup, canRetry, onRetry }: Props) {
  // Compared with false, because a message whose delivery is still undecided has no value here and
  // must not look failed.
  const isUndelivered = message.wasDeliveredSuccessfully === false;
  // A failed message offers the same retry twice, as an icon beside the bubble and as a line
  // below. Both are disabled while nobody is there, and the line then drops its invitation to
  // click. The row is narrowed to 80%, as it also holds the icon.
  return (
    <>
      <View style={[styles.row, styles.outbound, isUndelivered && styles.narrow]}>
        {isUndelivered && (
          <Pressable
            role="button"
            aria-label="Retry"
            disabled={!canRetry}
            hitSlop={HITSLOP}
            onPress={onRetry}
          >
            <images.retryIcon width={iconSize.small} height={iconSize.small} />
          </Pressable>
        )}
        <View
          style={[
            styles.bubble,
            bubble.customer,
            isLastInGroup && bubble.customerCorner,
            isUndelivered && styles.dimmed,
          ]}
        >
          <Words message={message} speaker="You" tone="light" />
        </View>
      </View>
      {isUndelivered && (
        <Pressable role="button" disabled={!canRetry} onPress={onRetry} style={styles.retry}>
          <Text style={styles.fault}>
            {canRetry ? 'Message not sent. Click to retry.' : 'Message not sent.'}
          </Text>
        </Pressable>
      )}
    </>
  );
}

type WordsProps = {
  readonly message: ChatMessage;
  /** Told to those who can't see on which side the bubble stands. */
  readonly speaker: string;
  /**
   * For the background: dark words on the agent's light bubble, light ones on the customer's blue.
   */
  readonly tone: 'dark' | 'light';
};

function Words({ message, speaker, tone }: WordsProps) {
  // Null for an entry without a time, which then shows just its words.
  const time = timeOf(message);
  return (
    <>
      <Text
        selectable
        accessibilityLabel={`${speaker}: ${message.message}`}
        style={text.body.primary[tone]}
      >
        {message.message}
      </Text>
      {time && (
        <Text style={tone === 'light' ? styles.ownTime : text.body.tertiary.grey}>{time}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  within: { marginBottom: 4 },
  closing: { marginBottom: 15 },
  row: { flexDirection: 'row', gap: 8 },
  inbound: { alignSelf: 'flex-start', alignItems: 'flex-end', maxWidth: '80%' },
  outbound: { alignSelf: 'flex-end', alignItems: 'center', maxWidth: '85%' },
  narrow: { maxWidth: '80%' },
  badge: { width: agentIconSize },
  bubble: { ...bubble.shape, flexShrink: 1, gap: 2 },
  dimmed: { opacity: 0.6 },
  ownTime: { ...text.body.tertiary.light, textAlign: 'right' },
  retry: { alignSelf: 'flex-end', paddingVertical: 4 },
  fault: { ...text.body.tertiary.dark, color: color.special.red },
});
