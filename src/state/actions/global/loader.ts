import type { Thunk } from '../../thunk';
import { watchSession } from '../watchSession';
import { isFetching } from './global';

/**
 * Covers the app until the work is done, its dialogs too: nothing in the work may wait for the customer.
 * Works that overlap share one loader, until the last has ended.
 */
export const behindLoader =
  <Result>(work: Thunk<Promise<Result>>): Thunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    dispatch(isFetching(true));
    try {
      return await dispatch(work);
    } finally {
      // A logout has taken the loader away, and what shows by now is another session's.
      if (!isLoggedOut()) dispatch(isFetching(false));
    }
  };
