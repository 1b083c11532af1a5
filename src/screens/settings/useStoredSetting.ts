import { useEffect, useState } from 'react';
import { getDataFromAsyncStorage, type StorageKey } from '@/shared/storage/storage';

/** What this phone keeps under a key, and the way to read it again once it has been changed. */
export function useStoredSetting(key: StorageKey) {
  const [value, setValue] = useState<unknown>();
  useEffect(() => void getDataFromAsyncStorage(key).then(setValue), [key]);
  return [value, () => getDataFromAsyncStorage(key).then(setValue)] as const;
}
