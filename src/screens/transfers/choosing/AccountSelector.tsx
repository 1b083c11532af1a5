import { Container } from '@/components/Container';
import { HeaderBand } from '@/components/grounds/HeaderBand';
import { TransferAccountList } from './TransferAccountList';

/** A transfer's first step: the account that the money leaves. */
export function AccountSelector() {
  return (
    <Container>
      <HeaderBand />
      <TransferAccountList listType="account" selectionType="source" />
    </Container>
  );
}
