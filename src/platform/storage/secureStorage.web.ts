import { type CredentialStore, credentialStore } from './credentialStore';
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage';

// A browser keeps nothing secret: what it stores, every script of the page can read.
const memory = new Map<string, string>();

export const secureStorage: KeyValueStorage = keyValueStorage({
  getItem: async key => memory.get(key) ?? null,
  setItem: async (key, text) => void memory.set(key, text),
  removeItem: async key => void memory.delete(key),
});

export const credentials: CredentialStore = credentialStore(secureStorage);
