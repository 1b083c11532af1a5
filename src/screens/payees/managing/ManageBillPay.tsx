/*
 * Shows the payees inside a tab bar and keeps the index of the open tab in local state.
 */
import { useState } from 'react';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { ManageBillPayees } from './ManageBillPayees';

/** Where payees and auto-payments are edited and deleted. */
export function ManageBillPay() {
  // Must stay a valid position in tabs, which has one entry.
  const [index, setIndex] = useState(0);
  const tabs = [{ key: 'managePayee', title: 'PAYEE', content: <ManageBillPayees /> }];

  return (
    <Container>
      <Tabs tabs={tabs} index={index} onIndexChange={setIndex} />
    </Container>
  );
}
