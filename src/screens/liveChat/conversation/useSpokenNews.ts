import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { platformOS } from '@/platform/platformOS';
import type { ChatQueueEntry } from '@/shared/types/liveChat';
import { newsOf } from './describeEntry';

/** iOS knows no live regions, so its screen reader is told of each entry that arrives. */
export function useSpokenNews(newest: ChatQueueEntry | undefined) {
  useEffect(() => {
    const news = newest && newsOf(newest);
    if (platformOS !== 'ios' || !news) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(news, { queue: true });
  }, [newest]);
}
