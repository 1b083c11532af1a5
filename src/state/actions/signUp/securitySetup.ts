import { statusOf } from '@/shared/errors';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { checkIfTokenAssigned } from '../auth/checkToken';
import { serverError } from '../global/global';
import { request } from '../request';

const SecuritySetupError = { userNotFound: 'User ID not found' };

export const clearSecuritySignUpState = creator(actionTypes.SetupRsaProfile.CLEAR);

const blocking = { loader: true, serverError: 'every' } as const;

/** Makes a new customer known to the bank's token service. */
export const setupRsaProfile = request(
  actionTypes.SetupRsaProfile,
  api => api.setupRsaProfile(),
  blocking,
);

/** Gives a token that was assigned without a PIN its PIN. */
export const setRsaPin = request(actionTypes.SetRsaPin, api => api.setRsaPin(), blocking);

/** Answers with the link that hands the new token to the authenticator app. */
export const assignSoftToken = request(actionTypes.AssignSoftToken, api => api.assignSoftToken(), {
  serverError: 'every',
});

const orderToken = request(actionTypes.RequestHardToken, api => api.requestHardToken(), {
  loader: true,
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
      break;
    default:
      dispatch(serverError());
  }
  return false;
};

const assignToken = request(
  actionTypes.AssignHardToken,
  (api, serialNumber: string) => api.assignHardToken(serialNumber),
  { loader: true },
);

/** Makes a collected token the customer's, and says whether it did. */
export const assignHardToken =
  (serialNumber: string): Thunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(assignToken(serialNumber));
    if (outcome.ok) dispatch(checkIfTokenAssigned());
    if (outcome.ok || outcome.reason !== 'failed') return outcome.ok;

    switch (statusOf(outcome.error)) {
      case '404':
        PopupSnackbar.show('Serial number not found.', PopupSnackbar.Duration.MEDIUM);
        break;
      case '409':
        PopupModal.show('AssignHardTokenDuplicate');
        break;
      default:
        dispatch(serverError());
    }
    return false;
  };
