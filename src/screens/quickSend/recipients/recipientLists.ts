/*
 * Builds the lists of recipients to choose from out of what is stored for Quick Send. The main
 * list is filtered by the query and sorted; the frequent one ranks earlier uses by count and then
 * takes each beneficiary from the main list. findBeneficiary serves as the link between a use, or
 * a money request, and the current entry.
 */
import { sortRecipients, wordsOf } from '@/shared/lists';
import type { QuickAction } from '@/shared/products/moneyRequests';
import type { KeptForQuickSend } from '@/shared/storage/quickSendStore';
import type { Beneficiary } from '@/shared/types/transfers';
import { quickActions } from '../quickActions';

export type RecipientList = { readonly key: string; readonly data: readonly Beneficiary[] };

type Kept = Omit<KeptForQuickSend, 'isEnabled' | 'quickSendAccount'>;
type View = {
  readonly quickAction: QuickAction;
  readonly query: string;
  readonly isSearching: boolean;
};

/**
 * Compares account numbers and not ids, so an entry that has got a new id is still found.
 */
export const findBeneficiary = (beneficiaries: readonly Beneficiary[], accountNumber: string) =>
  beneficiaries.find(({ beneficiaryAccount }) => beneficiaryAccount === accountNumber);

/** The lists to choose from, under their headings. One without entries is left out. */
export function recipientLists(kept: Kept, view: View): RecipientList[] {
  const { quickAction, query, isSearching } = view;
  // The frequent list makes way as soon as a search is open or a query entered. An empty query
  // lets the whole main list through.
  const lists = [
    { key: 'Frequent', data: isSearching || query ? [] : frequentRecipients(kept, quickAction) },
    { key: 'ZAV', data: sortRecipients(kept.zavBeneficiaries.filter(matches(wordsOf(query)))) },
  ];
  return lists.filter(({ data }) => data.length > 0);
}

/**
 * Query and names both go through wordsOf, so "Big-bro 2" finds "bigBro2". A part is enough, as
 * with "clar" for Clarke, and either nickname or name may match.
 */
const matches = (words: string) => (beneficiary: Beneficiary) =>
  [beneficiary.beneficiaryNickname, beneficiary.beneficiaryName.toLowerCase()].some(name =>
    wordsOf(name).includes(words),
  );

/** Only the counts are taken from earlier uses: the beneficiary may be gone or changed by now. */
function frequentRecipients(kept: Kept, quickAction: QuickAction): Beneficiary[] {
  // The kind of action decides both which earlier uses are read and which count ranks them.
  const { usedBefore, counter } = quickActions[quickAction];
  // Copied first, because sort would reorder the stored array itself. A missing count is taken as
  // 0. The cut to three comes after the lookup, so a beneficiary who is gone doesn't use up a
  // place.
  return [...kept[usedBefore]]
    .sort((a, b) => (b[counter] ?? 0) - (a[counter] ?? 0))
    .flatMap(used => findBeneficiary(kept.zavBeneficiaries, used.beneficiaryAccount) ?? [])
    .slice(0, 3);
}
