import type { AnswerOf } from '@/networkRequests/BankApi';
import { compareTexts } from '@/shared/lists';
import { filterCategories } from '@/shared/products/payees';
import type { Merchant } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

/** Everybody who can be paid through the bank, by name. */
export const getMerchants = slice(
  {
    isFetching: false,
    error: null as unknown,
    merchants: [] as readonly Merchant[],
    categories: [] as readonly string[],
  },
  requestCases(actionTypes.Payees.GetMerchants, (answer: AnswerOf<'getMerchants'>) => {
    const merchants = [...listOf(answer)].sort((a, b) =>
      compareTexts(a.merchantName, b.merchantName),
    );
    return { merchants, categories: filterCategories(merchants) };
  }),
);
