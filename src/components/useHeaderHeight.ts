import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far the scene's header reaches down from the top of the screen. */
export const useHeaderHeight = (): number => useSafeAreaInsets().top + 56;
