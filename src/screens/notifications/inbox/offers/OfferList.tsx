/*
 * Connects the offers in the store to the list and its cards. It fetches them when mounted, keeps
 * the id of the one expanded offer as local state, and reports an offer as read the first time it
 * is opened. There is no filter, so the same array decides both whether the tab is empty and what
 * it shows.
 */
import { useEffect, useState } from 'react';
import { logEvent } from '@/shared/analytics/analytics';
import { notificationListType } from '@/shared/constants';
import type { FormattedOffer } from '@/shared/products/offers';
import { getOffers, setOfferAsRead } from '@/state/actions/notifications/inbox';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { NotificationList } from '../NotificationList';
import { OfferCard } from './OfferCard';

/** The loans and credit cards that the bank offers the customer. */
export function OfferList() {
  const dispatch = useAppDispatch();
  const { offers, isFetching, error } = useAppSelector(state => state.offers);
  const [selectedId, setSelectedId] = useState<number>();

  useEffect(() => {
    void dispatch(getOffers());
  }, [dispatch]);

  // Pressing an unread offer logs both events, reports it as read and expands it. Pressing it
  // again logs VIEW_OFFER alone and clears the selection, since its id is then the selected one.
  function onOfferSelected({ id, read }: FormattedOffer) {
    const isExpanding = id !== selectedId;
    if (isExpanding && !read) {
      logEvent('Offer_Expanded');
      void dispatch(setOfferAsRead(id));
    }
    logEvent('VIEW_OFFER');
    setSelectedId(isExpanding ? id : undefined);
  }

  return (
    <NotificationList
      listType={notificationListType.offers}
      isFetching={isFetching}
      hasFailed={error !== null}
      onRetry={() => dispatch(getOffers())}
      isEmpty={offers.length === 0}
      shown={offers}
      renderCard={offer => (
        <OfferCard
          offer={offer}
          isSelected={offer.id === selectedId}
          onSelection={onOfferSelected}
        />
      )}
    />
  );
}
