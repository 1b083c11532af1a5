import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTools } from '../../../components/tools';
import { onAppStateChange } from '../../../platform/appState';
import { sessionTimeoutEvents } from '../../../shared/overlays';
import { extendSession } from '../../../state/actions/auth/extendSession';
import { logout } from '../../../state/actions/auth/logout';
import { setRequestMadeStatus } from '../../../state/actions/global/global';
import { type SessionStep, sessionClock } from './sessionClock';

/** Ends the session in time, and extends it by itself for a customer who is using the app. */
export function useSessionWatch() {
  const { dispatch, getState } = useTools();
  const [isEnding, setIsEnding] = useState(false);
  const extensionAskedAt = useRef<number>(undefined);

  async function extend() {
    setIsEnding(false);
    extensionAskedAt.current = Date.now();
    await dispatch(extendSession());
    extensionAskedAt.current = undefined;
  }

  const takeStep = useEffectEvent((step: SessionStep) => {
    if (step === 'end') {
      dispatch(logout());
    } else if (step === 'warn') {
      setIsEnding(true);
    } else if (getState().global.requestMade) {
      void extend();
      dispatch(setRequestMadeStatus(false));
    }
  });

  useEffect(() => {
    const clock = sessionClock(step => takeStep(step));
    const stopListening = sessionTimeoutEvents.listen(event => {
      if ('stop' in event) {
        clock.stop();
        setIsEnding(false);
      } else {
        // The new lifetime began at the bank, however late its answer came.
        clock.restart(event.lifetime, extensionAskedAt.current);
      }
    });
    const stopWatchingApp = onAppStateChange(state => {
      if (state === 'active') clock.check();
    });
    return () => {
      clock.stop();
      stopListening();
      stopWatchingApp();
    };
  }, []);

  return { isEnding, extend, logOut: () => dispatch(logout()) };
}
