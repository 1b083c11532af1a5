import type { FormattedOffer } from '@/shared/products/offers';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** The customer's personal offers, newest first. */
export const offers = slice(
  { isFetching: false, error: null as unknown, offers: [] as readonly FormattedOffer[] },
  {
    ...requestCases(actionTypes.GetOffers, (offers: readonly FormattedOffer[]) => ({
      offers: listOf(offers),
    })),
    [actionTypes.UPDATE_OFFERS_READ]: (readIds: readonly number[], { offers }) => {
      const read = new Set(Array.isArray(readIds) ? readIds : []);
      return { offers: offers.map(offer => ({ ...offer, read: read.has(offer.id) })) };
    },
  },
);
