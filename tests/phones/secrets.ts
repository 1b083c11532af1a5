import AsyncStorage from '@react-native-async-storage/async-storage';
import { handedOver } from './handedOver';

/** What was typed into fields that hide it. */
export const typedSecrets = new Set<string>();

// An id may hold the digits of a PIN by chance.
const withoutIds = (text: string) => text.replace(/[\da-f-]{36}/g, '');

// Every session token begins like this, and the phone's id must not reach another phone by a backup.
const marks = ['eyJ', 'hardwareId'];

const isSecret = (text: string) => [...typedSecrets, ...marks].some(mark => text.includes(mark));

/** What the analytics or the phone's plain storage was given of secrets. */
export const findLeaks = () =>
  [...handedOver.events, ...jest.mocked(AsyncStorage.setItem).mock.calls]
    .map(given => withoutIds(JSON.stringify(given)))
    .filter(isSecret);
