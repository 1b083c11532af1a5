import { useEffect, useEffectEvent, useState } from 'react';
import { useAppTools } from '@/components/appTools';
import { onAppStateChange } from '@/platform/device/appState';
import { sessionTimeoutEvents } from '@/shared/overlays';
import { setRequestMadeStatus } from '@/state/actions/global/global';
import { extendSession } from '@/state/actions/session/extendSession';
import { logout } from '@/state/actions/session/logout';
import { type SessionStep, sessionClock } from './sessionClock';

/** Ends the session in time, and extends it by itself for a customer who is using the app. */
export function useSessionWatch() {
  const { dispatch, getState } = useAppTools();
  const [isEnding, setIsEnding] = useState(false);

  async function extend() {
    setIsEnding(false);
    const outcome = await dispatch(extendSession());
    // The question had gone as if the session went on.
    if (!outcome.ok && outcome.reason === 'failed') setIsEnding(true);
  }

  const takeStep = useEffectEvent((step: SessionStep) => {
    if (step === 'end') {
      dispatch(logout());
    } else if (step === 'warn') {
      setIsEnding(true);
    } else if (getState().global.requestMade) {
      void dispatch(extendSession());
      dispatch(setRequestMadeStatus(false));
    }
  });

  useEffect(() => {
    const clock = sessionClock(step => takeStep(step));
    const stopListening = sessionTimeoutEvents.listen(event => {
      if ('stop' in event) {
        clock.stop();
        setIsEnding(false);
      } else if ('check' in event) {
        clock.check();
      } else {
        clock.restart(event);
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
