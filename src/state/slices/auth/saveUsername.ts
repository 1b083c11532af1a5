import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const remembered = (username: string) => ({ username, isUsernameSaved: true });
const forgotten = () => ({ username: '', isUsernameSaved: false });

/** The username that this phone remembers, and whether it is to remember one. */
export const saveUsername = slice(
  {
    username: '',
    /** Null until the phone has looked. */
    isUsernameSaved: null as boolean | null,
  },
  {
    [actionTypes.SAVE_USERNAME_DECISION]: (isUsernameSaved: boolean) => ({ isUsernameSaved }),
    [actionTypes.GET_USERNAME_SUCCESS]: remembered,
    [actionTypes.GET_USERNAME_FAILURE]: forgotten,
    [actionTypes.SAVE_USERNAME_SUCCESS]: remembered,
    [actionTypes.REMOVE_USERNAME_SUCCESS]: forgotten,
  },
);
