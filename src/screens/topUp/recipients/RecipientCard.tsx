/*
 * Lays a recipient out on the shared card: nickname and number on the left, carrier on the right.
 */
import { Card } from '@/components/accountCard/Card';
import type { CardChoice } from '@/components/manage/ManagedList';
import {
  getMobileNumberFromBillPayeeAccount,
  serviceProviderOf,
} from '@/shared/products/topUpRecipients';
import { toTitleCase } from '@/shared/texts/strings';
import type { BillPayee } from '@/shared/types/payments';

type Props = CardChoice & { readonly recipient: BillPayee };

/**
 * `choice` is spread last, so whatever the list passes in wins over the card's own props of the
 * same name.
 */
export function RecipientCard({ recipient, ...choice }: Props) {
  return (
    <Card
      topLeft={toTitleCase(recipient.payeeNickname)}
      topRight="Service Provider"
      topRightYields
      bottomLeft={getMobileNumberFromBillPayeeAccount(recipient)}
      bottomRight={serviceProviderOf(recipient)}
      fullPress
      touchable
      {...choice}
    />
  );
}
