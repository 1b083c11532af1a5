import { readBankTime } from './bankTime';

/** A sorted copy. What has no readable date goes last. */
export const newestFirst = <Item>(items: readonly Item[], dateOf: (item: Item) => string): Item[] =>
  items
    // Reading a date is slow, so each is read once and not for every comparison.
    .map(item => ({ item, time: (dateOf(item) && readBankTime(dateOf(item)).timestamp) || 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ item }) => item);
