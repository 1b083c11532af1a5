/** The bank's in-app feedback. Its vendor's kit comes with the bank's own build; until then it stays quiet. */
export interface FeedbackService {
  register(settings: { key: string; signature: string }): void;
  /** Says what the customer just did, so that the service can choose when to ask. */
  engage(eventName: string): void;
  /** Tells those who answer messages something about the customer. */
  setPersonField(name: string, value: string): void;
  /** Never rejects; true says that it opened. */
  openMessageCentre(): Promise<boolean>;
}

export const feedbackService: FeedbackService = {
  register() {},
  engage() {},
  setPersonField() {},
  openMessageCentre: async () => false,
};
