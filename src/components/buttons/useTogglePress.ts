import { doublePress } from '../overlays/doublePress';
import { useSinglePress } from './useSinglePress';

/** For what opens and closes: the second half of a double press would undo the first. */
export const useTogglePress = (onPress: () => void) =>
  useSinglePress(() => {
    onPress();
    return new Promise(resolve => setTimeout(resolve, doublePress));
  });
