import { FlatList, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { Card } from '@/components/accountCard/Card';
import { AccountTag } from '@/components/accounts/AccountTag';
import { EmptyState } from '@/components/EmptyState';
import { formatBalance } from '@/shared/money/money';
import { isCard, numberOf } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { getFinacleAccounts, getPrimeAccounts } from '@/state/actions/accounts/getAccounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/rootReducer';
import { selectSavingsCheckings } from '@/state/selectors/accounts';
import type { Thunk } from '@/state/thunk';

type AccountListName = 'bankAccounts' | 'creditCards';

type Source = {
  readonly words: string;
  readonly selectAccounts: (state: AppState) => readonly Account[];
  readonly selectLoading: (state: AppState) => { isFetching: boolean; error: unknown };
  readonly load: () => Thunk<Promise<unknown>>;
};

const sources: Readonly<Record<AccountListName, Source>> = {
  bankAccounts: {
    words: 'Bank Accounts',
    selectAccounts: selectSavingsCheckings,
    selectLoading: ({ finacleAccounts }: AppState) => finacleAccounts,
    load: getFinacleAccounts,
  },
  creditCards: {
    words: 'Credit Cards',
    selectAccounts: ({ primeAccounts }: AppState) => primeAccounts.creditCards,
    selectLoading: ({ primeAccounts }: AppState) => primeAccounts,
    load: getPrimeAccounts,
  },
};

type Props = {
  readonly name: AccountListName;
  readonly chosen: Account | undefined;
  readonly onChoose: (account: Account) => void;
};

/** The accounts, or the cards, of which one is chosen. */
export function AccountList({ name, chosen, onChoose }: Props) {
  const dispatch = useAppDispatch();
  const { words, selectAccounts, selectLoading, load } = sources[name];
  const accounts = useAppSelector(selectAccounts);
  const { isFetching, error } = useAppSelector(selectLoading);

  const notice = error
    ? {
        primaryText: `Sorry, we could not get your ${words.toLowerCase()} right now.`,
        secondaryText: 'Please try again later.',
        button: { text: 'Retry', onPress: () => dispatch(load()) },
      }
    : { primaryText: `No ${words} Present` };

  return (
    <FlatList
      data={error ? [] : accounts}
      keyExtractor={numberOf}
      renderItem={({ item }) => (
        <Card
          {...slotsOf(item)}
          topRight="Available Balance"
          bottomRight={formatBalance(item.currency, item.availableBalance)}
          isSelected={chosen !== undefined && numberOf(item) === numberOf(chosen)}
          fullPress
          touchable
          onPress={() => onChoose(item)}
        />
      )}
      ListEmptyComponent={
        <EmptyState {...notice} icon={images.defaultEmptyStateIcon} isFetching={isFetching} />
      }
      contentContainerStyle={styles.list}
    />
  );
}

const slotsOf = (account: Account) =>
  isCard(account)
    ? { topLeft: account.cardType, bottomLeft: account.cardNumber }
    : {
        topLeft: <AccountTag type={account.accountType} alias={account.alias} />,
        bottomLeft: truncateString(account.accountNumber),
      };

const styles = StyleSheet.create({ list: { padding: PAGE_MARGIN } });
