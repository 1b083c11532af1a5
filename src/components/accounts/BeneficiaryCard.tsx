import { nicknameTitle } from '@/shared/products/nicknames';
import { accountNumberOf, nicknameOf } from '@/shared/products/transfers';
import { truncateString } from '@/shared/texts/masks';
import type { AnyBeneficiary } from '@/shared/types/transfers';
import { Card } from '../accountCard/Card';
import type { CardChoice } from '../manage/ManagedList';

type Props = CardChoice & {
  readonly beneficiary: AnyBeneficiary;
  /** Stands in place of the usual form of the nickname. */
  readonly title?: string;
  readonly testID?: string;
};

/** A beneficiary, as one of several to choose from. */
export const BeneficiaryCard = ({ beneficiary, title, ...choice }: Props) => (
  <Card
    topLeft={title ?? nicknameTitle(nicknameOf(beneficiary))}
    topRight={truncateString(accountNumberOf(beneficiary))}
    fullPress
    touchable
    {...choice}
  />
);
