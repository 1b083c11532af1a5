import { router } from '@/routing/router';
import type { Thunk } from '../../thunk';
import { endLeftSession } from '../auth/endLeftSession';

/** Back to the login from an early step. No session may wait there for whoever holds the phone next. */
export const leaveSignUp = (): Thunk<Promise<void>> => dispatch => {
  router.popToTop();
  return dispatch(endLeftSession());
};
