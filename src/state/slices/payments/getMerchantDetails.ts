import type { MerchantDetails } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

/** What one merchant wants to know of its payees: the one asked for last. */
export const getMerchantDetails = slice(
  { merchantDetails: null as MerchantDetails | null },
  {
    [actionTypes.Payees.GetMerchantDetails.SUCCESS]: (merchantDetails: MerchantDetails) => ({
      merchantDetails,
    }),
  },
);
