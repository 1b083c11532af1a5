import { AccessibilityInfo } from 'react-native';
import { platformOS } from '../platformOS';

/** Goes with a live region: iOS knows none, so its screen reader is told the words that appear there. */
export function announce(words: string | undefined) {
  if (platformOS !== 'ios' || !words) return;
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}
