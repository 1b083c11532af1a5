import { sortRecipients } from '@/shared/lists';
import { nicknameOf } from '@/shared/products/transfers';
import type { AnyBeneficiary } from '@/shared/types/transfers';

type Group<Item> = { readonly key: string; readonly data: readonly Item[] };

/** Beneficiaries in order, under the initials of what the customer calls them; digits come first. */
export function groupByFirstLetterInNickName<Item extends AnyBeneficiary>(
  beneficiaries: readonly Item[],
): Group<Item>[] {
  const named = beneficiaries.map(item => ({ item, beneficiaryNickname: nicknameOf(item) }));
  // A record lists the keys that are digits first, and the others as they came.
  const groups: Record<string, Item[]> = {};
  for (const { item, beneficiaryNickname } of sortRecipients(named)) {
    const [initial = '#'] = beneficiaryNickname.trim().toUpperCase();
    groups[initial] ??= [];
    groups[initial].push(item);
  }
  return Object.entries(groups).map(([key, data]) => ({ key, data }));
}
