import { Page } from '@/components/Page';
import { RecurringBillPaymentComponent } from './RecurringBillPaymentComponent';

/** The auto-payments as a screen of their own. */
export function RecurringBillPaymentContainer() {
  return (
    <Page>
      <RecurringBillPaymentComponent />
    </Page>
  );
}
