import { watchScene } from '@/routing/watchScene';
import type { FeatureName } from '@/shared/appFeatures';
import { type DialogEntry, PopupModal } from '@/shared/overlays';
import { actionTypes } from '../../actionTypes';
import { selectIsFeatureAvailable } from '../../selectors/features';
import type { Thunk } from '../../thunk';
import { known, load } from '../load';

export const getToggledFeatures = load(
  {
    REQUEST: actionTypes.GET_TOGGLED_FEATURES_REQUEST,
    SUCCESS: actionTypes.GET_TOGGLED_FEATURES_SUCCESS,
    FAILURE: actionTypes.GET_TOGGLED_FEATURES_FAILURE,
  },
  api => api.getToggledFeatures(),
);

/** Whether any of these features is on, once the bank has said so; undefined while that can't be had. */
const askForFeature =
  (
    features: readonly FeatureName[],
    manner: { loader?: boolean },
  ): Thunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const isTold = getState().appFeatures.toggledFeatures !== null;
    if (!isTold && !(await dispatch(known(getToggledFeatures, manner))).ok) return undefined;
    return features.some(feature => selectIsFeatureAvailable(getState(), feature));
  };

/** Whether a feature is on, for what nobody has pressed. */
export const checkFeature =
  (feature: FeatureName): Thunk<Promise<boolean>> =>
  async dispatch =>
    (await dispatch(askForFeature([feature], {}))) === true;

/**
 * For a press: whether any of these features is on. If none is, the dialog says so. False also for
 * customers who have left the scene while the bank was asked.
 */
export const requireFeature =
  (features: FeatureName | readonly FeatureName[], notice: DialogEntry): Thunk<Promise<boolean>> =>
  async dispatch => {
    const hasLeft = watchScene();
    const isOn = await dispatch(askForFeature([features].flat(), { loader: true }));
    if (hasLeft()) return false;
    if (isOn === false) PopupModal.show(notice);
    return isOn === true;
  };

export const getAppFeaturesDetails = load(
  {
    REQUEST: actionTypes.GET_APP_FEATURES_DETAILS_REQUEST,
    SUCCESS: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS,
    FAILURE: actionTypes.GET_APP_FEATURES_DETAILS_FAILURE,
  },
  api => api.getAppFeaturesDetails(),
);
