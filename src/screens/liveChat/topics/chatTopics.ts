import { capitalizeFirstLetter, splitWords } from '@/shared/texts/strings';
import type { ChatIssue, ChatTopic } from '@/shared/types/liveChat';

/** The way down the tree that an issue names, as far as its topics are offered. */
export function topicsOfIssue(
  mainTopics: readonly ChatTopic[],
  issue: ChatIssue | undefined,
): readonly ChatTopic[] {
  if (!issue) return [];
  const main = mainTopics.find(topic => topic.displayName === issue.mainTopicDisplayName);
  const sub = main?.topics.find(topic => topic.attributeName === issue.subTopicAttributeName);
  return [main, sub].filter(topic => topic !== undefined);
}

/** "Bank Account" as L_C_Topic_Bank_account. */
export const topicEvent = ({ displayName }: ChatTopic) =>
  `L_C_Topic_${capitalizeFirstLetter(splitWords(displayName).join('_').toLowerCase())}`;
