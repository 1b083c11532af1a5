import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

export const clearSecuritySignUpState = creator(actionTypes.SetupRsaProfile.CLEAR);

/** Gives a token that was assigned without a PIN its PIN. */
export const setRsaPin = request(actionTypes.SetRsaPin, api => api.setRsaPin(), {
  loader: true,
  serverError: 'every',
});
