import { useEffect, useEffectEvent } from 'react';

/** Calls `onOver` once when `shown` has been there for its time; something else shown starts anew. */
export function useTimeLimit(shown: unknown, duration: number, onOver: () => void) {
  const end = useEffectEvent(onOver);

  useEffect(() => {
    if (!shown || !Number.isFinite(duration)) return;
    const timer = setTimeout(() => end(), duration);
    return () => clearTimeout(timer);
  }, [shown, duration]);
}
