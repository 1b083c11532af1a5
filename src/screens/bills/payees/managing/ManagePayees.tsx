import { Page } from '@/components/Page';
import { ManageBillPayees } from './ManageBillPayees';

/** The payees on a screen of their own, without the auto-payments. */
export function ManagePayees() {
  return (
    <Page>
      <ManageBillPayees />
    </Page>
  );
}
