import { formatBalance, unbroken } from '@/shared/money/money';
import { isCard, numberOf } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import type { Account } from '@/shared/types/accounts';

/** An account's type, or a card's product. */
export const kindOf = (account: Account): string =>
  isCard(account) ? account.productName : account.accountType;

/** "SAVINGS (•••1907)" */
export const withNumber = (name: string, account: Account): string =>
  `${name} (${truncateString(numberOf(account))})`;

/** "SAVINGS (•••1907) JMD 100.00", where no line breaks between the currency and its sum. */
export const withNumberAndBalance = (name: string, account: Account): string =>
  `${withNumber(name, account)} ${unbroken(formatBalance(account.currency, account.availableBalance))}`;
