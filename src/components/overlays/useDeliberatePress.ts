import { useState } from 'react';
import { doublePress } from './doublePress';

/** For what comes up under the finger: the second half of the double press that brought it doesn't count. */
export function useDeliberatePress(onPress: (() => void) | undefined): () => void {
  const [shownAt] = useState(() => performance.now());
  return () => {
    if (performance.now() - shownAt > doublePress) onPress?.();
  };
}
