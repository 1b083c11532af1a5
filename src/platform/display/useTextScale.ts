import { useWindowDimensions } from 'react-native';

/** By how much the phone's settings enlarge text: 1 at the usual size. */
export const useTextScale = (): number => useWindowDimensions().fontScale;
