/*
 * Lays out the inbox as one or two tabs and decides which one is open at first. The offers and
 * messages are read from the store here for the unread counts and that first choice; the lists
 * inside the tabs are given nothing and look after their own data.
 */
import { useState } from 'react';
import { Container } from '@/components/Container';
import { type Tab, Tabs } from '@/components/Tabs';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { inboxTabs } from '@/shared/constants';
import { countUnreadOffers } from '@/shared/products/offers';
import { useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import { countUnreadNotifications } from '@/state/selectors/notifications';
import { MessageList } from './messages/MessageList';
import { OfferList } from './offers/OfferList';

/** The inbox: the bank's offers to the customer, and its messages. */
export function Notifications() {
  const wantedTab = usePassedProps(sceneNames.NOTIFICATIONS)?.tab;
  const offers = useAppSelector(state => state.offers.offers);
  const messages = useAppSelector(state => state.notifications.notifications);
  const hasMessagesTab = useIsFeatureAvailable('pushNotifications');
  // Messages come first only if their tab exists and no offer is in the store. With no offers and
  // the feature off it is still the offers tab, the only one there is.
  const usualTab = hasMessagesTab && offers.length === 0 ? inboxTabs.messages : inboxTabs.offers;
  // The starting value counts on the first render only, so offers that load later change the count
  // but don't move the customer to another tab.
  const [index, setIndex] = useState(wantedTab ?? usualTab);

  const offersTab: Tab = {
    key: 'first',
    title: 'OFFERS',
    count: countUnreadOffers(offers),
    content: <OfferList />,
  };
  const messagesTab: Tab = {
    key: 'second',
    title: 'MESSAGES',
    count: countUnreadNotifications(messages),
    content: <MessageList />,
  };

  return (
    <Container>
      <Tabs
        tabs={hasMessagesTab ? [offersTab, messagesTab] : [offersTab]}
        index={index}
        onIndexChange={setIndex}
      />
    </Container>
  );
}
