import { uuid } from '../security/random';
import type { KeyValueStorage } from '../storage/keyValueStorage';

const key = 'hardwareId';

/** Makes the reader of an id that is drawn once and then stays the same for this device. */
export function hardwareIdIn(storage: KeyValueStorage): () => Promise<string> {
  let known: Promise<string> | undefined;

  async function readOrDraw() {
    const stored = await storage.get(key);
    if (typeof stored === 'string') return stored;
    // Unreadable is not missing: a new id would make the bank see another device.
    if (stored !== null) throw new Error('The hardware id cannot be read.');
    const drawn = uuid();
    await storage.set(key, drawn);
    return drawn;
  }

  return () => {
    known ??= readOrDraw().catch(error => {
      known = undefined;
      throw error;
    });
    return known;
  };
}
