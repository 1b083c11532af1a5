import type { MerchantDetails } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** What one merchant wants to know of its payees: the one asked for last. */
export const getMerchantDetails = slice(
  { isFetching: false, error: null as unknown, merchantDetails: null as MerchantDetails | null },
  requestCases(actionTypes.Payees.GetMerchantDetails, (merchantDetails: MerchantDetails) => ({
    merchantDetails,
  })),
);
