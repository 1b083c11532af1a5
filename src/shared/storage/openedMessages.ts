import type { PushMessage } from '@/platform/services/pushMessages';
import { updateStoredList } from './storedLists';

/** So many does the phone keep, to hand one over. */
const keptMessages = 100;

const isId = (item: unknown): item is string => typeof item === 'string';

/** Notes that a push message is opened, and says whether it is for the first time. */
export async function isFirstOpening({ id }: PushMessage): Promise<boolean> {
  if (!id) return true;
  let isFirst = true;
  await updateStoredList('openedMessages', isId, ids => {
    isFirst = !ids.includes(id);
    return isFirst ? [...ids, id].slice(-keptMessages) : ids;
  });
  return isFirst;
}
