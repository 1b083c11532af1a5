import type { InvestmentDetails } from '../../../shared/types/investments';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

const { CapitalMarketAccountDetails } = actionTypes;

/** The portfolio of one investment account. */
export const investmentDetails = slice(
  {
    isFetching: false,
    error: null as unknown,
    investmentDetails: null as InvestmentDetails | null,
  },
  {
    ...requestCases(CapitalMarketAccountDetails, (investmentDetails: InvestmentDetails) => ({
      investmentDetails,
    })),
    [CapitalMarketAccountDetails.REQUEST]: () => ({ isFetching: true, error: null }),
  },
);
