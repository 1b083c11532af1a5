import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';

export const clearLoginError = creator(actionTypes.CLEAR_LOGIN_ERROR);
export const invalidUsername = creator(actionTypes.INVALID_USERNAME);
export const loginNotAllowed = creator(actionTypes.LOGIN_NOT_ALLOWED);

/** The number of failed attempts decides what is said. */
export const invalidPassword = creator<number | undefined>(actionTypes.INVALID_PASSWORD);
export const invalidPasswordBiometric = creator<number | undefined>(
  actionTypes.INVALID_PASSWORD_BIOMETRIC,
);
