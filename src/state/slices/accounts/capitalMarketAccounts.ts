import type { CapitalMarketAccount, CapitalMarketListing } from '../../../shared/types/investments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

const { CapitalMarketAccounts } = actionTypes;

export const capitalMarketAccounts = slice(
  {
    isFetching: false,
    error: null as unknown,
    investmentAccounts: [] as readonly CapitalMarketAccount[],
  },
  {
    ...requestCases(CapitalMarketAccounts, (listing: CapitalMarketListing | null) => ({
      investmentAccounts: listOf(listing?.accounts),
    })),
    [CapitalMarketAccounts.REQUEST]: () => ({ isFetching: true, error: null }),
  },
);
