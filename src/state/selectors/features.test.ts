import * as platform from '@/platform/platformOS';
import { actionTypes } from '../actionTypes';
import { rootReducer } from '../rootReducer';
import {
  selectAccountBalanceThreshold,
  selectIsFeatureAvailable,
  selectLiveChatDetails,
  selectTransferTerms,
} from './features';

const started = rootReducer(undefined, { type: '@@INIT' });

test.each(['ios', 'android'] as const)('a feature is off until it is on for %s', system => {
  jest.replaceProperty(platform, 'platformOS', system);
  const isAvailable = (toggles: unknown) =>
    selectIsFeatureAvailable(
      rootReducer(started, { type: actionTypes.GET_TOGGLED_FEATURES_SUCCESS, payload: toggles }),
      'transfers',
    );
  expect(selectIsFeatureAvailable(started, 'transfers')).toBe(false);
  expect(isAvailable([{ featureName: 'transfers', [system]: true }])).toBe(true);
  expect(
    isAvailable([
      { featureName: 'transfers', ios: system !== 'ios', android: system !== 'android' },
    ]),
  ).toBe(false);
});

test('what the bank leaves out of its details stays as the app knows it', () => {
  const state = rootReducer(started, {
    type: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS,
    payload: { transfers: { ach: { fee: 25, endTime: null } }, liveChat: { endTime: '20:00' } },
  });
  expect(selectTransferTerms(state)).toEqual({
    ...selectTransferTerms(started),
    ach: { fee: 25, feeNote: '', startTime: '8:30:00.000', endTime: '15:00:00.000' },
  });
  expect(selectLiveChatDetails(state)).toEqual({
    startTime: '06:00:00.000',
    endTime: '20:00',
    chatTopics: [],
  });
  expect(selectAccountBalanceThreshold(state)).toBe(150_000);
});
