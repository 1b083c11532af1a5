/*
 * Three conditions must hold together: a linked account has the same number, the product name
 * contains VISA in whatever case, and the status is one of the DebitCardState values.
 */
import { DebitCardState } from '@/shared/constants';
import { isCard } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import type { DebitCardStatus } from '@/shared/types/cards';

/**
 * Typed as plain strings so that includes accepts a raw status.
 */
const knownStates: readonly string[] = Object.values(DebitCardState);

/** The Visa debit card that draws on this account, if its state is known. */
export function debitCardOf(
  account: Account,
  card: DebitCardStatus | null,
): DebitCardStatus | undefined {
  if (!card || isCard(account)) return undefined;
  const isLinked = card.linkedAccounts.some(
    linked => linked.accountNumber === account.accountNumber,
  );
  const isVisa = card.product.toUpperCase().includes('VISA');
  return isLinked && isVisa && knownStates.includes(card.cardStatus) ? card : undefined;
}
