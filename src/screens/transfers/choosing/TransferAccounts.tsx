/*
 * Shows the possible destinations in tabs, one list for each kind, and loads the beneficiaries
 * that fill them. The tab for other banks is offered, and its beneficiaries loaded, if at least
 * one of the two ways to send money there is available.
 */
import { useEffect, useState } from 'react';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { logEvent } from '@/shared/analytics/analytics';
import {
  getBeneficiaryDetails,
  getOtherBeneficiaryDetails,
} from '@/state/actions/beneficiaries/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import { TransferAccountList } from './TransferAccountList';

/**
 * Each `key` is also the list type handed to `TransferAccountList`, and the order here is the
 * order of the tabs.
 */
const destinations = [
  { key: 'account', title: 'MY ZAV', event: 'NAVIGATED_TO_ZAV_TAB' },
  { key: 'beneficiary', title: 'OTHER ZAV', event: 'NAVIGATED_TO_OTHER_ZAV_TAB' },
  { key: 'otherBeneficiary', title: 'OTHER BANK', event: 'NAVIGATED_TO_OTHER_BANK_TAB' },
] as const;

/** A transfer's second step: where the money goes. */
export function TransferAccounts() {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const hasOtherBanks = useAppSelector(
    state =>
      selectIsFeatureAvailable(state, 'otherBankTransferACH') ||
      selectIsFeatureAvailable(state, 'otherBankTransferRTGS'),
  );
  const offered = destinations.filter(({ key }) => hasOtherBanks || key !== 'otherBeneficiary');

  // Runs again if transfers to other banks become available while the scene is open, so their list
  // is then loaded too.
  useEffect(() => {
    void dispatch(getBeneficiaryDetails());
    if (hasOtherBanks) void dispatch(getOtherBeneficiaryDetails());
  }, [dispatch, hasOtherBanks]);

  function handleIndexChange(next: number) {
    // Looked up among the offered tabs, as the index counts only those. With two of them, index 2
    // finds nothing and no event is logged.
    const event = offered[next]?.event;
    if (event) logEvent(event);
    setIndex(next);
  }

  return (
    <Container>
      <Tabs
        tabs={offered.map(({ key, title }) => ({
          key,
          title,
          content: <TransferAccountList listType={key} />,
        }))}
        index={index}
        onIndexChange={handleIndexChange}
      />
    </Container>
  );
}
