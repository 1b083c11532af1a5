/*
 * Keeps JSON values in expo-secure-store and builds the credential store on the same instance.
 * Both share one queue, so changes to either take effect in the order issued.
 */
import {
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';
import { type CredentialStore, credentialStore } from './credentialStore';
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage';

/**
 * On iOS, entries open only while the device is unlocked and don't move to another one.
 */
const options: SecureStoreOptions = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** Secrets, encrypted on this device only. Keys are made of letters, digits, ".", "-" and "_". */
export const secureStorage: KeyValueStorage = keyValueStorage({
  getItem: key => getItemAsync(key, options),
  setItem: (key, text) => setItemAsync(key, text, options),
  removeItem: key => deleteItemAsync(key, options),
});

export const credentials: CredentialStore = credentialStore(secureStorage);
