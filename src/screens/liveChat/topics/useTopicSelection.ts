import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent } from '@/shared/analytics/analytics';
import { bankNow } from '@/shared/dates/bankTime';
import { date } from '@/shared/dates/dates';
import type { ChatIssue, ChatTopic } from '@/shared/types/liveChat';
import { startLiveChat } from '@/state/actions/liveChat/liveChat';
import { useAppDispatch, useAppStore } from '@/state/hooks';
import { selectLiveChatDetails } from '@/state/selectors/features';
import { topicEvent, topicsOfIssue } from './chatTopics';
import { isLiveChatAvailable } from './serviceHours';

export type TopicSelection = ReturnType<typeof useTopicSelection>;

/** Leads down the tree of topics, by itself as far as an issue tells, and starts the chat at a leaf. */
export function useTopicSelection(issue: ChatIssue | undefined) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  // As it was on arrival: the greeting isn't rewritten above a chat that outlasts the hours.
  const [{ hours, isAvailable, mainTopics }] = useState(() => {
    const { chatTopics, ...hours } = selectLiveChatDetails(getState());
    const isAvailable = isLiveChatAvailable(bankNow(), hours);
    return { hours, isAvailable, mainTopics: isAvailable ? chatTopics : [] };
  });
  const [chosen, setChosen] = useState(() => topicsOfIssue(mainTopics, issue));

  function follow(topic: ChatTopic) {
    logEvent(topicEvent(topic));
    if (topic.topics.length === 0) dispatch(startLiveChat(topic, issue?.issueMessage));
  }

  const arrive = useEffectEvent(() => {
    logEvent('Live_Chat_Accessed');
    logEvent(`Live_Chat_Accessed_${isAvailable ? '' : 'Unavailable_'}${date().format('hh_a')}`);
    for (const topic of chosen) follow(topic);
  });
  useEffect(() => arrive(), []);

  return {
    hours,
    isAvailable,
    chosen,
    options: chosen.at(-1)?.topics ?? mainTopics,
    selectChatTopic(topic: ChatTopic) {
      setChosen([...chosen, topic]);
      follow(topic);
    },
  };
}
