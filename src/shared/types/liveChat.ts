export type ChatTopic = {
  readonly displayName: string;
  readonly order: number;
  /** Null on a main topic, as is `attributeName`. */
  readonly value: string | null;
  /** A group and an attribute, as "BankAccount.Balance". */
  readonly attributeName: string | null;
  readonly topics: readonly ChatTopic[];
};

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

/** While the connection is being prepared, the bank is asked for the context and the wait time. */
export type ConnectionStatus =
  | 'PREPARING_CONNECTION'
  | 'ESTABLISHING_CONNECTION'
  | 'CONNECTION_SUCCESSFUL'
  | 'CONNECTION_FAILED'
  | 'CONNECTION_CLOSED';

export type ChatMessage = {
  readonly type: 'INBOUND' | 'OUTBOUND';
  readonly message: string;
  /** Milliseconds since 1970, or as the chat service wrote it; empty where it wrote none. */
  readonly activityTime: number | string;
  /** Of the agent who wrote it. */
  readonly participantName?: string;
  /** Whether the socket took a message of the customer. */
  readonly wasDeliveredSuccessfully?: boolean;
};

export type ParticipantStatus =
  | 'AGENT_JOINED_CHAT'
  | 'AGENT_LEFT_CHAT'
  | 'SUPERVISOR_JOINED_CHAT'
  | 'SUPERVISOR_OBSERVING_CHAT'
  | 'TRANSFERING_TO_NEW_AGENT';

export type ParticipantUpdate = {
  readonly participantStatus: ParticipantStatus;
  readonly participantName: string;
  readonly activityTime: number;
  /** The service has ended the chat with this leave. */
  readonly endChat: boolean;
};

export type ChatQueueEntry = ChatMessage | ParticipantUpdate;
