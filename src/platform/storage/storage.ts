import AsyncStorage from '@react-native-async-storage/async-storage';
import { type KeyValueStorage, keyValueStorage } from './keyValueStorage';

/** What the app remembers between runs. Nothing secret belongs here. */
export const storage: KeyValueStorage = keyValueStorage(AsyncStorage);
