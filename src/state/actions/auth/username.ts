import {
  deleteDataFromAsyncStorage,
  getDataFromAsyncStorage,
  storeDataToAsyncStorage,
} from '../../../shared/storage';
import { creator } from '../../action';
import { actionTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';

const usernameKey = 'username';

/** Whether this phone is to remember the username. */
export const saveUsernameDecision = creator<boolean>(actionTypes.SAVE_USERNAME_DECISION);

/** Reads the username that this phone remembers; empty when there is none. */
export const getUsername = (): Thunk<Promise<string>> => async dispatch => {
  const username = await getDataFromAsyncStorage(usernameKey);
  if (typeof username === 'string' && username) {
    dispatch({ type: actionTypes.GET_USERNAME_SUCCESS, payload: username });
    return username;
  }
  dispatch({ type: actionTypes.GET_USERNAME_FAILURE, payload: 'No username has been saved.' });
  return '';
};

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
    const { isUsernameSaved, username: saved, error } = getState().saveUsername;
    const isStored = error === null;

    if (isUsernameSaved && (!isStored || username !== saved)) {
      void storeDataToAsyncStorage(usernameKey, username);
      dispatch({ type: actionTypes.SAVE_USERNAME_SUCCESS });
    } else if (isUsernameSaved === false && isStored) {
      void deleteDataFromAsyncStorage(usernameKey);
      dispatch({ type: actionTypes.REMOVE_USERNAME_SUCCESS });
    }
  };
