import { formatBalance } from '@/shared/money/money';
import { getBalance, getBalanceTitle, isCard, numberOf } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import type { Account } from '@/shared/types/accounts';
import { AccountTag } from './AccountTag';
import { CardBrand } from './CardBrand';

/** What a `Card` shows of an account or a credit card: its name, its last digits and its balance. */
export const accountSlots = (account: Account) => ({
  topLeft: isCard(account) ? (
    <CardBrand cardType={account.cardType} productName={account.productName} />
  ) : (
    <AccountTag type={account.accountType} alias={account.alias} />
  ),
  topRight: getBalanceTitle(account),
  bottomLeft: truncateString(numberOf(account)),
  bottomRight: formatBalance(account.currency, getBalance(account)),
});
