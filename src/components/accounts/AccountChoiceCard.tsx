import { formatBalance } from '@/shared/money/money';
import type { Account } from '@/shared/types/accounts';
import { Card } from '../accountCard/Card';
import type { CardChoice } from '../manage/ManagedList';
import { accountSlots } from './accountSlots';

type Props = CardChoice & {
  readonly account: Account;
  /** Tells what can be spent, in place of the account's balance. */
  readonly showsAvailable?: boolean;
  readonly accessibilityLabel?: string;
};

/** An account or a credit card, as one of several to choose from. */
export function AccountChoiceCard({ account, showsAvailable = false, ...choice }: Props) {
  const available = {
    topRight: 'Available Balance',
    bottomRight: formatBalance(account.currency, account.availableBalance),
  };

  return (
    <Card
      {...accountSlots(account)}
      {...(showsAvailable && available)}
      topRightYields
      fullPress
      touchable
      {...choice}
    />
  );
}
