export type BlockAction = 'block' | 'unblock';

export type LostOrStolen = 'LOST' | 'STOLEN';

export type DebitCardStatus = {
  readonly product: string;
  /** A `DebitCardState`. */
  readonly cardStatus: string;
  readonly maskedCardNumber: string;
  readonly linkedAccounts: readonly LinkedAccount[];
};

export type LinkedAccount = {
  readonly type: string;
  readonly isDefault: boolean;
  readonly accountNumber: string;
  readonly schemeType: string;
};

/** What the customer may set the bank's own-brand debit card to. */
export type LumioCardState = 'ACTIVE' | 'BLOCKED';

export type LumioCardStatus = { readonly cardStatus: string };
