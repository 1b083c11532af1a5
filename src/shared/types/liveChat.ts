export type ChatTopic = {
  readonly displayName: string;
  readonly order: number;
  /** Null on a main topic, as is `attributeName`. */
  readonly value: string | null;
  /** A group and an attribute, as "BankAccount.Balance". */
  readonly attributeName: string | null;
  readonly topics: readonly ChatTopic[];
};

export type LiveChatContext = { readonly contextId: string };

export type EstimatedWait = {
  /** Seconds. */
  readonly estimatedWaitTime: number;
};
