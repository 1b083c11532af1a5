import type { AnswerOf } from '@/networkRequests/BankApi';
import type { CapitalMarketAccount } from '@/shared/types/investments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const capitalMarketAccounts = slice(
  {
    isFetching: false,
    error: null as unknown,
    investmentAccounts: [] as readonly CapitalMarketAccount[],
  },
  requestCases(
    actionTypes.CapitalMarketAccounts,
    (listing: AnswerOf<'getCapitalMarketAccounts'>) => ({
      investmentAccounts: listOf(listing?.accounts),
    }),
  ),
);
