export type ChatTopic = {
  readonly displayName: string;
  readonly order: number;
  /** Null on a main topic, as is `attributeName`. */
  readonly value: string | null;
  /** A group and an attribute, as "BankAccount.Balance". */
  readonly attributeName: string | null;
  readonly topics: readonly ChatTopic[];
};

/** A line of the talk in which the topic is chosen. `level` is 0 among the main topics. */
export type TopicSelectionItem = { readonly id: string; readonly level: number } & (
  | { readonly isCustomer: false; readonly appMessage: string }
  | { readonly isCustomer: true; readonly chatTopicData: ChatTopic; readonly selected: boolean }
);

/** What the customer needs help with, known before the chat: it picks the topic and is sent first. */
export type ChatIssue = {
  readonly issueMessage: string;
  readonly mainTopicDisplayName: string;
  readonly subTopicAttributeName: string;
};

export type LiveChatContext = { readonly contextId: string };

export type EstimatedWait = {
  /** Seconds. */
  readonly estimatedWaitTime: number;
};
