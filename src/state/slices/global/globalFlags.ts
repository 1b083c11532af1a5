import type { AnswerOf } from '@/networkRequests/BankApi';
import type { AppUpdates } from '@/shared/types/appFeatures';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const noUpdates: AppUpdates = {};

const defaults = {
  /** Whether the sensor shall start by itself; null until the customer has chosen. */
  automaticBiometricAuthenticationStatus: null as boolean | null,
  biometryAuthenticationStatus: null as boolean | null,
  /** The phone's sensor: true stands for an Android fingerprint reader. */
  biometryType: null as 'FaceID' | 'TouchID' | true | null,
  isAutomaticBiometricAuthenticationUsed: false,
  isBeneficiaryFormChanged: false,
  isDeviceOnline: true,
  /** Null until the phone was looked at. */
  isDeviceRooted: null as boolean | null,
  /** Shows the full-screen loader, for as long as anything is being done behind it. */
  isFetching: false,
  worksBehindLoader: 0,
  isMainMenuNewBadgeVisible: false,
  /** Whether the bank was asked anything since the session was last extended. */
  requestMade: false,
  selectedStatementDate: '',
  serverError: false,
  transactionType: '',
  updates: noUpdates,
};

/** What concerns the whole app. */
export const globalFlags = slice(defaults, {
  [actionTypes.SET_BIOMETRY_AUTHENTICATION_STATUS]: (
    biometryAuthenticationStatus: boolean | null,
  ) => ({ biometryAuthenticationStatus }),
  [actionTypes.SET_AUTOMATIC_BIOMETRIC_AUTHENTICATION_STATUS]: (status: boolean | null) => ({
    automaticBiometricAuthenticationStatus: status,
  }),
  [actionTypes.SET_BIOMETRY_TYPE]: (biometryType: typeof defaults.biometryType) => ({
    biometryType,
  }),
  [actionTypes.AUTOMATIC_BIOMETRIC_AUTHENTICATION_USED]: () => ({
    isAutomaticBiometricAuthenticationUsed: true,
  }),
  [actionTypes.EDIT_BENEFICIARY_CHANGED]: (isBeneficiaryFormChanged: boolean) => ({
    isBeneficiaryFormChanged,
  }),
  [actionTypes.NETWORK_CONNECTIVITY_CHANGE]: (isDeviceOnline: boolean) => ({ isDeviceOnline }),
  [actionTypes.SET_ROOTED_STATUS]: (isDeviceRooted: boolean) => ({ isDeviceRooted }),
  [actionTypes.TOGGLE_IS_FETCHING]: (isBeginning: boolean, before) => {
    const worksBehindLoader = Math.max(0, before.worksBehindLoader + (isBeginning ? 1 : -1));
    return { worksBehindLoader, isFetching: worksBehindLoader > 0 };
  },
  [actionTypes.SET_IS_MAIN_MENU_NEW_BADGE_VISIBLE]: (isMainMenuNewBadgeVisible: boolean) => ({
    isMainMenuNewBadgeVisible,
  }),
  [actionTypes.SET_REQUEST_MADE_STATUS]: (requestMade: boolean) => ({ requestMade }),
  [actionTypes.GET_SELECTED_STATEMENT_DATE]: (selectedStatementDate: string) => ({
    selectedStatementDate,
  }),
  [actionTypes.SERVER_ERROR]: () => ({ serverError: true }),
  [actionTypes.CLEAR_SERVER_ERROR]: () => ({ serverError: false }),
  [actionTypes.SET_TRANSACTION_TYPE]: (transactionType: string) => ({ transactionType }),
  [actionTypes.CHECK_UPDATES_SUCCESS]: (updates: AnswerOf<'checkForUpdates'>) => ({
    updates: updates ?? noUpdates,
  }),

  // What is true of the phone stays true for the next customer.
  [actionTypes.LOGOUT_SUCCESS]: (
    manner: { readonly isSilent: boolean } | undefined,
    {
      automaticBiometricAuthenticationStatus,
      biometryAuthenticationStatus,
      biometryType,
      isDeviceOnline,
      isDeviceRooted,
      serverError,
    },
  ) => ({
    ...defaults,
    automaticBiometricAuthenticationStatus,
    biometryAuthenticationStatus,
    biometryType,
    isDeviceOnline,
    isDeviceRooted,
    // It may be why a session ends without a word.
    serverError: manner?.isSilent === true && serverError,
  }),
});
