import { filterCategories } from '@/shared/products/payees';
import type { Merchant } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** Everybody who can be paid through the bank. */
export const getMerchants = slice(
  {
    isFetching: false,
    error: null as unknown,
    merchants: [] as readonly Merchant[],
    categories: [] as readonly string[],
  },
  requestCases(actionTypes.Payees.GetMerchants, (answer: readonly Merchant[]) => {
    const merchants = listOf(answer);
    return { merchants, categories: filterCategories(merchants) };
  }),
);
