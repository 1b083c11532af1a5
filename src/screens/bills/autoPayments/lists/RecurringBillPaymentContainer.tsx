import { Container } from '@/components/Container';
import { HeaderBand } from '@/components/grounds/HeaderBand';
import { RecurringBillPaymentComponent } from './RecurringBillPaymentComponent';

/** The auto-payments as a screen of their own. */
export function RecurringBillPaymentContainer() {
  return (
    <Container>
      <HeaderBand />
      <RecurringBillPaymentComponent />
    </Container>
  );
}
