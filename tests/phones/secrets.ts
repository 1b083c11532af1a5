import AsyncStorage from '@react-native-async-storage/async-storage';
import { handedOver } from './handedOver';

/** What was typed into fields that hide it. */
export const typedSecrets = new Set<string>();

// An id may hold the digits of a PIN by chance.
const withoutIds = (text: string) => text.replace(/[\da-f-]{36}/g, '');

// Every session token begins like this.
const isSecret = (text: string) => [...typedSecrets, 'eyJ'].some(secret => text.includes(secret));

/** What the analytics or the phone's plain storage was given of secrets. */
export const findLeaks = () =>
  [...handedOver.events, ...jest.mocked(AsyncStorage.setItem).mock.calls]
    .map(given => withoutIds(JSON.stringify(given)))
    .filter(isSecret);
