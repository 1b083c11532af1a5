import { platformOS } from '@/platform/platformOS';
import { useKeyboardHeight } from '../useKeyboardHeight';

/**
 * Whether an iPhone's keyboard lies over the foot of the app. A bar can't ask this itself: it comes
 * too late to hear the keyboard rise.
 */
export const useIsFootCovered = (): boolean => useKeyboardHeight() > 0 && platformOS === 'ios';
