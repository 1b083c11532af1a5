import type { AppUpdates } from '@/shared/types/appFeatures';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const setSelectedStatementDate = creator<string>(actionTypes.GET_SELECTED_STATEMENT_DATE);
export const networkConnectivityChanged = creator<boolean>(actionTypes.NETWORK_CONNECTIVITY_CHANGE);
export const setBiometryType = creator<'FaceID' | 'TouchID' | true | null>(
  actionTypes.SET_BIOMETRY_TYPE,
);
export const setBiometryAuthenticationStatus = creator<boolean | null>(
  actionTypes.SET_BIOMETRY_AUTHENTICATION_STATUS,
);
export const setAutomaticBiometricAuthenticationStatus = creator<boolean | null>(
  actionTypes.SET_AUTOMATIC_BIOMETRIC_AUTHENTICATION_STATUS,
);
export const automaticBiometricAuthenticationFeatureUsed = creator(
  actionTypes.AUTOMATIC_BIOMETRIC_AUTHENTICATION_USED,
);
export const setIsMainMenuBadgeVisible = creator<boolean>(
  actionTypes.SET_IS_MAIN_MENU_NEW_BADGE_VISIBLE,
);
export const serverError = creator(actionTypes.SERVER_ERROR);
export const clearServerError = creator(actionTypes.CLEAR_SERVER_ERROR);
export const isFetching = creator<boolean>(actionTypes.TOGGLE_IS_FETCHING);
export const isEditBeneficiaryFormChanged = creator<boolean>(actionTypes.EDIT_BENEFICIARY_CHANGED);
export const setTransactionType = creator<string>(actionTypes.SET_TRANSACTION_TYPE);
export const setRequestMadeStatus = creator<boolean>(actionTypes.SET_REQUEST_MADE_STATUS);
export const setRootedStatus = creator<boolean>(actionTypes.SET_ROOTED_STATUS);
export const getUpdatesSuccess = creator<AppUpdates>(actionTypes.CHECK_UPDATES_SUCCESS);
