import {
  deleteDataFromAsyncStorage,
  getDataFromAsyncStorage,
  storeDataToAsyncStorage,
} from '@/shared/storage/storage';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

const usernameKey = 'username';

/** Reads the username that this phone remembers, if there is one. */
export const getUsername = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const username = await getDataFromAsyncStorage(usernameKey);
  const isFound = typeof username === 'string' && username !== '';
  // What the customer has chosen on the login screen by now stands.
  const { isUsernameSaved: choice } = getState().saveUsername;
  if (isFound && choice !== false) {
    dispatch({ type: actionTypes.GET_USERNAME_SUCCESS, payload: username });
  } else if (choice === null) {
    dispatch({ type: actionTypes.GET_USERNAME_FAILURE });
  }
};

const saveUsernameDecision = creator<boolean>(actionTypes.SAVE_USERNAME_DECISION);

/** Takes the customer's choice on the login screen. Forgetting doesn't wait for a login. */
export const rememberUsername =
  (isRemembered: boolean): Thunk =>
  dispatch => {
    dispatch(saveUsernameDecision(isRemembered));
    if (!isRemembered) void deleteDataFromAsyncStorage(usernameKey);
  };

/** Keeps or forgets the name of the customer who has logged in, as they chose. */
export const saveUsername =
  (username: string): Thunk =>
  (dispatch, getState) => {
    const { isUsernameSaved } = getState().saveUsername;
    if (isUsernameSaved) {
      void storeDataToAsyncStorage(usernameKey, username);
      dispatch({ type: actionTypes.SAVE_USERNAME_SUCCESS, payload: username });
    } else if (isUsernameSaved === false) {
      void deleteDataFromAsyncStorage(usernameKey);
      dispatch({ type: actionTypes.REMOVE_USERNAME_SUCCESS });
    }
  };
