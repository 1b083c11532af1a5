/*
 * Lists the accounts that can pay, savings and checking accounts before credit cards. The two
 * kinds come from separate parts of the store, whose loading and error states are merged here to
 * decide between an empty state and the list. The caller holds the choice and is told of a press.
 */
import { images } from '@/assets/images/images';
import { AccountChoiceCard } from '@/components/accounts/AccountChoiceCard';
import { AccountsRetryCard } from '@/components/accounts/AccountsRetryCard';
import { EmptyState } from '@/components/EmptyState';
import { keyOf } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { useAppSelector } from '@/state/hooks';
import { getEligibleAccountsForTransaction } from '@/state/selectors/accountChoices';
import { selectSavingsCheckings } from '@/state/selectors/accounts';

type Props = {
  /**
   * Compared by key and not by identity, so a freshly loaded copy of the same account still shows
   * as selected.
   */
  readonly selected: Account | undefined;
  readonly onCardPress: (account: Account) => void;
};

export function MobileTopUpSourceAccounts({ selected, onCardPress }: Props) {
  const bankAccounts = useAppSelector(selectSavingsCheckings);
  const creditCards = useAppSelector(state => state.primeAccounts.creditCards);
  const isFetching = useAppSelector(
    state => state.finacleAccounts.isFetching || state.primeAccounts.isFetching,
  );
  const hasFailed = useAppSelector(state =>
    Boolean(state.finacleAccounts.error || state.primeAccounts.error),
  );
  // Only the bank accounts go through the eligibility check; the cards are added as they are.
  const accounts = [...getEligibleAccountsForTransaction(bankAccounts), ...creditCards];

  // After a failure the list is drawn even when it is empty, so the retry cards have their place
  // and the customer is not told that there are no eligible accounts.
  if (accounts.length === 0 && !hasFailed) {
    return (
      <EmptyState
        isFetching={isFetching}
        primaryText="You don't have any eligible accounts from which a top-up can be done"
        image={images.noResultsFound}
        noMarginTop={!isFetching}
      />
    );
  }
  return (
    <>
      <AccountsRetryCard kind="bank" />
      <AccountsRetryCard kind="credit card" />
      {accounts.map(account => (
        <AccountChoiceCard
          key={keyOf(account)}
          account={account}
          showsAvailable
          isSelected={selected !== undefined && keyOf(account) === keyOf(selected)}
          onPress={() => onCardPress(account)}
        />
      ))}
    </>
  );
}
