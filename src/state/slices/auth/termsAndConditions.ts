import type { AnswerOf } from '@/networkRequests/BankApi';
import type { TermsMainSection } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

export const termsAndConditions = slice(
  { mainSections: [] as readonly TermsMainSection[], lastUpdated: '' },
  {
    [actionTypes.GET_TERMS_AND_CONDITIONS_SUCCESS]: (terms: AnswerOf<'getTermsAndConditions'>) => ({
      mainSections: listOf(terms?.mainSections),
      lastUpdated: terms?.lastUpdated ?? '',
    }),
  },
);
