/*
 * Lists the customer's bank accounts as cards for either side of a transfer, and puts the tapped
 * one into the store. `selectionType` decides both which accounts are listed and which field of
 * `transfer` a tap changes. The cards read the current choice from the store themselves, so it
 * outlasts a visit to another scene, and the list needs no state of its own. Loading and its
 * failure come from `finacleAccounts`, which pulling down loads again.
 */
import { FlatList, StyleSheet, Text } from 'react-native';
import { AccountChoiceCard } from '@/components/accounts/AccountChoiceCard';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import type { AccountType } from '@/shared/constants';
import { bank } from '@/shared/links/bank';
import { formatKnownMoney } from '@/shared/money/money';
import { getBalance } from '@/shared/products/accounts';
import { isSameDestination } from '@/shared/products/transfers';
import { lastFourOf } from '@/shared/texts/masks';
import { PAGE_MARGIN, spacing, text } from '@/shared/theme/theme';
import type { BankAccount } from '@/shared/types/accounts';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getSortedAccountsList } from '@/state/selectors/accountChoices';
import { selectBankAccounts } from '@/state/selectors/accounts';
import { chooseDestination, chooseSource } from './choices';

const noAccountMessage = `There are no other accounts available to display. Please visit any of our branches or our website at ${bank.website} to open a new account.`;

type Props = { readonly selectionType: AccountType };

/** The customer's accounts that can send money, or get it from the chosen source. */
export function TransferAccountCards({ selectionType }: Props) {
  const dispatch = useAppDispatch();
  const isSource = selectionType === 'source';
  const { isFetching, error } = useAppSelector(state => state.finacleAccounts);
  const bankAccounts = useAppSelector(selectBankAccounts);
  // Null while choosing the source, so the list of sources neither depends on an earlier choice
  // nor renders again when it changes. For a destination, the chosen source is what the list is
  // worked out from.
  const sourceAccount = useAppSelector(({ transfer }) =>
    isSource ? null : transfer.sourceAccount,
  );
  // Credit cards are kept out twice over, by the empty list and by `withCards`; both would have to
  // change to offer them.
  const accounts = getSortedAccountsList({
    creditCards: [],
    bankAccounts,
    sourceAccount,
    side: selectionType,
    withCards: false,
  });

  // That there are no accounts is said only once a load has ended without an error, or it would be
  // claimed too early. The spinner shows only while there is nothing listed, so a reload over
  // existing cards runs without it.
  return (
    <FlatList
      data={accounts}
      keyExtractor={account => account.accountNumber}
      renderItem={({ item }) => <AccountChoice account={item} isSource={isSource} />}
      ListHeaderComponent={AccountsRetryCard}
      ListEmptyComponent={
        isFetching || error ? undefined : <Text style={styles.none}>{noAccountMessage}</Text>
      }
      refreshControl={
        <PullToRefresh
          refreshing={isFetching && accounts.length === 0}
          onRefresh={() => dispatch(getFinacleAccounts())}
        />
      }
      contentContainerStyle={styles.cards}
    />
  );
}

type ChoiceProps = { readonly account: BankAccount; readonly isSource: boolean };

/**
 * Works out its own selection as a boolean, so a new choice renders only the cards whose answer
 * changes, not the whole list.
 */
function AccountChoice({ account, isSource }: ChoiceProps) {
  const dispatch = useAppDispatch();
  const { accountNumber, accountType, currency } = account;
  const isSelected = useAppSelector(({ transfer }) =>
    isSameDestination(isSource ? transfer.sourceAccount : transfer.destinationAccount, account),
  );
  const balance = formatKnownMoney(getBalance(account), true);

  // The last four digits are spread apart, `7745` becoming `7 7 4 5`, so that a screen reader
  // speaks them one by one and not as a number in the thousands.
  return (
    <AccountChoiceCard
      account={account}
      accessibilityLabel={[
        isSource ? `SOURCE ${accountType} ACCOUNT` : 'DESTINATION',
        'THE ACCOUNT NUMBER ENDING WITH',
        [...lastFourOf(accountNumber)].join(' '),
        `WITH BALANCE ${balance} ${currency}`,
      ].join('\n')}
      isSelected={isSelected}
      onPress={() => dispatch(isSource ? chooseSource(account) : chooseDestination(account))}
    />
  );
}

const styles = StyleSheet.create({
  cards: { padding: PAGE_MARGIN },
  none: {
    ...text.body.secondary.grey,
    ...text.decoration.italic,
    padding: spacing.xlarge,
    textAlign: 'center',
  },
});
