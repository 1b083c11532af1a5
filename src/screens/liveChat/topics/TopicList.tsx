/*
 * Renders the choice of a chat topic as bubbles, with the bank's side and the customer's side
 * taking turns. It keeps no state: `useTopicSelection` supplies the topics chosen so far and those
 * on offer, and a press goes back to it through `selectChatTopic`, which brings the next set of
 * options. Outside service hours both lists are empty, so the greeting and the apology stand
 * alone.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConversationBubbleAgent, ConversationBubbleCustomer } from '../ConversationBubbles';
import { formatDisplayHours } from './serviceHours';
import type { TopicSelection } from './useTopicSelection';

const liveChatQuestionMessage = 'What would you like help with today?';
const liveChatUnavailableMessage =
  'The Chat service is unavailable at this time. Please try again later. We apologize for any inconvenience caused.';

/** The choice of a topic, told as a talk: what was asked and chosen, then what is on offer. */
export function TopicList({ selection }: { readonly selection: TopicSelection }) {
  // Once a topic without subtopics is chosen, `options` is an empty list rather than the main
  // topics again, so nothing is left to press.
  const { hours, isAvailable, chosen, options, selectChatTopic } = selection;
  // The display format has the hour and the half of the day but no minutes, so hours that start at
  // half past would be shown as the full hour.
  const [start, end] = [hours.startTime, hours.endTime].map(formatDisplayHours);

  // Chosen topics get no `onPress`, unlike those on offer. The question after a chosen topic
  // appears only if it has subtopics, as a leaf starts the chat instead.
  return (
    <View style={styles.list}>
      <ConversationBubbleAgent message={`We're here to serve you from ${start} to ${end}.`} />
      <ConversationBubbleAgent
        message={isAvailable ? liveChatQuestionMessage : liveChatUnavailableMessage}
      />
      {chosen.map(({ displayName, attributeName, topics }) => (
        <Fragment key={attributeName ?? displayName}>
          <ConversationBubbleCustomer text={displayName} />
          {topics.length > 0 && (
            <ConversationBubbleAgent message={`How can I help you with ${displayName}?`} />
          )}
        </Fragment>
      ))}
      {options.map(topic => (
        <ConversationBubbleCustomer
          key={topic.displayName}
          text={topic.displayName}
          onPress={() => selectChatTopic(topic)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, marginBottom: 15 } });
