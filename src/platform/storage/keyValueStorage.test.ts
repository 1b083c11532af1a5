/*
 * Holds the key-value store to its promises with two fake disks: one kept in a map whose writes
 * lag, and one that rejects every call. The first two tests issue operations without waiting, so
 * they rest on the store's own queue and on the text being made at the call. The other two settle
 * what failures turn into.
 */
import { keyValueStorage } from './keyValueStorage';

/** A disk whose writes are slower than its reads. */
function slowDisk(texts: Record<string, string> = {}) {
  const disk = new Map(Object.entries(texts));
  return {
    getItem: async (key: string) => disk.get(key) ?? null,
    async setItem(key: string, text: string) {
      // The wait lets a read overtake a write: without a queue, the first test's `afterWrites`
      // would find null.
      await new Promise(resolve => setTimeout(resolve, 5));
      disk.set(key, text);
    },
    removeItem: async (key: string) => void disk.delete(key),
  };
}

const brokenDisk = {
  getItem: () => Promise.reject(new Error('disk')),
  setItem: () => Promise.reject(new Error('disk')),
  removeItem: () => Promise.reject(new Error('disk')),
};

test('operations take effect in the order issued, though nobody waits between them', async () => {
  const storage = keyValueStorage(slowDisk());

  storage.set('token', 'old');
  storage.set('token', 'new');
  const afterWrites = storage.get('token');
  storage.remove('token');
  const afterRemoval = storage.get('token');

  expect(await afterWrites).toBe('new');
  expect(await afterRemoval).toBeNull();
});

test('a value is written as it was when it was given', async () => {
  const storage = keyValueStorage(slowDisk());
  const offers = ['a'];

  storage.set('offers', offers);
  offers.push('b');

  expect(await storage.get('offers')).toEqual(['a']);
});

test('damaged text and a failed read are neither a value nor missing', async () => {
  expect(await keyValueStorage(slowDisk({ key: '{"half":' })).get('key')).toBeUndefined();
  expect(await keyValueStorage(brokenDisk).get('key')).toBeUndefined();
});

test('failed changes are told, and the next operation still runs', async () => {
  const broken = keyValueStorage(brokenDisk);
  expect(await broken.set('key', 1)).toBe(false);
  expect(await broken.remove('key')).toBe(false);

  const storage = keyValueStorage(slowDisk({ key: '1' }));
  // undefined has no JSON text, so nothing is written and the 1 already on the disk is still there
  // to read.
  expect(await storage.set('key', undefined)).toBe(false);
  expect(await storage.get('key')).toBe(1);
});
