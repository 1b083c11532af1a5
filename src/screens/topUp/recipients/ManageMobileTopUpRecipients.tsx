/*
 * Lists the top-up recipients and lets one be selected, edited or deleted. The payees are fetched
 * on mount and on each pull; the selector then narrows the store's list to the recipients shown.
 * Editing and deleting go through thunks, so this page holds no state besides the selection.
 */
import { useEffect, useState } from 'react';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { ManagedList } from '@/components/manage/ManagedList';
import { Page } from '@/components/Page';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectTopUpRecipients } from '@/state/selectors/billPayment';
import { onDeleteRecipient, openEditRecipient } from './changeRecipient';
import { RecipientCard } from './RecipientCard';

export function ManageMobileTopUpRecipients() {
  const dispatch = useAppDispatch();
  // These two decide what an empty list says: nothing while loading, `loadFailed` after an error,
  // otherwise `noRecipients`. With entries to show, an error doesn't replace them.
  const { isFetching, error } = useAppSelector(state => state.billPayee);
  // An id is kept rather than the recipient, so the selection survives a reload that brings new
  // objects. Undefined matches no recipient, so nothing is selected at first.
  const [selectedId, setSelectedId] = useState<number>();
  const recipients = useAppSelector(selectTopUpRecipients);

  useEffect(() => void dispatch(getBillPayees()), [dispatch]);

  return (
    <Page>
      <ManagedList
        entries={recipients}
        keyOf={recipient => String(recipient.payeeId)}
        renderCard={(recipient, choice) => <RecipientCard recipient={recipient} {...choice} />}
        empty={isFetching ? null : <EmptyState {...(error ? loadFailed : noRecipients)} />}
        refreshControl={
          <PullToRefresh refreshing={isFetching} onRefresh={() => dispatch(getBillPayees())} />
        }
        isSelected={recipient => recipient.payeeId === selectedId}
        onSelect={recipient => setSelectedId(recipient.payeeId)}
        onEdit={recipient => dispatch(openEditRecipient(recipient))}
        onDelete={recipient => dispatch(onDeleteRecipient(recipient, 'Manage'))}
      />
    </Page>
  );
}

/**
 * Shown only once loading has ended without an error, so it isn't mistaken for a list still on its
 * way.
 */
const noRecipients = {
  image: images.noResultsFound,
  primaryText: 'There are no recipients to display',
  secondaryText: 'Pull to refresh or add a recipient.',
};

const loadFailed = {
  image: images.errorFetchingData,
  primaryText: 'There was an error getting your recipients',
  secondaryText: 'Pull to refresh to try again.',
};
