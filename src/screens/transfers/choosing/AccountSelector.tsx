import { Container } from '@/components/Container';
import { Gradient } from '@/components/Gradient';
import { TransferAccountList } from './TransferAccountList';

/** A transfer's first step: the account that the money leaves. */
export function AccountSelector() {
  return (
    <Container>
      <Gradient size="small" />
      <TransferAccountList listType="account" selectionType="source" />
    </Container>
  );
}
