import { useState } from 'react';
import { keyOf } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/rootReducer';

export type KnownDetails = AppState['accountTransactions'];

/**
 * The latest details of this account, never another's. They stay while the screen moves away, when the
 * state has already forgotten them.
 */
export function useKnownDetails(account: Account): KnownDetails | undefined {
  const [known, setKnown] = useState<KnownDetails>();
  const held = useAppSelector(state => state.accountTransactions);

  if (held.accountKey !== keyOf(account)) return known;
  if (held !== known) setKnown(held);
  return held;
}
