/*
 * Renders the part of the account that scrolls: the lower half of its card, its quick actions and
 * the head of its transactions. The kind of account decides the shape. Cards and ordinary bank
 * accounts get balances, switches and transactions, while loans and deposits get their terms. The
 * details may still be undefined, so each value read from them has a fallback, and a failed load
 * can be repeated from here.
 */
import { StyleSheet, View } from 'react-native';
import { SecondaryCardDetails } from '@/components/accountCard/SecondaryCardDetails';
import { RetryState } from '@/components/RetryState';
import { CreditCardState } from '@/shared/constants';
import { isCard, isLoanOrDeposit } from '@/shared/products/accounts';
import { getHeightPercentage } from '@/shared/theme/layout';
import { CARD_BORDER_RADIUS, card, PAGE_MARGIN } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { loadDetails } from '@/state/actions/accounts/openAccount';
import { useAppDispatch } from '@/state/hooks';
import { hasActions } from './actions/accountActions';
import { QuickActions } from './actions/QuickActions';
import { balanceRows } from './balanceRows';
import { useCreditCardSwitch } from './blocking/useCreditCardSwitch';
import { useDebitCardSwitch } from './blocking/useDebitCardSwitch';
import { OtherAccountDetails } from './OtherAccountDetails';
import { AccountTransactions } from './transactions/AccountTransactions';
import { type FilterCriterion, transactionsOf } from './transactions/TransactionListItem';
import type { KnownDetails } from './useKnownDetails';
import { useOfferedFeatures } from './useOfferedFeatures';

type Props = {
  readonly account: Account;
  readonly details: KnownDetails | undefined;
  readonly updateListFilter: (criterion: FilterCriterion) => void;
  readonly onListExpand: () => void;
};

/** What stands between the account's name and its transactions. */
export function AccountOverview({ account, details, updateListFilter, onListExpand }: Props) {
  const dispatch = useAppDispatch();
  const isAvailable = useOfferedFeatures();
  // Undefined until the card's balances are known. Until then the card does not count as blocked,
  // and its quick actions are offered accordingly.
  const status = details?.creditCardBalances?.status;
  // Called whatever the account or the features are, since hooks must run in the same order on
  // each render. Whether the feature is offered is only applied to the result, two lines on.
  const creditCardSwitch = useCreditCardSwitch(account, status);
  const switches = {
    creditCardBlockSwitch: isAvailable('blockCreditCard') ? creditCardSwitch : undefined,
    ...useDebitCardSwitch(account, isAvailable('blockDebitCard')),
  };
  // Loads all the details again, not just the transactions. Both places that report a failure
  // share it.
  const retry = () => dispatch(loadDetails(account));
  // Reported in one place only: within the transactions where the account has them, else by the
  // retry block at the end.
  const hasFailed = Boolean(details?.error);
  const isCreditCard = isCard(account);
  // The card test has to come first, because only the other accounts are asked for an accountType.
  // A card passes at once, a savings account passes as neither loan nor deposit, and an account of
  // type LOANS does not.
  const hasTransactions = isCreditCard || !isLoanOrDeposit(account.accountType);

  return (
    <>
      <View style={styles.lowerCard}>
        {hasTransactions ? (
          <SecondaryCardDetails
            keepsRoomForSwitch
            {...switches}
            listData={balanceRows(account, details)}
            hasLateValues
            onListExpand={onListExpand}
          />
        ) : (
          <OtherAccountDetails
            accountType={account.accountType}
            loanAccountDetails={details?.loanAccount}
            depositAccountDetails={details?.depositAccount}
          />
        )}
      </View>
      {hasActions(account) && (
        <QuickActions
          account={account}
          isBlocked={status === CreditCardState.Blocked}
          isAvailable={isAvailable}
        />
      )}
      {hasTransactions && (
        <AccountTransactions
          accountCurrency={account.currency}
          updateListFilter={updateListFilter}
          isCreditCard={isCreditCard}
          isListEmpty={transactionsOf(account, details).length === 0}
          isFetching={details?.isFetching ?? false}
          hasFailed={hasFailed}
          retryFetchingTransactions={retry}
        />
      )}
      {!hasTransactions && hasFailed && (
        <View style={styles.failed}>
          <RetryState
            noMarginTop
            primaryText="Unable To Retrieve Your Account Details"
            onRetry={retry}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The rest of the card whose upper part is the screen's header. It begins behind the foot of that.
  lowerCard: {
    ...card.default,
    ...card.shadow,
    borderBottomLeftRadius: CARD_BORDER_RADIUS,
    borderBottomRightRadius: CARD_BORDER_RADIUS,
    marginTop: -CARD_BORDER_RADIUS,
    marginHorizontal: PAGE_MARGIN,
    marginBottom: 15,
    paddingTop: CARD_BORDER_RADIUS,
    paddingBottom: 5,
  },
  failed: { paddingVertical: getHeightPercentage(45) },
});
