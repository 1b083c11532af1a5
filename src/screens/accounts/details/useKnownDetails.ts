import { useState } from 'react';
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
  const key = 'serialNumber' in account ? account.serialNumber : account.accountNumber;
  if (held.accountKey !== key) return known;
  if (held !== known) setKnown(held);
  return held;
}
