import { useSelector } from 'react-redux';
import { AccountTag } from '../../../components/accounts/AccountTag';
import { CardBrand } from '../../../components/accounts/CardBrand';
import type { Account, BankAccount } from '../../../shared/types/accounts';
import type { AppState } from '../../../state/rootReducer';
import { useNickname } from './actions/useNickname';

/** How the open account is called; the nickname can be changed here. */
export function AccountName({ account }: { readonly account: Account }) {
  return 'serialNumber' in account ? (
    <CardBrand cardType={account.cardType} productName={account.productName} />
  ) : (
    <BankAccountName account={account} />
  );
}

function BankAccountName({ account }: { readonly account: BankAccount }) {
  const openNickname = useNickname(account);
  const alias = useSelector(
    ({ accountAlias }: AppState) =>
      accountAlias.accountAliases.find(entry => entry.accountNumber === account.accountNumber)
        ?.alias,
  );
  return (
    <AccountTag
      type={account.accountType}
      alias={alias ?? account.alias}
      toggleNicknameModal={openNickname}
    />
  );
}
