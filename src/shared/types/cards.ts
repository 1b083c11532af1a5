import type { CreditCardState } from '../constants';

export type BlockAction = 'block' | 'unblock';

/** The status that a credit card is to have. */
export type CreditCardChange = { readonly serialNumber: string; readonly status: CreditCardState };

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
