import type { AnswerOf } from '@/networkRequests/BankApi';
import type { AppFeaturesDetails, FeatureToggle } from '@/shared/types/appFeatures';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

/** What the bank said of its features; the selectors know what holds where it said nothing. */
export const appFeatures = slice(
  {
    appFeaturesDetails: {} as AppFeaturesDetails,
    /** Null until the bank has told them. */
    toggledFeatures: null as readonly FeatureToggle[] | null,
  },
  {
    [actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS]: (
      details: AnswerOf<'getAppFeaturesDetails'>,
    ) => ({
      appFeaturesDetails: details ?? {},
    }),
    [actionTypes.GET_TOGGLED_FEATURES_SUCCESS]: (toggles: AnswerOf<'getToggledFeatures'>) => ({
      toggledFeatures: listOf(toggles),
    }),
  },
);
