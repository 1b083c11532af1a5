/*
 * Puts the payees and the auto-payments under tabs, and leaves the second tab out unless both of
 * its features are available.
 */
import { useState } from 'react';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { useIsFeatureAvailable } from '@/state/hooks';
import { ManageRecurringBillPayment } from '../../autoPayments/lists/ManageRecurringBillPayment';
import { ManageBillPayees } from './ManageBillPayees';

/**
 * Created once, outside the component, so a change of tab passes on the same elements instead of
 * new ones.
 */
const payees = { key: 'managePayee', title: 'PAYEE', content: <ManageBillPayees /> };
const autoPayments = {
  key: 'manageAutoPay',
  title: 'AUTO-PAYMENT',
  content: <ManageRecurringBillPayment />,
};

/** Where payees and auto-payments are edited and deleted. */
export function ManageBillPay() {
  const [index, setIndex] = useState(0);
  // Both hooks are called before their results are combined. Joined directly with `&&`, the second
  // would be skipped at times, which breaks React's rule of a constant hook order.
  const hasAutoPay = useIsFeatureAvailable('autoPay');
  const canEditDelete = useIsFeatureAvailable('autoPayEditDelete');

  return (
    <Container>
      <Tabs
        tabs={hasAutoPay && canEditDelete ? [payees, autoPayments] : [payees]}
        index={index}
        onIndexChange={setIndex}
      />
    </Container>
  );
}
