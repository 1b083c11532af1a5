/*
 * Draws the plain speech bubbles of the chat: the agent's words on the left, the customer's
 * answers on the right. A customer's answer is a button while it has a press handler and a filled
 * bubble once it has none, so the caller turns an offer into a choice by leaving out onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import { color, text as textStyles } from '@/shared/theme/theme';
import { bubble } from './bubble';

export function ConversationBubbleAgent({ message }: { readonly message: string }) {
  return (
    <View style={[bubble.shape, bubble.agent, bubble.agentCorner, styles.left]}>
      <Text style={textStyles.body.primary.dark}>{message}</Text>
    </View>
  );
}

type Props = {
  readonly text: string;
  /** Without it, the bubble is the answer that the customer has chosen. */
  readonly onPress?: () => void;
  readonly borderWidth?: number;
};

/** An answer that the customer can give with a press. */
export function ConversationBubbleCustomer({ text, onPress, borderWidth = 1 }: Props) {
  // Called before the early return, since hooks must run in the same order on every render, with
  // or without onPress.
  const press = useSinglePress(onPress);
  // Shared by both forms, so an answer keeps its border and minimum height when it turns from
  // button to chosen bubble.
  const frame = [bubble.shape, styles.right, { borderWidth }];

  if (!onPress) {
    return (
      <View style={[frame, bubble.customer, bubble.customerCorner]}>
        <Text style={[styles.label, styles.chosen]}>{text.toUpperCase()}</Text>
      </View>
    );
  }
  // The label gives a screen reader the text as written, not the capitals that are drawn.
  return (
    <Touchable role="button" aria-label={text} onPress={press} style={frame}>
      <Text style={styles.label}>{text.toUpperCase()}</Text>
    </Touchable>
  );
}

/** An answer to a notice, in a stronger frame. */
export const LiveChatMessageTopic = (props: Props) => (
  <ConversationBubbleCustomer {...props} borderWidth={2} />
);

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start', maxWidth: '80%' },
  right: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    maxWidth: '85%',
    minHeight: 44,
    borderColor: color.special.darkBlue,
  },
  label: { ...textStyles.body.secondary.dark, fontWeight: '500', color: color.special.darkBlue },
  chosen: { color: color.light },
});
