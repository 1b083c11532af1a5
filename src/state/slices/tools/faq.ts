import type { AnswerOf } from '@/networkRequests/BankApi';
import type { FaqCategory } from '@/shared/types/tools';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

export const faq = slice(
  { isFetching: false, categories: [] as readonly FaqCategory[] },
  {
    [actionTypes.GET_FAQ_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.GET_FAQ_SUCCESS]: (categories: AnswerOf<'getFaq'>) => ({
      isFetching: false,
      categories: listOf(categories),
    }),
    [actionTypes.GET_FAQ_FAILURE]: () => ({ isFetching: false }),
  },
);
