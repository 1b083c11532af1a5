import { FlatList, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { AccountChoiceCard } from '@/components/accounts/AccountChoiceCard';
import { EmptyState } from '@/components/EmptyState';
import { numberOf } from '@/shared/products/accounts';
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
        <AccountChoiceCard
          account={item}
          showsAvailable
          isSelected={chosen !== undefined && numberOf(item) === numberOf(chosen)}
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

const styles = StyleSheet.create({ list: { padding: PAGE_MARGIN } });
