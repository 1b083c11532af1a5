import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const failed = (error: unknown) => ({ error });

/** The username that this phone remembers, and whether it is to remember one. */
export const saveUsername = slice(
  { error: null as unknown, isUsernameSaved: null as boolean | null, username: '' },
  {
    [actionTypes.SAVE_USERNAME_DECISION]: (isUsernameSaved: boolean) => ({ isUsernameSaved }),
    [actionTypes.SAVE_USERNAME_SUCCESS]: () => ({ isUsernameSaved: true, error: null }),
    [actionTypes.SAVE_USERNAME_FAILURE]: failed,
    [actionTypes.REMOVE_USERNAME_SUCCESS]: () => ({ isUsernameSaved: false, username: '' }),
    [actionTypes.REMOVE_USERNAME_FAILURE]: failed,
    [actionTypes.GET_USERNAME_SUCCESS]: (username: string) => ({
      username,
      isUsernameSaved: true,
      error: null,
    }),
    [actionTypes.GET_USERNAME_FAILURE]: (error: unknown) => ({
      username: '',
      isUsernameSaved: false,
      error,
    }),
  },
);
