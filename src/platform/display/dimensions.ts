import { Dimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

export type Size = { width: number; height: number };

const { width, height } = Dimensions.get('window');

/** The space the app had when it started: the theme's measures keep to it. */
export const dimensions: Size = { width, height };

/** The space the app has now: a split screen, an unfolded phone or a turned tablet changes it. */
export function useDimensions(): Size {
  const { width, height } = useSafeAreaFrame();
  return { width, height };
}
