/*
 * Chooses how the open account is titled: a card by its brand and product name, any other account
 * by a tag that can open the nickname dialog.
 */
import { AccountTag } from '@/components/accounts/AccountTag';
import { CardBrand } from '@/components/accounts/CardBrand';
import { isCard } from '@/shared/products/accounts';
import type { Account, BankAccount } from '@/shared/types/accounts';
import { useNickname } from './actions/useNickname';

/** How the open account is called; the nickname can be changed here. */
export function AccountName({ account }: { readonly account: Account }) {
  return isCard(account) ? (
    <CardBrand cardType={account.cardType} productName={account.productName} />
  ) : (
    <BankAccountName account={account} />
  );
}

/**
 * A component of its own because it calls a hook, which must not run only for some accounts within
 * AccountName.
 */
const BankAccountName = ({ account }: { readonly account: BankAccount }) => (
  <AccountTag
    type={account.accountType}
    alias={account.alias}
    toggleNicknameModal={useNickname(account)}
  />
);
