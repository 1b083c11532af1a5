import { Container } from '@/components/Container';
import { Gradient } from '@/components/Gradient';
import { ManageBillPayees } from './ManageBillPayees';

/** The payees on a screen of their own, without the auto-payments. */
export function ManagePayees() {
  return (
    <Container>
      <Gradient size="small" />
      <ManageBillPayees />
    </Container>
  );
}
