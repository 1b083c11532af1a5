import { getDataFromAsyncStorage, type StorageKey, storeDataToAsyncStorage } from './storage';

type IsItem<Item> = (item: unknown) => item is Item;

/** A list kept on the phone; empty when there is none that can be read. */
export async function readStoredList<Item>(key: StorageKey, isItem: IsItem<Item>): Promise<Item[]> {
  const list = await getDataFromAsyncStorage(key);
  return Array.isArray(list) ? list.filter(isItem) : [];
}

let lastUpdate: Promise<unknown> = Promise.resolve();

/**
 * Changes a stored list and gives it back. Each update reads what the one before has written, so none
 * is lost. A list returned as it came isn't written again; onDone is skipped when writing fails.
 */
export function updateStoredList<Item>(
  key: StorageKey,
  isItem: IsItem<Item>,
  change: (list: readonly Item[]) => readonly Item[],
  onDone?: () => void,
): Promise<readonly Item[]> {
  const update = lastUpdate.then(async () => {
    const list = await readStoredList(key, isItem);
    const changed = change(list);
    if (changed === list) onDone?.();
    else await storeDataToAsyncStorage(key, changed, onDone);
    return changed;
  });
  lastUpdate = update.catch(() => {});
  return update;
}
