import { bank } from './bank';
import type { OfferType } from './types/offers';

type OfferKind = { title: string; type: OfferType; url: string; icon: string };

/** The kinds of personal offer, by the keys of the bank's answer. `icon` is a key of the image registry. */
export const offerTypes = {
  loans: { title: 'Loan', type: 'loans', url: bank.loansPage, icon: 'digitalLoanLight' },
  creditCards: {
    title: 'Credit Card',
    type: 'creditCards',
    url: bank.creditCardsPage,
    icon: 'creditCardOfferLight',
  },
} as const satisfies Record<OfferType, OfferKind>;
