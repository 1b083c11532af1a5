import { useRef } from 'react';

/** What a press does. If it returns a promise, the control is busy until that settles. */
export type PressHandler = () => unknown;

/** Leaves out every press made before the last one has been answered, also within the same moment. */
export function useSinglePress(onPress: PressHandler | undefined): () => void {
  const isBusy = useRef(false);

  return () => {
    if (isBusy.current) return;
    const answer = onPress?.();
    isBusy.current = true;
    Promise.resolve(answer).finally(() => {
      isBusy.current = false;
    });
  };
}
