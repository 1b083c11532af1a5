export type TermsAndConditionsDocument = {
  /** Names the version; compared as text only. */
  readonly lastUpdated: string;
  readonly mainSections: readonly TermsMainSection[];
};

export type TermsMainSection = {
  readonly mainTitle: string;
  readonly sections: readonly TermsSection[];
};

export type TermsSection = {
  readonly sectionTitle: string;
  readonly content: readonly string[];
};

/** The security token that belongs to the customer. */
export type TokenInfo = {
  readonly hasToken: boolean;
  readonly tokenType?: 'soft' | 'hard' | null;
  readonly isPinSet?: boolean | null;
  readonly softTokenDistribution?: { readonly expireDate?: string } | null;
  readonly isLinkedToRSAApp?: boolean | null;
  readonly resyncRequired?: boolean | null;
  readonly locked?: boolean | null;
  readonly tokenSerialNumber?: string | null;
  readonly expirationDate?: string | null;
};

export type TokenResync = { readonly authenticationToken: string };

export type SoftTokenAssignment = {
  readonly distributionDetails: {
    readonly baseUrl: string;
    readonly activationCode: string;
    /** Hands the new token to the authenticator app. */
    readonly activationUrl: string;
  };
};
