import { createSelector } from '@reduxjs/toolkit';
import type { Account } from '../../../shared/types/accounts';
import type { CapitalMarketAccount } from '../../../shared/types/investments';
import { getFinacleAccounts, getPrimeAccounts } from '../../../state/actions/accounts/getAccounts';
import { getCapitalMarketAccounts } from '../../../state/actions/accounts/investments';
import type { AppState } from '../../../state/rootReducer';
import { selectBankHoldings, selectLoans } from '../../../state/selectors/accounts';
import type { Thunk } from '../../../state/thunk';

/** Whatever the home screen lists. */
export type Holding = Account | CapitalMarketAccount;

export type AccountCategory = {
  readonly title: 'Bank Accounts' | 'Credit Cards' | 'Investments' | 'Loans';
  /** As messages name it: "Loading your bank accounts." */
  readonly subject: string;
  readonly accounts: readonly Holding[];
  readonly isFetching: boolean;
  readonly error: unknown;
  readonly load: () => Thunk<Promise<unknown>>;
};

type Loading = Pick<AccountCategory, 'isFetching' | 'error'>;

const standing = ({ isFetching, error }: Loading): Loading => ({ isFetching, error });

/** The customer's accounts in groups, in the order in which the home screen shows them. */
export const selectAccountCategories = createSelector(
  [
    selectBankHoldings,
    selectLoans,
    (state: AppState) => state.finacleAccounts,
    (state: AppState) => state.primeAccounts,
    (state: AppState) => state.capitalMarketAccounts,
  ],
  (bankHoldings, loans, finacle, prime, capitalMarket): readonly AccountCategory[] => [
    {
      title: 'Bank Accounts',
      subject: 'bank',
      accounts: bankHoldings,
      load: getFinacleAccounts,
      ...standing(finacle),
    },
    {
      title: 'Credit Cards',
      subject: 'credit card',
      accounts: prime.creditCards,
      load: getPrimeAccounts,
      ...standing(prime),
    },
    {
      title: 'Investments',
      subject: 'investment',
      accounts: capitalMarket.investmentAccounts,
      load: getCapitalMarketAccounts,
      ...standing(capitalMarket),
    },
    {
      title: 'Loans',
      subject: 'loan',
      accounts: loans,
      load: getFinacleAccounts,
      ...standing(finacle),
    },
  ],
);
