import { useState, useSyncExternalStore } from 'react';
import { router } from '@/routing/router';
import { useHasPassed } from '../motion/useHasPassed';
import { openLayers, topLayers } from '../overlays/layers';

/** Whoever reads what has just come up needs a second. */
export const readingTime = 1000;

/** Whether this has stood still for a second, each time it appears, and was left alone. */
export function useStandstill() {
  const view = useSyncExternalStore(listen, readView);
  const [earlyPresses, setEarlyPresses] = useState(0);
  return {
    isStill: useHasPassed(readingTime, `${view} ${earlyPresses}`),
    /** For a press that comes before: whoever still presses hasn't read yet. */
    waitAnew: () => setEarlyPresses(earlyPresses + 1),
  };
}

/** The scene, and how much lies above it. */
const readView = () => `${router.getCurrentRoute()} ${openLayers.read().length + topLayers.read()}`;

function listen(listener: () => void) {
  const ends = [openLayers, topLayers, router.moves].map(changes => changes.listen(listener));
  return () => {
    for (const end of ends) end();
  };
}
