import type { ChatTopic } from './liveChat';

export type FeatureToggle = {
  readonly featureName: string;
  readonly android: boolean;
  readonly ios: boolean;
};

/** Times of day are texts as "8:30:00.000". */
export type TransferWindow = { readonly startTime: string; readonly endTime: string };

export type TransferTerms = TransferWindow & { readonly fee: number; readonly feeNote: string };

/** The bank's own values for what the app does; any part may be missing from an answer. */
export type AppFeaturesDetails = {
  readonly transfers?: {
    readonly ach?: Partial<TransferTerms>;
    readonly rtgs?: Partial<TransferTerms>;
    readonly zav?: Partial<TransferTerms>;
  };
  readonly liveChat?: {
    readonly startTime?: string;
    readonly endTime?: string;
    readonly chatTopics?: readonly ChatTopic[];
  };
  readonly tokenSwitch?: { readonly accountBalanceThreshold?: number };
};

export type AppUpdates = {
  /** The newest version for each system. */
  readonly latestVersion?: { readonly android?: string; readonly ios?: string };
  readonly changes?: { readonly feats?: readonly string[]; readonly bugFixes?: readonly string[] };
};

/** An answer that belongs to another session or customer than the app's own. */
export type Discrepancy = {
  readonly conflictType: 'span-id' | 'crmid';
  readonly spanId: string;
  readonly crmId: string;
  /** The value that the bank sent instead. */
  readonly conflictId: string;
  readonly endpoint: string;
};
