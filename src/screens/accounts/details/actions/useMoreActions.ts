import { useEffect, useState } from 'react';
import { getDataFromAsyncStorage, storeDataToAsyncStorage } from '@/shared/storage/storage';

const openCountKey = 'moreActionsOpenCount';

/** So many openings, on whatever account, and the customer knows the card. */
const knownAfter = 10;

/** Whether the card with more actions is open, and whether it is still new to the customer. */
export function useMoreActions() {
  const [isExpanded, setIsExpanded] = useState(false);
  const [openCount, setOpenCount] = useState(knownAfter);

  useEffect(() => {
    getDataFromAsyncStorage(openCountKey).then(stored => setOpenCount(Number(stored ?? 0)));
  }, []);

  return {
    isExpanded,
    isNew: openCount < knownAfter,
    toggle() {
      setIsExpanded(!isExpanded);
      if (isExpanded || !(openCount < knownAfter)) return;
      setOpenCount(openCount + 1);
      void storeDataToAsyncStorage(openCountKey, openCount + 1);
    },
  };
}
