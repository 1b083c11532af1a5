import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Card } from '../../../components/accountCard/Card';
import { useSinglePress } from '../../../components/useSinglePress';
import { logEvent } from '../../../shared/analytics';
import { splitWords } from '../../../shared/strings';
import { card, color } from '../../../shared/theme';
import type { AppDispatch } from '../../../state/thunk';
import { AccountCard } from './AccountCard';
import type { AccountCategory, Holding } from './accountCategories';

type Props = {
  readonly category: AccountCategory;
  /** What else the bank has to offer on this subject. */
  readonly children?: ReactNode;
};

/** The accounts of one category, or why there are none. */
export function AccountCategoryBody({ category, children }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const { title, subject, accounts, isFetching, error, load } = category;
  const retry = useSinglePress(() => dispatch(load()));
  const isEmpty = accounts.length === 0;

  return (
    <>
      {children}
      {isEmpty && isFetching && (
        <Card
          topLeft={
            <View aria-busy style={styles.waiting}>
              <Text style={card.text.tertiary}>{`Loading your ${subject} accounts.`}</Text>
              <ActivityIndicator size="small" color={color.special.blue} />
            </View>
          }
        />
      )}
      {accounts.map(account => (
        <AccountCard
          key={keyOf(account)}
          account={account}
          onOpen={() => logEvent(`PRESSED_${splitWords(title).join('_').toUpperCase()}_CARD`)}
        />
      ))}
      {isEmpty && !isFetching && !error && <Card topRight={`No ${subject} accounts present.`} />}
      {Boolean(error) && (
        <Card
          topRight={`Error loading your ${subject} accounts. Tap to retry.`}
          touchable
          fullPress
          onPress={retry}
        />
      )}
    </>
  );
}

const keyOf = (account: Holding) =>
  'serialNumber' in account ? account.serialNumber : account.accountNumber;

const styles = StyleSheet.create({
  waiting: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
