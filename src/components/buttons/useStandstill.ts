import { useEffect, useState, useSyncExternalStore } from 'react';
import { router } from '@/routing/router';
import { openLayers, topLayers } from '../overlays/layers';
import { finger, rest } from './finger';

/** Whoever reads what has just come up needs a second. */
export const readingTime = 1000;
/** Whoever touches sooner what has just come up hasn't seen it yet. */
const reactionTime = 400;
/** After a touch that may be half of a double press. Whoever presses twice a second is heard. */
const breath = 450;

/**
 * Whether this has stood still for a second, each time it appears. A finger that had set out before, for
 * what was there then, must also rest, however long it goes on; any other need only wait for a second
 * after a touch that came too early.
 */
export function useStandstill(): boolean {
  const view = useSyncExternalStore(listen, readView);
  const [settled, setSettled] = useState<string>();

  useEffect(() => {
    const appeared = performance.now();
    const settle = () => setSettled(view);
    let timer = setTimeout(settle, readingTime);
    const stopFollowing = finger.listen(() => {
      const { began, latest } = finger.read();
      const mustRest = began < appeared || latest < appeared + reactionTime;
      const pause = mustRest ? rest : breath;
      clearTimeout(timer);
      timer = setTimeout(settle, Math.max(pause, appeared + readingTime - latest));
    });
    return () => {
      clearTimeout(timer);
      stopFollowing();
      setSettled(undefined);
    };
  }, [view]);

  return settled === view;
}

/** The scene, and how much lies above it. */
function readView() {
  const covering = openLayers.read().filter(layer => !layer.isClosing);
  return `${router.getCurrentRoute()} ${covering.length + topLayers.read()}`;
}

function listen(listener: () => void) {
  const ends = [openLayers, topLayers, router.moves].map(changes => changes.listen(listener));
  return () => {
    for (const end of ends) end();
  };
}
