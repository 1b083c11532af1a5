import type { CapitalMarketAccount, CapitalMarketListing } from '@/shared/types/investments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const capitalMarketAccounts = slice(
  {
    isFetching: false,
    error: null as unknown,
    investmentAccounts: [] as readonly CapitalMarketAccount[],
  },
  requestCases(actionTypes.CapitalMarketAccounts, (listing: CapitalMarketListing | null) => ({
    investmentAccounts: listOf(listing?.accounts),
  })),
);
