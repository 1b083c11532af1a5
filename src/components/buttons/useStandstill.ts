import { useState, useSyncExternalStore } from 'react';
import { router } from '@/routing/router';
import { useHasPassed } from '../motion/useHasPassed';
import { openLayers, topLayers } from '../overlays/layers';

/** Whoever reads what has just come up needs a second, */
export const readingTime = 1000;
/** and whoever still presses there hasn't read it yet. */
const patience = 500;

/**
 * For what moves money at once and for what leads away from its outcome: that stays disabled until it
 * has stood still for a second, each time it appears, and no hasty finger goes on pressing there. The
 * handlers belong to the view around it.
 */
export function useStandstill() {
  const view = useSyncExternalStore(listen, readView);
  const [touches, setTouches] = useState(0);
  const hasStood = useHasPassed(readingTime, view);
  const isLeftAlone = useHasPassed(patience, touches);
  const isStill = hasStood && isLeftAlone;

  return {
    isStill,
    touchHandlers: {
      onStartShouldSetResponderCapture() {
        if (!isStill) setTouches(touches + 1);
        return false;
      },
    },
  };
}

/** What lies above it, or did. */
const readView = () => `${router.getCurrentRoute()} ${openLayers.read().length + topLayers.read()}`;

function listen(listener: () => void) {
  const ends = [openLayers, topLayers, router.moves].map(changes => changes.listen(listener));
  return () => {
    for (const end of ends) end();
  };
}
