import { router } from '@/routing/router';
import type { Thunk } from '../../thunk';
import { endLeftSession } from '../auth/endLeftSession';

/** Back to the login from an early step. Whoever came back to it from the token's set-up has a session. */
export const leaveSignUp = (): Thunk<Promise<void>> => dispatch => {
  router.popToTop();
  return dispatch(endLeftSession());
};
