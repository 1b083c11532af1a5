import { useEffect } from 'react';
import { announce } from '@/platform/display/announce';
import type { ChatQueueEntry } from '@/shared/types/liveChat';
import { newsOf } from './describeEntry';

/** Tells a screen reader of each entry that arrives. */
export function useSpokenNews(newest: ChatQueueEntry | undefined) {
  useEffect(() => announce(newest && newsOf(newest)), [newest]);
}
