import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { SessionTimeout } from '@/shared/overlays';
import type { Thunk } from '../../thunk';
import { endLeftSession } from '../auth/endLeftSession';
import { watchSession } from '../watchSession';

let letGo = () => {};

/**
 * A session that Quick Send has opened from the login screen ends when the customer is back there.
 * Once it shows an account, it also runs out like any other.
 */
export const holdQuickSendSession =
  (lifetime: number): Thunk =>
  (dispatch, getState) => {
    const isLoggedOut = watchSession(getState);
    const openedAt = Date.now();
    let isTimed = false;

    letGo();
    letGo = router.moves.listen(() => {
      const scene = router.getCurrentRoute();
      if (isLoggedOut()) {
        letGo();
      } else if (scene === sceneNames.LOGIN) {
        letGo();
        void dispatch(endLeftSession());
      } else if (scene === sceneNames.ACCOUNT_DETAILS && !isTimed) {
        isTimed = true;
        SessionTimeout.reset(lifetime, openedAt);
      }
    });
  };
