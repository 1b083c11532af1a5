import type { FaqCategory } from '@/shared/types/tools';
import { requestTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const faq = slice(
  { isFetching: false, error: null as unknown, categories: [] as readonly FaqCategory[] },
  requestCases(requestTypes('GET_FAQ'), (categories: readonly FaqCategory[]) => ({
    categories: listOf(categories),
  })),
);
