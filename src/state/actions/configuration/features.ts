import type { FeatureName } from '@/shared/appFeatures';
import { PopupModal } from '@/shared/overlays';
import { actionTypes } from '../../actionTypes';
import { selectIsFeatureAvailable } from '../../selectors/features';
import type { Thunk } from '../../thunk';
import { isFetching } from '../global/global';
import { type Outcome, request } from '../request';

const loadToggles = request(
  {
    REQUEST: actionTypes.GET_TOGGLED_FEATURES_REQUEST,
    SUCCESS: actionTypes.GET_TOGGLED_FEATURES_SUCCESS,
    FAILURE: actionTypes.GET_TOGGLED_FEATURES_FAILURE,
  },
  api => api.getToggledFeatures(),
);

let latestLoad: Promise<unknown> | undefined;
let hasFailed = false;

export const getToggledFeatures = (): Thunk<Promise<Outcome<unknown>>> => async dispatch => {
  const load = dispatch(loadToggles());
  latestLoad = load;
  const outcome = await load;
  if (latestLoad === load) {
    latestLoad = undefined;
    hasFailed = !outcome.ok;
  }
  return outcome;
};

/** Whether a feature is switched on, for a press that may come before the bank has said so. */
export const checkFeature =
  (feature: FeatureName): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isOn = () => selectIsFeatureAvailable(getState(), feature);
    if (isOn()) return true;
    // An app that was started without a connection must not go on saying "unavailable".
    const load = latestLoad ?? (hasFailed && dispatch(getToggledFeatures()));
    if (!load) return false;

    dispatch(isFetching(true));
    await load;
    dispatch(isFetching(false));
    return isOn();
  };

/** Whether a feature is switched on; if not, the named dialog tells the customer. */
export const requireFeature =
  (feature: FeatureName, notice: string): Thunk<boolean> =>
  (_, getState) => {
    const isOn = selectIsFeatureAvailable(getState(), feature);
    if (!isOn) PopupModal.show(notice);
    return isOn;
  };

export const getAppFeaturesDetails = request(
  {
    REQUEST: actionTypes.GET_APP_FEATURES_DETAILS_REQUEST,
    SUCCESS: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS,
    FAILURE: actionTypes.GET_APP_FEATURES_DETAILS_FAILURE,
  },
  api => api.getAppFeaturesDetails(),
);
