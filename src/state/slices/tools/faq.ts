import type { FaqCategory } from '@/shared/types/tools';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

export const faq = slice(
  { categories: [] as readonly FaqCategory[] },
  {
    [actionTypes.GET_FAQ_SUCCESS]: (categories: readonly FaqCategory[]) => ({
      categories: listOf(categories),
    }),
  },
);
