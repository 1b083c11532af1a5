import { isRecord } from '@/shared/isRecord';

const none: readonly never[] = [];

/** The records of a list. What is none, as a list that this phone never kept, counts as empty. */
export const listOf = <Item>(payload: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(payload) ? payload.filter((item: Item) => isRecord(item)) : none;
