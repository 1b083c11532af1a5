import { Page } from '@/components/Page';
import { TransferAccountList } from './TransferAccountList';

/** A transfer's first step: the account that the money leaves. */
export function AccountSelector() {
  return (
    <Page>
      <TransferAccountList listType="account" selectionType="source" />
    </Page>
  );
}
