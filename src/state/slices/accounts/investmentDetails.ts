import type { AnswerOf } from '@/networkRequests/BankApi';
import type { InvestmentDetails } from '@/shared/types/investments';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const { CapitalMarketAccountDetails } = actionTypes;

/** The portfolio of one investment account; asking for another account forgets it. */
export const investmentDetails = slice(
  {
    /** Whose portfolio this is. */
    accountNumber: null as string | null,
    isFetching: false,
    error: null as unknown,
    investmentDetails: null as InvestmentDetails | null,
  },
  {
    ...requestCases(
      CapitalMarketAccountDetails,
      (investmentDetails: AnswerOf<'getInvestmentDetails'>) => ({
        investmentDetails,
      }),
    ),
    [CapitalMarketAccountDetails.REQUEST]: (accountNumber: string, state) => ({
      accountNumber,
      isFetching: true,
      error: null,
      investmentDetails: accountNumber === state.accountNumber ? state.investmentDetails : null,
    }),
  },
);
