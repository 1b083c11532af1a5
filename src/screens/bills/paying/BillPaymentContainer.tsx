/*
 * Shows the form for one-time payments and, where the autoPay feature is available, the recurring
 * payments as a second tab.
 */
import { useState } from 'react';
import { Container } from '@/components/Container';
import { Tabs } from '@/components/Tabs';
import { useIsFeatureAvailable } from '@/state/hooks';
import { RecurringBillPaymentComponent } from '../autoPayments/lists/RecurringBillPaymentComponent';
import { OneTimeBillPayment } from './OneTimeBillPayment';

/**
 * The tabs and their content elements are created once, outside the component. They stay the same
 * objects when the index changes, so React can skip drawing their content again.
 */
const oneTime = { key: 'oneTime', title: 'ONE TIME PAYMENT', content: <OneTimeBillPayment /> };
const auto = { key: 'auto', title: 'AUTO-PAYMENT', content: <RecurringBillPaymentComponent /> };

/** Bills to pay now, and those that pay themselves. */
export function BillPaymentContainer() {
  const [index, setIndex] = useState(0);
  const hasAutoPay = useIsFeatureAvailable('autoPay');

  return (
    <Container>
      <Tabs
        tabs={hasAutoPay ? [oneTime, auto] : [oneTime]}
        index={index}
        onIndexChange={setIndex}
      />
    </Container>
  );
}
