import { formatMoney } from '@/shared/money/money';
import { getBalance, getBalanceTitle, isCard, numberOf } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import type { Account } from '@/shared/types/accounts';
import { Card } from '../accountCard/Card';
import type { CardChoice } from '../manage/ManagedList';
import { AccountTag } from './AccountTag';
import { CardBrand } from './CardBrand';

type Props = CardChoice & {
  readonly account: Account;
  /** Tells what can be spent, in place of the account's balance. */
  readonly showsAvailable?: boolean;
  readonly accessibilityLabel?: string;
};

/** An account or a credit card, as one of several to choose from. */
export function AccountChoiceCard({ account, showsAvailable = false, ...choice }: Props) {
  const isAvailable = showsAvailable || isCard(account);
  const balance = isAvailable ? account.availableBalance : getBalance(account);

  return (
    <Card
      topLeft={
        isCard(account) ? (
          <CardBrand cardType={account.cardType} productName={account.productName} />
        ) : (
          <AccountTag type={account.accountType} alias={account.alias} />
        )
      }
      topRight={isAvailable ? 'Available Balance' : getBalanceTitle(account)}
      topRightYields
      bottomLeft={truncateString(numberOf(account))}
      bottomRight={`${account.currency} ${formatMoney(balance, true)}`}
      fullPress
      touchable
      {...choice}
    />
  );
}
