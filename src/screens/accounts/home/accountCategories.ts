import { createSelector } from '@reduxjs/toolkit';
import type { Account } from '@/shared/types/accounts';
import type { CapitalMarketAccount } from '@/shared/types/investments';
import { getFinacleAccounts, getPrimeAccounts } from '@/state/actions/accounts/getAccounts';
import { getCapitalMarketAccounts } from '@/state/actions/accounts/investments';
import type { AppState } from '@/state/rootReducer';
import { selectBankHoldings, selectLoans } from '@/state/selectors/accounts';
import type { Thunk } from '@/state/thunk';

/** Whatever the home screen lists. */
export type Holding = Account | CapitalMarketAccount;

export const isPortfolio = (holding: Holding): holding is CapitalMarketAccount =>
  'accountNames' in holding;

type Subject = {
  readonly title: string;
  /** As messages name it: "Loading your bank accounts." */
  readonly subject: string;
  readonly load: () => Thunk<Promise<unknown>>;
};

type Loading = { readonly isFetching: boolean; readonly error: unknown };

export type AccountCategory = Subject & Loading & { readonly accounts: readonly Holding[] };

export type CategorySelector = (state: AppState) => AccountCategory;

const category = (
  subject: Subject,
  selectAccounts: (state: AppState) => readonly Holding[],
  selectLoading: (state: AppState) => Loading,
): CategorySelector =>
  createSelector([selectAccounts, selectLoading], (accounts, { isFetching, error }) => ({
    ...subject,
    accounts,
    isFetching,
    error,
  }));

export const selectBankAccountsCategory = category(
  { title: 'Bank Accounts', subject: 'bank', load: getFinacleAccounts },
  selectBankHoldings,
  state => state.finacleAccounts,
);

export const selectCreditCardsCategory = category(
  { title: 'Credit Cards', subject: 'credit card', load: getPrimeAccounts },
  state => state.primeAccounts.creditCards,
  state => state.primeAccounts,
);

export const selectInvestmentsCategory = category(
  { title: 'Investments', subject: 'investment', load: getCapitalMarketAccounts },
  state => state.capitalMarketAccounts.investmentAccounts,
  state => state.capitalMarketAccounts,
);

export const selectLoansCategory = category(
  { title: 'Loans', subject: 'loan', load: getFinacleAccounts },
  selectLoans,
  state => state.finacleAccounts,
);
