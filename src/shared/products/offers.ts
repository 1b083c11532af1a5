import { newestFirst } from '../dates/newestFirst';
import { bank } from '../links/bank';
import { readStoredList, updateStoredList } from '../storage/storedLists';
import type { Offer, OfferListing, OfferType } from '../types/offers';

const readOffersKey = 'readOffers';

const isId = (value: unknown): value is number => typeof value === 'number';

export type FormattedOffer = Offer & {
  /** Whether the customer has opened it on this phone. */
  readonly read: boolean;
  readonly offerType: OfferType;
};

/** The ids of the offers that the customer has opened on this phone. */
export const getReadOffers = (): Promise<number[]> => readStoredList(readOffersKey, isId);

/** All offers in one list, newest first, each with its type and whether it was read. */
export async function formatOffers(listing: Partial<OfferListing>): Promise<FormattedOffer[]> {
  const readIds = await getReadOffers();
  const offers = Object.values(offerTypes).flatMap(({ type }) =>
    (listing[type] ?? []).map(offer => ({
      ...offer,
      read: readIds.includes(offer.id),
      offerType: type,
    })),
  );
  forgetAllBut(new Set(offers.map(offer => offer.id)));
  return newestFirst(offers, offer => offer.createDate);
}

function forgetAllBut(offeredIds: ReadonlySet<number>) {
  updateStoredList(readOffersKey, isId, ids =>
    ids.every(id => offeredIds.has(id)) ? ids : ids.filter(id => offeredIds.has(id)),
  );
}

export const markAsRead = (id: number, onDone?: () => void) =>
  updateStoredList(readOffersKey, isId, ids => (ids.includes(id) ? ids : [...ids, id]), onDone);

export const countUnreadOffers = (
  offers: readonly { readonly read?: boolean }[] | null | undefined,
): number => offers?.filter(offer => !offer.read).length ?? 0;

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
