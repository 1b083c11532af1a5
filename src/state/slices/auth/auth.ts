import { errorMessages } from '@/shared/texts/texts';
import { actionTypes } from '../../actionTypes';
import { slice, stateOnly } from '../../slice';

const allowedAttempts = 3;

export const attemptsLeft = (failed: number) => Math.max(0, allowedAttempts - failed);

/** Says how many attempts are left, where the bank told how many were made. */
function lockOutText(attempts: unknown, say: (remaining: number) => string): string {
  return typeof attempts === 'number' && Number.isInteger(attempts)
    ? say(attemptsLeft(attempts))
    : errorMessages.invalidUsernameAndPassword;
}

/** Where the last login or logout stands. Usernames and passwords are never kept here. */
export const auth = slice(
  {
    state: actionTypes.LOGIN as string,
    error: null as string | null,
    sessionId: '',
    crmId: '',
  },
  {
    [actionTypes.LOGIN_REQUEST]: () => ({ error: null }),
    [actionTypes.BIOMETRIC_LOGIN_REQUEST]: () => ({ error: null }),
    [actionTypes.QUICK_SEND_LOGIN_REQUEST]: () => ({ error: null }),
    ...stateOnly(actionTypes.LOGIN_SUCCESS, actionTypes.BIOMETRIC_LOGIN_SUCCESS),
    [actionTypes.LOGOUT_SUCCESS]: (manner?: { readonly isSilent: boolean }) => ({
      error: manner?.isSilent ? null : errorMessages.logout,
    }),

    [actionTypes.LOGIN_NOT_ALLOWED]: () => ({ error: errorMessages.loginNotAllowed }),
    [actionTypes.LOGIN_DISABLED]: () => ({ error: errorMessages.accountDisabled }),
    [actionTypes.INVALID_USERNAME]: () => ({ error: errorMessages.invalidUsernameAndPassword }),
    [actionTypes.INVALID_PASSWORD]: (attempts: unknown) => ({
      error: lockOutText(
        attempts,
        remaining =>
          `Invalid username or password. You will be locked out after ${remaining} more failed login attempts.`,
      ),
    }),
    [actionTypes.INVALID_PASSWORD_BIOMETRIC]: (attempts: unknown) => ({
      error: lockOutText(
        attempts,
        remaining =>
          `Invalid password. You will be locked out after ${remaining} more failed attempts.`,
      ),
    }),
    [actionTypes.CLEAR_LOGIN_ERROR]: () => ({ error: null }),

    [actionTypes.SET_SESSION_ID]: (sessionId: string, { state }) => ({ state, sessionId }),
    [actionTypes.SET_CRM_ID]: (crmId: string, { state }) => ({ state, crmId }),
  },
);
