import { Container } from '@/components/Container';
import { HeaderBand } from '@/components/grounds/HeaderBand';
import { ManageBillPayees } from './ManageBillPayees';

/** The payees on a screen of their own, without the auto-payments. */
export function ManagePayees() {
  return (
    <Container>
      <HeaderBand />
      <ManageBillPayees />
    </Container>
  );
}
