import { createSelector } from '@reduxjs/toolkit';
import { platformOS } from '@/platform/platformOS';
import type { FeatureName } from '@/shared/appFeatures';
import type { ChatTopic } from '@/shared/types/liveChat';
import type { AppState } from '../rootReducer';

/** Whether the bank has switched a feature on for this system; off while it hasn't said so. */
export const selectIsFeatureAvailable = (
  { appFeatures }: Pick<AppState, 'appFeatures'>,
  feature: FeatureName,
): boolean =>
  appFeatures.toggledFeatures?.find(({ featureName }) => featureName === feature)?.[platformOS] ===
  true;

/** The same for what may be offered on a guess, because the bank refuses it where it is off. */
export const selectIsFeatureOffered = (
  state: Pick<AppState, 'appFeatures'>,
  feature: FeatureName,
): boolean =>
  state.appFeatures.toggledFeatures === null || selectIsFeatureAvailable(state, feature);

/** What holds where the bank's answer lacks a part. */
const defaults = {
  ach: { fee: 20, feeNote: '', startTime: '8:30:00.000', endTime: '15:00:00.000' },
  rtgs: { fee: 201.55, feeNote: '', startTime: '8:30:00.000', endTime: '14:30:00.000' },
  zav: { startTime: '5:00:00.000', endTime: '21:00:00.000' },
  liveChat: {
    startTime: '06:00:00.000',
    endTime: '22:00:00.000',
    chatTopics: [] as readonly ChatTopic[],
  },
  accountBalanceThreshold: 150_000,
};

const complete = <Fields extends object>(
  fallback: Fields,
  given: Partial<Fields> | undefined,
): Fields => ({
  ...fallback,
  ...Object.fromEntries(Object.entries(given ?? {}).filter(([, value]) => value != null)),
});

/** When transfers of each kind are processed, and what those to other banks cost. */
export const selectTransferTerms = createSelector(
  [(state: AppState) => state.appFeatures.appFeaturesDetails.transfers],
  transfers => ({
    ach: complete(defaults.ach, transfers?.ach),
    rtgs: complete(defaults.rtgs, transfers?.rtgs),
    zav: complete(defaults.zav, transfers?.zav),
  }),
);

/** The hours of the live chat, and what it can be asked about. */
export const selectLiveChatDetails = createSelector(
  [(state: AppState) => state.appFeatures.appFeaturesDetails.liveChat],
  liveChat => complete(defaults.liveChat, liveChat),
);

/** The balance in JMD up to which customers change their token by themselves. */
export const selectAccountBalanceThreshold = (state: AppState): number =>
  state.appFeatures.appFeaturesDetails.tokenSwitch?.accountBalanceThreshold ??
  defaults.accountBalanceThreshold;
