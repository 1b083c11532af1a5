import type { KeyValueStorage } from './keyValueStorage';

export interface Credentials {
  username: string;
  password: string;
}

export interface KeptCredentials extends Credentials {
  /** The bank has refused them. Sent again and again, they would lock their customer out. */
  isRefused?: boolean;
}

/** The one username and password kept for biometric login: null when none are kept, undefined when unreadable. */
export interface CredentialStore {
  read(): Promise<KeptCredentials | null | undefined>;
  replace(credentials: KeptCredentials): Promise<boolean>;
  remove(): Promise<boolean>;
}

const key = 'credentials';

export function credentialStore(storage: KeyValueStorage): CredentialStore {
  return {
    async read() {
      const record = await storage.get(key);
      if (!isCredentials(record)) return record === null ? null : undefined;
      // Half of them is as good as nothing.
      return record.username && record.password ? record : null;
    },
    replace: ({ username, password, isRefused }) =>
      storage.set(key, { username, password, isRefused }),
    remove: () => storage.remove(key),
  };
}

function isCredentials(record: unknown): record is KeptCredentials {
  return (
    typeof record === 'object' &&
    record !== null &&
    'username' in record &&
    typeof record.username === 'string' &&
    'password' in record &&
    typeof record.password === 'string'
  );
}
