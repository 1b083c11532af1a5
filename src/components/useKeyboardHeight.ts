import { useEffect, useState } from 'react';
import { onKeyboardHidden, onKeyboardShown } from '@/platform/keyboard/keyboard';

/** How much of the screen the phone's keyboard takes; 0 while it is hidden, and in a browser. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const stopListening = [onKeyboardShown(setHeight), onKeyboardHidden(() => setHeight(0))];
    return () => {
      for (const stop of stopListening) stop();
    };
  }, []);
  return height;
}
