import type { TermsAndConditionsDocument, TermsMainSection } from '@/shared/types/auth';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

export const termsAndConditions = slice(
  { mainSections: [] as readonly TermsMainSection[], lastUpdated: '' },
  {
    [actionTypes.GET_TERMS_AND_CONDITIONS_SUCCESS]: (terms: TermsAndConditionsDocument | null) => ({
      mainSections: listOf(terms?.mainSections),
      lastUpdated: terms?.lastUpdated ?? '',
    }),
  },
);
