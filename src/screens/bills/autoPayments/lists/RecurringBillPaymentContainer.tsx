import { Container } from '@/components/Container';
import { Gradient } from '@/components/Gradient';
import { RecurringBillPaymentComponent } from './RecurringBillPaymentComponent';

/** The auto-payments as a screen of their own. */
export function RecurringBillPaymentContainer() {
  return (
    <Container>
      <Gradient size="small" />
      <RecurringBillPaymentComponent />
    </Container>
  );
}
