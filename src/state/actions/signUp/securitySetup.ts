import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { statusOf } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import {
  checkIfHardTokenRequested,
  checkIfTokenAssigned,
  lookForHardTokenRequest,
} from '../auth/checkToken';
import { changeAtBank } from '../changeAtBank';
import { serverError } from '../global/global';
import { request } from '../request';
import { watchSession } from '../watchSession';

const SecuritySetupError = { userNotFound: 'User ID not found' };

export const clearSecuritySignUpState = creator(actionTypes.SetupRsaProfile.CLEAR);

const askForRsaProfile = request(actionTypes.SetupRsaProfile, api => api.setupRsaProfile(), {
  loader: true,
});

/**
 * Makes a customer known to the bank's token service, and says whether they are. Where they may be
 * since an earlier attempt, a refusal is taken for a yes: it must not keep them from a token for good.
 * An outage is none.
 */
export const setupRsaProfile =
  ({ mayExist }: { readonly mayExist: boolean }): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(askForRsaProfile());
    if (outcome.ok || outcome.reason !== 'failed') return outcome.ok;
    const status = statusOf(outcome.error);
    if (mayExist && status.startsWith('4') && status !== '408') return true;
    dispatch(serverError());
    return false;
  };

/** For those who log in without a token that works: their enrolment may have broken off anywhere. */
export const resumeSecuritySetUp = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoggedOut = watchSession(getState);
  const hasProfile = await dispatch(setupRsaProfile({ mayExist: true }));
  if (hasProfile) await dispatch(lookForHardTokenRequest());
  if (isLoggedOut()) return;
  if (hasProfile) router.push(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
  else PopupModal.show('ResumeSecuritySetUp');
};

/** Gives a token that was assigned without a PIN its PIN. */
export const setRsaPin = changeAtBank<void>(actionTypes.SetRsaPin, api => api.setRsaPin(), {
  reload: checkIfTokenAssigned,
  isAnswerEnough: true,
  isMade: ({ securitySetup }) => securitySetup.token?.isPinSet === true,
  sensitive: false,
});

/** Returns the link that hands the new token to the authenticator app. */
export const assignSoftToken = request(actionTypes.AssignSoftToken, api => api.assignSoftToken(), {
  serverError: 'every',
});

const manner = { isAnswerEnough: true, explained: ['404', '409'], sensitive: false };

const orderToken = changeAtBank<void>(actionTypes.RequestHardToken, api => api.requestHardToken(), {
  ...manner,
  reload: lookForHardTokenRequest,
  looksAtConflict: false,
  isMade: ({ securitySetup }) => securitySetup.tokenRequest === true,
});

/** Orders a token that is collected at a branch, and says whether the bank took the order. */
export const requestHardToken = (): Thunk<Promise<boolean>> => async dispatch => {
  const outcome = await dispatch(orderToken());
  if (outcome.ok || outcome.reason !== 'failed') return outcome.ok;

  switch (statusOf(outcome.error)) {
    case '404':
      dispatch({
        type: actionTypes.RequestHardToken.FAILURE,
        payload: SecuritySetupError.userNotFound,
      });
      break;
    case '409':
      PopupModal.show('RequestHardTokenDuplicate');
      await dispatch(checkIfHardTokenRequested());
      break;
  }
  return false;
};

const assignToken = changeAtBank(
  actionTypes.AssignHardToken,
  (api, serialNumber: string) => api.assignHardToken(serialNumber),
  {
    ...manner,
    reload: checkIfTokenAssigned,
    isMade: ({ securitySetup }, serialNumber) =>
      securitySetup.token?.tokenSerialNumber === serialNumber,
  },
);

/** Makes a collected token the customer's, and says whether it did. */
export const assignHardToken =
  (serialNumber: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(assignToken(serialNumber));
    if (outcome.ok || outcome.reason !== 'failed') return outcome.ok;

    switch (statusOf(outcome.error)) {
      case '404':
        PopupSnackbar.refuse('Serial number not found.');
        break;
      case '409':
        PopupModal.show('AssignHardTokenDuplicate');
        break;
    }
    return false;
  };
