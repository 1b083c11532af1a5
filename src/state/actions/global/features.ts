import { actionTypes } from '../../actionTypes';
import { request } from '../request';

export const getToggledFeatures = request(
  {
    REQUEST: actionTypes.GET_TOGGLED_FEATURES_REQUEST,
    SUCCESS: actionTypes.GET_TOGGLED_FEATURES_SUCCESS,
    FAILURE: actionTypes.GET_TOGGLED_FEATURES_FAILURE,
  },
  api => api.getToggledFeatures(),
);

export const getAppFeaturesDetails = request(
  {
    REQUEST: actionTypes.GET_APP_FEATURES_DETAILS_REQUEST,
    SUCCESS: actionTypes.GET_APP_FEATURES_DETAILS_SUCCESS,
    FAILURE: actionTypes.GET_APP_FEATURES_DETAILS_FAILURE,
  },
  api => api.getAppFeaturesDetails(),
);
